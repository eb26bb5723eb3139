import type { BookingBundle, BookingSide } from './bookingBundle'
import { BookingIdentifiers, BookingStatus } from './bookingStates'
import { readVersion } from './describeTerms'

const describeVersion = (booking: BookingBundle) => readVersion(booking).join(' ')

/**
 * Checks in the current booking whether a request has taken effect, though its response was lost. A state that the
 * other side can cause as well proves nothing.
 */
export type BookingPredicate = (booking: BookingBundle) => boolean

export const isIn =
  (...statuses: string[]): BookingPredicate =>
  ({ details }) =>
    statuses.includes(details?.obj_state ?? '')

/** Both sides can cancel. The server names only the host; otherwise it was the guest. */
export const isCancelledBy =
  (side: BookingSide): BookingPredicate =>
  ({ details }) =>
    details?.obj_state === BookingStatus.Cancelled &&
    (details.cancelled_by === BookingIdentifiers.HOST) === (side === BookingIdentifiers.HOST)

/** The booking is active whether a change was accepted or dropped. Its terms show which version it is. */
const isVersion = (version: BookingBundle | null): BookingPredicate => {
  const expected = version && describeVersion(version)
  return (booking) => isIn(BookingStatus.Active)(booking) && describeVersion(booking) === expected
}

/** The pending change was accepted. */
export const hasAccepted = isVersion

/** The change was withdrawn or declined: the terms are those from before it. */
export const hasDropped = (change: BookingBundle | null) =>
  isVersion(change && { ...change, pending_contracts: [] })

/** The booking is in the same state as before, with other terms: the host's new offer, or a change that was applied. */
export const hasReplaced =
  (before: BookingBundle | null): BookingPredicate =>
  (booking) =>
    before !== null &&
    booking.details?.obj_state === before.details?.obj_state &&
    describeVersion(booking) !== describeVersion(before)
