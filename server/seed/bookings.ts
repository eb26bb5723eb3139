import { TZDate } from '@date-fns/tz'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import type { AgreedPrice } from '../pricing'
import type { AddOn } from './addOns'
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
  /** Files and pictures, in the chat service's form. */
  attachments?: Record<string, unknown>[]
}

type Invitation = { guest_title: string; guest_notes: string; guest_schedule: unknown[] }

export type Side = 'GUEST' | 'HOST'

type OwedReview = { timesSkipped: number; isPutOff?: boolean }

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
  /** From the listing's inventory; what a host has offered stays as it was then. */
  addOns?: { id: string; count: number; offered?: AddOn }[]
  /** The host's own price, for so many hours. */
  agreed?: AgreedPrice & { hours: number }
  hasAlcohol?: boolean
  /** What the host wrote to an offer or a change. */
  note?: string
  /** The second payment where it is no longer half of the price, since a change was paid at once. */
  secondPart?: number
  /** The host has agreed to the policy on social events. */
  isPolicyAccepted?: boolean
  /** Of the live chat; the messages of other bookings are kept here. */
  channelId?: string
  invitation?: Invitation
  /** The answers of those who were invited, by their id. */
  answers: Map<string, boolean>
  /** Oldest first. */
  messages: Message[]
  /** By who owes it: neither side can book again before it has written its review. */
  owedReviews?: Partial<Record<Side, OwedReview>>
  isInstant?: boolean
  cancelledBy?: Side
  cancelledAt?: Date
  /** What the guest wrote to the host about it. */
  cancelReason?: string
  isRefundedInCredits?: boolean
  /** A change that waits for the other side's answer. */
  pending?: Partial<Terms>
  /** The terms before the last change. */
  previous?: Partial<Terms>
  /** In how many days the second half is paid. */
  secondPaymentIn?: number
  /** The last digits of the card that pays. */
  cardNumber?: string
  /** What credits have paid. */
  credits?: number
  /** What they have paid of a change that waits for its answer. */
  pendingCredits?: number
  /** Where the guest's bills went when the price was made. */
  billing?: { country?: string; state?: string }
  /** Those of the card that pays the second half, where the guest has chosen another one. */
  secondCardNumber?: string
}

export type Terms = Pick<
  Booking,
  | 'start'
  | 'hours'
  | 'schedule'
  | 'attendees'
  | 'addOns'
  | 'agreed'
  | 'hasAlcohol'
  | 'note'
  | 'secondPart'
> & {
  /** Where the space costs something else by then. */
  listing?: Listing
}

/** So many days from today, at a full hour on the clocks of the space. */
function atHour({ metro: { timezone } }: Listing, days: number, hour: number) {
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

/** Here the last word is the guest's, who waits for an answer or has given one. */
const statesOfGuests = [
  'REQUESTED',
  'INQUIRED',
  'EXPIRED',
  'WITHDRAWN',
  'GUEST_UPDATE_REQUESTED',
  'OFFER_DECLINED',
]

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

/** The space that Ana keeps coming back to. */
const inesListing = listings.filter(({ ownerId }) => ownerId === 'host-2').at(-1)
const atInes = { listing: inesListing }

const fromGarden = [
  { id: '10056-welcome-drinks', count: 12 },
  { id: '10056-folding-chairs', count: 20 },
]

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
  [
    'OFFER_SUBMITTED',
    'guest-3',
    24,
    17,
    5,
    'Here is what the evening would cost.',
    { note: 'The lanterns and the long tables are yours for the evening.', addOns: fromGarden },
  ],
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
  // Ana has been through everything that can become of a booking.
  ['REQUESTED', 'guest-4', 18, 10, 6, 'We would love to shoot our spring catalogue here.', atInes],
  ['ACTIVE', 'guest-4', 25, 10, 6, 'All set! See you then.', { ...atInes, secondPaymentIn: 9 }],
  ['ACTIVE', 'guest-4', 26, 9, 4, 'Booked at once, how nice.', { ...atInes, isInstant: true }],
  ['EXECUTED', 'guest-4', -20, 12, 5, 'Thank you, come again!', atInes],
  [
    'CANCELLED',
    'guest-4',
    33,
    12,
    3,
    'Our client has moved.',
    { ...atInes, cancelledBy: 'GUEST', cancelReason: 'Our client has moved away.' },
  ],
  ['CANCELLED', 'guest-4', 34, 12, 3, 'The roof leaks, sorry.', { ...atInes, cancelledBy: 'HOST' }],
  ['EXPIRED', 'guest-4', 35, 12, 3, 'Is the garden part of it?', atInes],
  ['DECLINED', 'guest-4', 36, 12, 3, 'We have a wedding that day.', atInes],
  ['WITHDRAWN', 'guest-4', 37, 12, 3, 'We found a place nearer by.', atInes],
  [
    'GUEST_UPDATE_REQUESTED',
    'guest-4',
    28,
    11,
    4,
    'Could we stay two hours longer?',
    { ...atInes, pending: { hours: 6 } },
  ],
  ['SETTLE_BALANCE_REQUIRED', 'guest-4', 29, 11, 4, 'Your second payment has failed.', atInes],
  [
    'HOST_UPDATE_REQUESTED',
    'guest-4',
    30,
    11,
    4,
    'I added an hour for the set-up.',
    { ...atInes, pending: { hours: 5, note: 'You will need the hour to set up the kitchen.' } },
  ],
  [
    'OFFER_SUBMITTED',
    'guest-4',
    31,
    11,
    4,
    'Here is my offer for the whole day.',
    { ...atInes, note: 'I have kept the whole day free for you.' },
  ],
  ['OFFER_WITHDRAWN', 'guest-4', 38, 11, 4, 'Let me think about the price again.', atInes],
  ['OFFER_DECLINED', 'guest-4', 39, 11, 4, 'That is more than we can spend.', atInes],
  ['OFFER_EXPIRED', 'guest-4', 40, 11, 4, 'Are you still interested?', atInes],
  ['INQUIRED', 'guest-4', 41, 11, 4, 'How many chairs are there?', atInes],
  // Jonah can choose of which party he sends photos.
  ['EXECUTED', 'guest-2', -30, 18, 5, 'What a lovely crowd you were.', { listing: inNewYork }],
  ['EXECUTED', 'guest-2', -75, 13, 3, 'Thanks for stacking the chairs!', atInes],
]

/** What the guests have booked, seen from today. */
export const createBookings = (): Booking[] =>
  rows.map(([state, guestId, days, hour, hours, text, more], index) => {
    const listing = more?.listing ?? listings[index * 7]
    const isByGuest = statesOfGuests.includes(state) || more?.cancelledBy === 'GUEST'
    const [from, to] = isByGuest ? [guestId, listing.ownerId] : [listing.ownerId, guestId]
    return {
      id: `booking-${index + 1}`,
      state,
      guestId,
      start: atHour(listing, days, hour),
      hours,
      attendees: 4 + index * 3,
      activity: listing.kind.uses[0] === 'Event' ? 'Birthday Party' : 'Photo Shoot',
      messages: [createMessage(from, to, text, new Date(Date.now() - (index + 1) * DAY))],
      ...(state === 'EXECUTED' &&
        guestId === 'guest-3' && { owedReviews: { GUEST: { timesSkipped: 0 } } }),
      ...(!statesBeforeChat.includes(state) && { channelId: `channel-${index + 1}` }),
      ...more,
      listing,
      answers: new Map(more?.answers),
    }
  })
