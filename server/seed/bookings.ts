import { randomUUID } from 'node:crypto'
import { TZDate } from '@date-fns/tz'
import { differenceInCalendarDays, isSameDay } from 'date-fns'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import type { ChangePayment, Payment } from '../payments'
import type { AgreedPrice } from '../pricing'
import type { AddOn } from './addOns'
import { bookingRows } from './bookingRows'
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
  /** The host has agreed to the policy on social events. */
  isPolicyAccepted?: boolean
  /** Of the live chat; old bookings have none. */
  channelId?: string
  invitation?: Invitation
  /** By it invited people find the booking, who know it from the link. */
  code: string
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
  /** When the request, the change or the offer went out that waits for its answer. */
  askedAt?: Date
  /** Since when the space is booked, where that was since the start. */
  confirmedAt?: Date
  /** A change that waits for the other side's answer. */
  pending?: Partial<Terms>
  /** What has paid for it already. */
  pendingPayment?: ChangePayment
  /** The terms before the last change, and what was paid for them. */
  previous?: Partial<Terms> & Pick<Booking, 'payments'>
  /** When the second half is due, where the guest pays in two parts. */
  secondPaymentOn?: Date
  /** What paid for the booking itself, as its payments name it, and how much of that were credits. */
  paidBy?: string
  credits?: number
  /** As long as nothing has changed them since, they follow from the price. */
  payments?: Payment[]
  /** Where the guest's bills went when the price was made. */
  billing?: { country?: string; state?: string }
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
  | 'billing'
> & {
  /** Where the space costs something else by then. */
  listing?: Listing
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

const HOUR = 3_600_000
const DAY = 24 * HOUR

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

/** One side has to answer soon. */
const waitingStates = [
  'REQUESTED',
  'GUEST_UPDATE_REQUESTED',
  'HOST_UPDATE_REQUESTED',
  'OFFER_SUBMITTED',
]

/** So many days from today, at a full hour on the clocks of the space. */
function atHour({ metro: { timezone } }: Listing, days: number, hour: number) {
  const now = new TZDate(Date.now(), timezone)
  return new TZDate(now.getFullYear(), now.getMonth(), now.getDate() + days, hour, 0, timezone)
}

/** The first day from there on, or back from there, on which the space is open and nobody else has it. */
function findStart(listing: Listing, others: Booking[], days: number, hour: number): TZDate {
  const start = atHour(listing, days, hour)
  const isTaken = others.some(
    (other) => other.listing.id === listing.id && isSameDay(other.start, start),
  )
  return isTaken || listing.closedOn.includes(start.getDay())
    ? findStart(listing, others, days + Math.sign(days), hour)
    : start
}

/** When the last message went out: in the daytime, unless somebody waits for an answer since a few hours. */
function lastWordAt(state: string, listing: Listing, start: Date, index: number): Date {
  if (waitingStates.includes(state)) return new Date(Date.now() - (1 + (index % 7)) * HOUR)
  const days = differenceInCalendarDays(start, Date.now())
  const thanks = state === 'CANCELLED' ? days - 2 : Math.min(days + 1, -1)
  return atHour(listing, days < 0 ? thanks : -1 - (index % 31), 10 + (index % 9))
}

/** What the guests have booked, seen from today. */
export const createBookings = () =>
  bookingRows.reduce<Booking[]>((bookings, row, index) => {
    const [state, guestId, listingId, days, hour, hours, attendees, activity, talk, more] = row
    const listing = listings.find(({ id }) => id === listingId) ?? listings[0]
    const start = findStart(listing, bookings, days, hour)
    const isByGuest = statesOfGuests.includes(state) || more?.cancelledBy === 'GUEST'
    const last = +lastWordAt(state, listing, start, index)
    const messages = talk.map((text, place) => {
      const left = talk.length - 1 - place
      const isGuest = isByGuest === (left % 2 === 0)
      const [from, to] = isGuest ? [guestId, listing.ownerId] : [listing.ownerId, guestId]
      const message = createMessage(from, to, text, new Date(last - left * 0.4 * HOUR))
      // Whoever has answered has read what was asked, and few leave a message for days.
      return { ...message, is_read: left > 0 || last < Date.now() - 2 * DAY }
    })
    const booking: Booking = {
      id: `booking-${index + 1}`,
      state,
      guestId,
      listing,
      start,
      hours,
      attendees,
      activity,
      hasAlcohol: /Party|Dinner|Anniversary|Exhibition|Event/.test(activity),
      messages,
      ...(!statesBeforeChat.includes(state) && { channelId: `channel-${index + 1}` }),
      ...(waitingStates.includes(state) && { askedAt: new Date(last) }),
      code: randomUUID(),
      // Each server changes its own.
      ...structuredClone(more),
      answers: new Map(more?.answers),
    }
    return [...bookings, booking]
  }, [])
