import { select, take } from 'typed-redux-saga'
import { recordClosed } from 'app/services/state/keptById'
import { aboutListing, selectIsBookingOpen } from './aboutListing'

/** Waits until neither the listing's page nor a step of its booking is open any more. */
export function* takeBookingClosed(listingId: string) {
  do yield* take(aboutListing(listingId, recordClosed))
  while (yield* select(selectIsBookingOpen, listingId))
  return true
}
