import type { TextKey } from 'app/i18n/textKeys'
import {
  BookingObjectStates as States,
  isConfirmedState,
  type BookingObjectState,
  type ConfirmedState,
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

/** The bookings that aren't confirmed. Null for those that the calendar leaves out: they take no time. */
const kinds: Partial<Record<string, EntryKind | null>> = {
  [States.Inquired]: 'inquiry',
  [States.Requested]: 'request',
  [States.Offer]: 'offer',
  [States.OfferSubmitted]: 'offer',
  [States.OfferWithdrawn]: 'offer',
  [States.OfferDeclined]: 'offer',
  [States.OfferExpired]: 'offer',
  [States.OfferClosed]: 'offer',
  [States.OfferNoCapture]: 'offer',
  [States.NoAuth]: null,
  [States.Cancelled]: null,
  [States.Declined]: null,
  [States.Withdrawn]: null,
  [States.Expired]: null,
} satisfies Record<Exclude<BookingObjectState, ConfirmedState>, EntryKind | null>

/** What kind of entry a booking is. */
export function getEntryKind(state = ''): EntryKind | null {
  if (isConfirmedState(state)) return 'booking'
  if (Object.hasOwn(kinds, state)) return kinds[state] ?? null
  // The server may have newer states than this version of the app. A booking in one of them may take its time.
  if (state.includes(States.Offer)) return 'offer'
  return state.includes(States.Requested) ? 'request' : 'booking'
}

/** Whether the guest has asked to change a confirmed booking, which the host can answer. */
export const isChangeRequested = (state?: string) => state === States.GuestUpdateRequested

type Marking = {
  dots: (typeof calendarDots)[EntryKind][]
  disabled?: boolean
  notes: TextKey[]
}

/** A cache: days with the same dots share one object, so that a refetched month isn't re-rendered. */
const markings = new Map<string, Marking>()

/** How the month calendar shows a day. */
export function generateMarkedObject({ events = [], is_fully_booked }: CalendarDayRecord) {
  const bookings = events.filter(({ booking_id }) => booking_id)
  const kindsOfDay = new Set(
    bookings.flatMap(({ booking_obj_state: state }) =>
      isChangeRequested(state) ? (['booking', 'request'] as const) : (getEntryKind(state) ?? []),
    ),
  )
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
