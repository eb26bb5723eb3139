import { localized, localizedWithArgs } from 'app/i18n/localized'
import { BookingObjectStates, isConfirmedState } from 'app/records/bookings/bookingStates'
import { getEntryKind, isChangeRequested } from 'app/screens/HostCalendar/calendarDots'

const labels = {
  inquiry: 'inquiry',
  request: 'requested',
  offer: 'offer',
  // In a state that is newer than this version of the app.
  booking: 'booking',
} as const

/** A booking's state and title in the calendar; empty for one that the calendar leaves out. */
export function getBookingStateDetails(state = '', guestName = '') {
  if (isChangeRequested(state)) {
    return {
      bookingType: state,
      bookingState: localized('host_calendar.text.requested'),
      // The name is blank until the booking has loaded.
      title: localizedWithArgs(
        guestName.trim()
          ? 'manage_booking.host_status.update_requested_guest_heading'
          : 'host_calendar.text.booking_from',
        guestName,
      ),
    }
  }
  const kind = getEntryKind(state)
  const isConfirmed = isConfirmedState(state)
  const label = isConfirmed ? 'accepted' : kind && labels[kind]
  return {
    /** Decides the colours: whatever else is pending, the booking stands. */
    bookingType: isConfirmed ? BookingObjectStates.Active : state,
    bookingState: label ? localized(`host_calendar.text.${label}`) : '',
    title: kind ? localizedWithArgs(`host_calendar.text.${kind}_from`, guestName) : '',
  }
}
