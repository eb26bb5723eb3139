import { getRestroomItems } from 'app/screens/Listing/eventFaq/restroomsFaq'
import { EventFaqHeading } from './EventFaqHeading'
import { EventFaqItemList } from './EventFaqItemList'

export const EventFaqRestrooms = () => (
  <>
    <EventFaqHeading topic="restrooms" />
    <EventFaqItemList items={getRestroomItems()} />
  </>
)
