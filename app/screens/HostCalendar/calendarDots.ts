import type { TextKey } from 'app/i18n/textKeys'
import {
  BookingObjectStates as States,
  type BookingObjectState,
} from 'app/records/bookings/bookingStates'
import { colorTokens } from 'app/theme/colorTokens'
import type { CalendarDayRecord } from './calendarEvent'

/** The dots under a day, one for each kind of entry. */
export const calendarDots = {
  inquiry: { key: 'inquiry', color: colorTokens.blue700 },
  request: { key: 'request', color: colorTokens.yellow600 },
  offer: { key: 'offer', color: colorTokens.red800 },
  booking: { key: 'booking', color: colorTokens.green900 },
} as const

type EntryKind = keyof typeof calendarDots

/** Null for bookings that the calendar leaves out. */
const kinds: Partial<Record<string, EntryKind | null>> = {
  [States.Inquired]: 'inquiry',
  [States.Active]: 'booking',
  [States.Requested]: 'request',
  [States.GuestUpdateRequested]: 'request',
  [States.HostUpdateRequested]: 'request',
  [States.Offer]: 'offer',
  [States.OfferSubmitted]: 'offer',
  [States.OfferWithdrawn]: 'offer',
  [States.OfferDeclined]: 'offer',
  [States.OfferExpired]: 'offer',
  [States.OfferClosed]: 'offer',
  [States.OfferNoCapture]: 'offer',
  [States.HostUpdateSubmitted]: null,
  [States.SettleBalanceRequired]: null,
  [States.GuestClientActionNeeded]: null,
  [States.NoAuth]: null,
  [States.HostUpdateNoAuth]: null,
  [States.GuestUpdateNoAuth]: null,
  [States.GuestSettleBalanceNoAuth]: null,
  [States.UnderReview]: null,
  [States.ReviewNeeded]: null,
  [States.Executed]: null,
  [States.Settled]: null,
  [States.Completed]: null,
  [States.Cancelled]: null,
  [States.Declined]: null,
  [States.Withdrawn]: null,
  [States.Expired]: null,
} satisfies Record<BookingObjectState, EntryKind | null>

/** What kind of entry a booking is. */
export function getEntryKind(state = ''): EntryKind | null {
  if (Object.hasOwn(kinds, state)) return kinds[state] ?? null
  // The server may have newer states than this version of the app.
  if (state.includes(States.Offer)) return 'offer'
  return state.includes(States.Requested) ? 'request' : null
}

type Marking = {
  dots: (typeof calendarDots)[EntryKind][]
  disabled?: boolean
  notes: TextKey[]
}

/** A cache: days with the same dots share one object, so that a refetched month isn't re-rendered. */
const markings = new Map<string, Marking>()

/** How the month calendar shows a day. */
export function generateMarkedObject({ events = [], is_fully_booked }: CalendarDayRecord) {
  const kindsOfDay = new Set(events.flatMap((event) => getEntryKind(event.booking_obj_state) ?? []))
  const dots = [...kindsOfDay].map((kind) => calendarDots[kind])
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
