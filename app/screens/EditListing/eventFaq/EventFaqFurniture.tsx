import { getFurnitureItems } from 'app/screens/Listing/eventFaq/furnitureFaq'
import { EventFaqHeading } from './EventFaqHeading'
import { EventFaqItemList } from './EventFaqItemList'

export const EventFaqFurniture = () => (
  <>
    <EventFaqHeading topic="furniture" />
    <EventFaqItemList items={getFurnitureItems()} />
  </>
)
