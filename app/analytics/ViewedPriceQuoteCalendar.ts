import { send } from './send'

/** The guest looks at the free days of a space, whose host's own calendar may be connected. */
export const ViewedPriceQuoteCalendar = (listing_id: string, last_updated: string) =>
  send('price quote calendar viewed', {
    listing_id,
    last_updated,
    is_calendar_synced: last_updated !== '',
  })
