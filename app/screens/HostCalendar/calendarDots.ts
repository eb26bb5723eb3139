import type { TextKey } from 'app/i18n/textKeys'
import { BookingObjectStates } from 'app/records/bookings/bookingStates'
import { colorTokens } from 'app/theme/colorTokens'
import type { CalendarDayRecord } from './calendarEvent'

/** The dots under a day, one for each kind of entry. */
export const calendarDots = {
  inquiry: { key: 'inquiry', color: colorTokens.blue700 },
  request: { key: 'request', color: colorTokens.yellow600 },
  offer: { key: 'offer', color: colorTokens.red800 },
  booking: { key: 'booking', color: colorTokens.green900 },
} as const

function getDot(state = '') {
  if (state === BookingObjectStates.Inquired) return calendarDots.inquiry
  if (state === BookingObjectStates.Active) return calendarDots.booking
  if (state.includes(BookingObjectStates.Offer)) return calendarDots.offer
  if (state.includes(BookingObjectStates.Requested)) return calendarDots.request
  return undefined
}

type Marking = {
  dots: (typeof calendarDots)[keyof typeof calendarDots][]
  disabled?: boolean
  notes: TextKey[]
}

/** A cache: days with the same dots share one object, so that a refetched month isn't re-rendered. */
const markings = new Map<string, Marking>()

/** How the month calendar shows a day. */
export function generateMarkedObject({ events = [], is_fully_booked }: CalendarDayRecord) {
  const dots = [...new Set(events.flatMap((event) => getDot(event.booking_obj_state) ?? []))]
  const cacheKey = [is_fully_booked, ...dots.map(({ key }) => key)].join()
  const marking = markings.get(cacheKey) ?? {
    dots,
    disabled: is_fully_booked,
    notes: [
      ...dots.map(({ key }) => `host_calendar.text.${key}` as const),
      ...(is_fully_booked ? ['spoken.fully_booked' as const] : []),
    ],
  }
  markings.set(cacheKey, marking)
  return marking
}

export const isNotPastEvent = (date: string, today: string) => date >= today
