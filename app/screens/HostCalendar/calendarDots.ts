import { readDate, startOfDay } from 'app/i18n/dates'
import { BookingObjectStates } from 'app/screens/Bookings/bookingStates'
import { colors } from 'app/theme/legacyTheme'
import type { CalendarDayRecord } from './calendarEvent'

/** The dots under a day, one for each kind of entry. */
export const calendarDots = {
  inquiry: { key: 'inquiry', color: colors.blue200 },
  request: { key: 'request', color: colors.yellow200 },
  offer: { key: 'offer', color: colors.red },
  booking: { key: 'booking', color: colors.green200 },
} as const

function getDot(state = '') {
  if (state === BookingObjectStates.Inquired) return calendarDots.inquiry
  if (state === BookingObjectStates.Active) return calendarDots.booking
  if (state.includes(BookingObjectStates.Offer)) return calendarDots.offer
  if (state.includes(BookingObjectStates.Requested)) return calendarDots.request
  return undefined
}

/** How the month calendar shows a day. */
export function generateMarkedObject({ events = [], is_fully_booked }: CalendarDayRecord) {
  const dots = new Set(events.flatMap((event) => getDot(event.booking_obj_state) ?? []))
  return { dots: [...dots], disabled: is_fully_booked }
}

export const isNotPastEvent = (date: string) => readDate(date) >= startOfDay(new Date())
