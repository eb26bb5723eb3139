import { localized, localizedWithArgs } from 'app/i18n/localized'
import { getEntryKind } from 'app/screens/HostCalendar/calendarDots'

const labels = {
  inquiry: 'inquiry',
  request: 'requested',
  offer: 'offer',
  booking: 'accepted',
} as const

/** A booking's state and title in the calendar; empty for one that the calendar leaves out. */
export function getBookingStateDetails(state = '', guestName = '') {
  const kind = getEntryKind(state)
  return {
    bookingState: kind ? localized(`host_calendar.text.${labels[kind]}`) : '',
    title: kind ? localizedWithArgs(`host_calendar.text.${kind}_from`, guestName) : '',
  }
}
