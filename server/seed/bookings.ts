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

type OwedReview = { timesSkipped: number; isSkipped?: boolean }

export type Booking = {
  id: string
  state: string
  guestId: string
  listing: Listing
  /** In the time zone of the space. */
  start: TZDate
  /** In total, for all days. */
  hours: number
  /** The days of a booking that has several. */
  schedule?: BookingSchedule[]
  attendees: number
  activity: string
  /** From the listing's inventory. `offered` is a copy, so that later changes of the add-on don't matter. */
  addOns?: { id: string; count: number; offered?: AddOn }[]
  /** The host's custom price, agreed for this number of hours. */
  agreed?: AgreedPrice & { hours: number }
  hasAlcohol?: boolean
  /** The host's message with an offer or a change. */
  note?: string
  /** The host has agreed to the policy on social events. */
  isPolicyAccepted?: boolean
  /** The channel in the chat service. Old bookings have none. */
  channelId?: string
  invitation?: Invitation
  /** The secret in the public id, by which invited people open the booking. */
  code: string
  /** The RSVPs of invited users by their id: true if they come. */
  answers: Map<string, boolean>
  /** Oldest first. */
  messages: Message[]
  /** Missing reviews, by the side that has to write them. Users must write or skip theirs before they book again. */
  owedReviews?: Partial<Record<Side, OwedReview>>
  isInstant?: boolean
  cancelledBy?: Side
  cancelledAt?: Date
  /** The message that was sent to the other side with the cancellation. */
  cancelReason?: string
  isRefundedInCredits?: boolean
  /** When the pending request, change or offer was sent. */
  askedAt?: Date
  /** When the booking was confirmed. Seeded bookings don't have it. */
  confirmedAt?: Date
  /** A pending change, which the other side has to answer. */
  pending?: Partial<Terms>
  /** How the guest has paid for the pending change. */
  pendingPayment?: ChangePayment
  /** The terms before the last change, and what was paid for them. */
  previous?: Partial<Terms> & Pick<Booking, 'payments'>
  /** When the second part is due, if the guest pays in two. */
  secondPaymentOn?: Date
  /** How the booking itself was paid (as in `Payment.by`), and the part of it that was paid with credits. */
  paidBy?: string
  credits?: number
  /** Undefined until something changes them: until then `paymentsOf` derives them from the price. */
  payments?: Payment[]
  /** The guest's billing address at the time of the quote. */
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
  /** Set if other prices apply to these terms. */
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

/** Old bookings, whose messages are from before the chat service. */
const statesBeforeChat = ['EXECUTED', 'CANCELLED']

/** States in which the guest wrote the last message: a request or an answer. */
const statesOfGuests = [
  'REQUESTED',
  'INQUIRED',
  'EXPIRED',
  'WITHDRAWN',
  'GUEST_UPDATE_REQUESTED',
  'OFFER_DECLINED',
]

/** States with a pending request. */
const pendingStates = [
  'REQUESTED',
  'GUEST_UPDATE_REQUESTED',
  'HOST_UPDATE_REQUESTED',
  'OFFER_SUBMITTED',
]

/** A number of days from today, at a full hour in the time zone of the space. */
function atHour({ metro: { timezone } }: Listing, days: number, hour: number) {
  const now = new TZDate(Date.now(), timezone)
  return new TZDate(now.getFullYear(), now.getMonth(), now.getDate() + days, hour, 0, timezone)
}

/** The first free day on which the space is open, from `days` on. With a negative number it searches backwards. */
function findStart(listing: Listing, others: Booking[], days: number, hour: number): TZDate {
  const start = atHour(listing, days, hour)
  const isTaken = others.some(
    (other) => other.listing.id === listing.id && isSameDay(other.start, start),
  )
  return isTaken || listing.closedOn.includes(start.getDay())
    ? findStart(listing, others, days + Math.sign(days), hour)
    : start
}

/** When the last message was sent: in the daytime, or a few hours ago for a pending request. */
function lastMessageAt(state: string, listing: Listing, start: Date, index: number): Date {
  if (pendingStates.includes(state)) return new Date(Date.now() - (1 + (index % 7)) * HOUR)
  const days = differenceInCalendarDays(start, Date.now())
  const thanks = state === 'CANCELLED' ? days - 2 : Math.min(days + 1, -1)
  return atHour(listing, days < 0 ? thanks : -1 - (index % 31), 10 + (index % 9))
}

/** The seeded bookings, relative to today. */
export const createBookings = () =>
  bookingRows.reduce<Booking[]>((bookings, row, index) => {
    const [state, guestId, listingId, days, hour, hours, attendees, activity, talk, more] = row
    const listing = listings.find(({ id }) => id === listingId) ?? listings[0]
    const start = findStart(listing, bookings, days, hour)
    const isByGuest = statesOfGuests.includes(state) || more?.cancelledBy === 'GUEST'
    const last = +lastMessageAt(state, listing, start, index)
    const messages = talk.map((text, place) => {
      const left = talk.length - 1 - place
      const isGuest = isByGuest === (left % 2 === 0)
      const [from, to] = isGuest ? [guestId, listing.ownerId] : [listing.ownerId, guestId]
      const message = createMessage(from, to, text, new Date(last - left * 0.4 * HOUR))
      // Only the last message can be unread, and only for two days.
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
      ...(pendingStates.includes(state) && { askedAt: new Date(last) }),
      code: randomUUID(),
      // Cloned, because each server changes its own.
      ...structuredClone(more),
      answers: new Map(more?.answers),
    }
    return [...bookings, booking]
  }, [])
