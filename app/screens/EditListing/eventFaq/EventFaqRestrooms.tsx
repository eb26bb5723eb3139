/*
 * Lists the restroom items that a space may offer, each with its own switch and details.
 */
import { getRestroomItems } from 'app/records/listings/eventFaq/restroomsFaq'
import { EventFaqHeading } from './EventFaqHeading'
import { EventFaqItemList } from './EventFaqItemList'

export const EventFaqRestrooms = () => (
  <>
    <EventFaqHeading topic="restrooms" />
    <EventFaqItemList items={getRestroomItems()} />
  </>
)
