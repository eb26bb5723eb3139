import { select, take } from 'typed-redux-saga'
import { recordLeft } from 'app/services/state/keptById'
import { aboutListing, selectIsBookingOpen } from './ofListing'

/** Waits until neither the listing's page nor a step of its booking is open any more. */
export function* takeBookingLeft(listingId: string) {
  do yield* take(aboutListing(listingId, recordLeft))
  while (yield* select(selectIsBookingOpen, listingId))
  return true
}
