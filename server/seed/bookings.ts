import { TZDate } from '@date-fns/tz'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import { listings, type Listing } from './listings'

export type Message = {
  msg_id: string
  body: string
  subject: string
  created: string
  msg_type: 'msg' | 'sy_mg'
  is_read: boolean
  from: { sso_id: string; avatar_id?: string }
  to: { sso_id: string }
}

type Invitation = { guest_title: string; guest_notes: string; guest_schedule: unknown[] }

export type Booking = {
  id: string
  state: string
  guestId: string
  listing: Listing
  /** On the clocks of the space. */
  start: TZDate
  /** Of all days together. */
  hours: number
  /** The days of a booking that has several. */
  schedule?: BookingSchedule[]
  attendees: number
  activity: string
  /** Of the live chat; the messages of other bookings are kept here. */
  channelId?: string
  invitation?: Invitation
  /** The answers of those who were invited, by their id. */
  answers: Map<string, boolean>
  /** Oldest first. */
  messages: Message[]
  /** The guest can't book again before this booking is reviewed. */
  needsReview?: boolean
}

/** So many days from today, at a full hour on the clocks of the space. */
export function atHour({ metro: { timezone } }: Listing, days: number, hour: number) {
  const now = new TZDate(Date.now(), timezone)
  return new TZDate(now.getFullYear(), now.getMonth(), now.getDate() + days, hour, 0, timezone)
}

let count = 0

export function createMessage(from: string, to: string, body: string, created = new Date()) {
  count++
  const message: Message = {
    msg_id: `message-${count}`,
    body,
    subject: 'Your booking',
    created: created.toISOString(),
    msg_type: 'msg',
    is_read: false,
    from: { sso_id: from },
    to: { sso_id: to },
  }
  return message
}

const DAY = 86_400_000

/** Bookings that are over since long have kept the messages of the time before the live chat. */
const statesBeforeChat = ['EXECUTED', 'CANCELLED']

type Row = [
  state: string,
  guestId: string,
  days: number,
  hour: number,
  hours: number,
  text: string,
  more?: Partial<Booking>,
]

const jonahsParty = {
  guest_title: 'Jonah turns thirty',
  guest_notes: 'Bring nothing but good shoes.',
  guest_schedule: [],
}
const mayasOpening = {
  guest_title: 'Opening night of “Slow Light”, with a talk and a dance floor',
  guest_notes: '',
  guest_schedule: [],
}

const inCity = (city: string) => listings.filter(({ metro }) => metro.city === city)
const inNewYork = inCity('New York').find(({ pictures }) => pictures.length > 3)
const inLondon = inCity('London').find(({ pictures }) => pictures.length > 3)

/** Later rows follow the earlier ones, so that every booking keeps its id. */
const rows: Row[] = [
  ['ACTIVE', 'guest-1', 9, 10, 5, 'Looking forward to the shoot! The gate code is on its way.'],
  ['REQUESTED', 'guest-1', 21, 18, 4, 'Could we bring our own speakers?'],
  ['INQUIRED', 'guest-1', 30, 9, 8, 'Is there parking for a small van?'],
  ['EXECUTED', 'guest-1', -40, 12, 6, 'Thank you for leaving the place so tidy.'],
  ['CANCELLED', 'guest-1', -12, 14, 3, 'Sorry that it did not work out this time.'],
  ['REQUESTED', 'guest-2', 14, 13, 2, 'We would be eight people and a cake.'],
  [
    'ACTIVE',
    'guest-2',
    3,
    19,
    5,
    'See you soon!',
    {
      invitation: jonahsParty,
      answers: new Map([
        ['guest-1', true],
        ['guest-3', false],
      ]),
    },
  ],
  ['EXECUTED', 'guest-3', -4, 18, 4, 'It was lovely to have you!'],
  ['OFFER_SUBMITTED', 'guest-3', 24, 17, 5, 'Here is what the evening would cost.'],
  [
    'ACTIVE',
    'guest-1',
    16,
    20,
    6,
    'The lift goes up to the fifth floor until midnight.',
    { listing: inNewYork, invitation: mayasOpening },
  ],
  ['DECLINED', 'guest-1', 12, 9, 4, 'We are closed for repairs that week.', { listing: inLondon }],
  ['NO_AUTH', 'guest-2', 27, 11, 3, 'Your card was refused, so the booking is still open.'],
]

/** What the guests have booked, seen from today. */
export const createBookings = (): Booking[] =>
  rows.map(([state, guestId, days, hour, hours, text, more], index) => {
    const listing = more?.listing ?? listings[index * 7]
    return {
      id: `booking-${index + 1}`,
      state,
      guestId,
      start: atHour(listing, days, hour),
      hours,
      attendees: 4 + index * 3,
      activity: listing.kind.uses[0] === 'Event' ? 'Birthday Party' : 'Photo Shoot',
      messages: [
        createMessage(listing.ownerId, guestId, text, new Date(Date.now() - (index + 1) * DAY)),
      ],
      needsReview: state === 'EXECUTED' && guestId === 'guest-3',
      ...(!statesBeforeChat.includes(state) && { channelId: `channel-${index + 1}` }),
      ...more,
      listing,
      answers: new Map(more?.answers),
    }
  })
