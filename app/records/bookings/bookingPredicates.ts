import { findContract, getNewestContracts } from './activeBookingTerms'
import { describeTerms } from './agreedTerms'
import type { BookingBundle, BookingSide } from './bookingBundle'
import { BookingIdentifiers, BookingStatus, ContractTypes } from './bookingStates'

/**
 * Tells by a booking as it is now that a request has done its work, though its answer was lost. What the
 * other side can bring about as well proves nothing.
 */
export type BookingPredicate = (booking: BookingBundle) => boolean

export const isIn =
  (status: string): BookingPredicate =>
  ({ details }) =>
    details?.obj_state === status

/** Both sides can cancel. The server names the host, and else it was the guest. */
export const isCancelledBy =
  (side: BookingSide): BookingPredicate =>
  ({ details }) =>
    details?.obj_state === BookingStatus.Cancelled &&
    (details.cancelled_by === BookingIdentifiers.HOST) === (side === BookingIdentifiers.HOST)

/** What a change may change. Of the sums only the host's is the same before and after the payment. */
function describeVersion(booking: BookingBundle) {
  const master = findContract(getNewestContracts(booking), ContractTypes.Master)
  return `${describeTerms(booking)} ${master?.calculations?.host?.payout}`
}

/** What becomes of a change leaves an active booking in any case: its terms tell which version it is. */
const isVersion = (version: BookingBundle | null): BookingPredicate => {
  const wanted = version && describeVersion(version)
  return (booking) => isIn(BookingStatus.Active)(booking) && describeVersion(booking) === wanted
}

/** The change that waited for an answer is in force. */
export const hasAccepted = isVersion

/** The change was taken back or declined: what was in force before it still is. */
export const hasDropped = (change: BookingBundle | null) =>
  isVersion(change && { ...change, pending_contracts: [] })

/** An offer that waited for an answer already is another one. Only its host can change it. */
export const hasReplaced =
  (offer: BookingBundle | null): BookingPredicate =>
  (booking) =>
    offer !== null &&
    booking.details?.obj_state === offer.details?.obj_state &&
    describeVersion(booking) !== describeVersion(offer)
