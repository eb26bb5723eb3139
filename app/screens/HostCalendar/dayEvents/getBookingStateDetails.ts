import { localized, localizedWithArgs } from 'app/i18n/localized'
import { BookingObjectStates, isConfirmedState } from 'app/records/bookings/bookingStates'
import { getEntryKind } from 'app/screens/HostCalendar/calendarDots'

const labels = {
  inquiry: 'inquiry',
  request: 'requested',
  offer: 'offer',
  // In a state that is newer than this version of the app.
  booking: 'booking',
} as const

/** A booking's state and title in the calendar; empty for one that the calendar leaves out. */
export function getBookingStateDetails(state = '', guestName = '') {
  const kind = getEntryKind(state)
  const isConfirmed = isConfirmedState(state)
  const label = isConfirmed ? 'accepted' : kind && labels[kind]
  return {
    /** Decides the colours: whatever is pending, the booking stands. */
    bookingType: isConfirmed ? BookingObjectStates.Active : state,
    bookingState: label ? localized(`host_calendar.text.${label}`) : '',
    title: kind ? localizedWithArgs(`host_calendar.text.${kind}_from`, guestName) : '',
  }
}
