import { findContract, getNewestContracts } from './activeBookingTerms'
import { describeTerms } from './agreedSum'
import type { BookingBundle, BookingSide } from './bookingBundle'
import { BookingIdentifiers, BookingStatus, ContractTypes } from './bookingStates'

/**
 * Tells by a booking as it is now that a request has done its work, though its answer was lost. What the
 * other side can bring about as well proves nothing.
 */
export type Proof = (booking: BookingBundle) => boolean

export const isIn =
  (status: string): Proof =>
  ({ details }) =>
    details?.obj_state === status

/** Both sides can cancel. The server names the host, and else it was the guest. */
export const isCancelledBy =
  (side: BookingSide): Proof =>
  ({ details }) =>
    details?.obj_state === BookingStatus.Cancelled &&
    (details.cancelled_by === BookingIdentifiers.HOST) === (side === BookingIdentifiers.HOST)

/** What a change may change. Of the sums only the host's is the same before and after the payment. */
function describeVersion(booking: BookingBundle) {
  const master = findContract(getNewestContracts(booking), ContractTypes.Master)
  return `${describeTerms(booking)} ${master?.calculations?.host?.payout}`
}

/** A change that was taken back or declined leaves an active booking as well, but the former one. */
export const hasAccepted = (change: BookingBundle | null): Proof => {
  const accepted = change && describeVersion(change)
  return (booking) => isIn(BookingStatus.Active)(booking) && describeVersion(booking) === accepted
}

/** A change that is taken back or declined: an active booking can also be one that was changed. */
export const cannotTell: Proof = () => false
