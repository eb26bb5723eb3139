import { localized, localizedWithArgs } from 'app/i18n/localized'
import type { BookingBundle } from './bookingBundle'
import { hasAccepted, hasDropped } from './bookingPredicates'
import { BookingStatus } from './bookingStates'
import { formatBookingState } from './bookingTexts'

const statesOfChanges: string[] = [
  BookingStatus.GuestUpdateRequested,
  BookingStatus.HostUpdateRequested,
]

/** Whether a change was accepted or not, the booking is confirmed. This says with which terms. */
function formatOutcome(change: BookingBundle, booking: BookingBundle) {
  const [isAccepted, isDropped] = [hasAccepted, hasDropped].map((is) => is(change)(booking))
  if (isAccepted === isDropped) return formatBookingState(booking)
  return localized(`manage_booking.update_${isAccepted ? 'accepted' : 'dropped'}`)
}

/** What has happened to a booking since it was `previous`. Undefined if its status is the same. */
export function explainChange(previous: BookingBundle | null, booking: BookingBundle) {
  const status = previous?.details?.obj_state ?? ''
  if (booking.details?.obj_state === status) return undefined
  const state =
    previous && statesOfChanges.includes(status)
      ? formatOutcome(previous, booking)
      : formatBookingState(booking)
  return localizedWithArgs('manage_booking.has_changed', state)
}
