/*
 * Lists the furniture that a space may offer, each item with its own switch and details.
 */
import { getFurnitureItems } from 'app/records/listings/eventFaq/furnitureFaq'
import { EventFaqHeading } from './EventFaqHeading'
import { EventFaqItemList } from './EventFaqItemList'

export const EventFaqFurniture = () => (
  <>
    <EventFaqHeading topic="furniture" />
    <EventFaqItemList items={getFurnitureItems()} />
  </>
)
