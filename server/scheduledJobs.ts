import { TZDate } from '@date-fns/tz'
import { addBusinessDays, addDays, min } from 'date-fns'
import { chargeCard, isRefusedWhenDue, runBankDecisions } from './cards'
import { postSystemMessage } from './conversation'
import { returnCredits, spendCredits } from './credits'
import { editSecondPart, findScheduledPayment } from './payments'
import { daysOf } from './responses/bookingContracts'
import type { Booking } from './seed/bookings'
import type { ServerState } from './state'

/** The states with a pending request, and the state that follows if the deadline passes without an answer. */
const outcomes: Record<string, string | undefined> = {
  REQUESTED: 'EXPIRED',
  GUEST_UPDATE_REQUESTED: 'ACTIVE',
  HOST_UPDATE_REQUESTED: 'ACTIVE',
  OFFER_SUBMITTED: 'OFFER_EXPIRED',
}

export const hasPendingRequest = ({ state }: Booking) => outcomes[state] !== undefined

const isGuestAsked = ({ state }: Booking) =>
  ['HOST_UPDATE_REQUESTED', 'OFFER_SUBMITTED'].includes(state)

/**
 * The deadline for answering a pending request: two business days for hosts, a week for guests. It never lies after
 * the start, neither the booked one nor that of the requested change.
 */
export function deadlineOf(booking: Booking) {
  const { askedAt = new Date(), start, pending, listing } = booking
  const asked = new TZDate(+askedAt, listing.metro.timezone)
  const limit = isGuestAsked(booking) ? addDays(asked, 7) : addBusinessDays(asked, 2)
  return min([start, pending?.start ?? start, limit])
}

/** Closes a pending request. If it wasn't accepted, the credits spent on it are given back. */
export function closePendingRequest(state: ServerState, booking: Booking, outcome: string) {
  spendCredits(state, booking.guestId, -(booking.pendingPayment?.credits ?? 0))
  if (outcome !== 'ACTIVE') returnCredits(state, booking)
  Object.assign(booking, { state: outcome, pending: undefined, pendingPayment: undefined })
}

/** Charges the second part. If the card is declined or needs authentication, the guest settles the balance later. */
function paySecondPart(state: ServerState, booking: Booking) {
  const second = findScheduledPayment(booking)
  if (!second) return
  const isUnpaid =
    chargeCard(state, booking.id, second.by) ||
    state.cardAuthentications.delete(booking.id) ||
    isRefusedWhenDue(second.by)
  if (isUnpaid) booking.state = 'SETTLE_BALANCE_REQUIRED'
  else editSecondPart(booking, { isPaid: true })
}

/**
 * Runs before each request: ends payments about which the bank has decided, expires pending requests, charges second
 * payments, completes past bookings.
 */
export function runScheduledJobs(state: ServerState, now = new Date()) {
  runBankDecisions(state, now)
  for (const booking of state.bookings) {
    const outcome = outcomes[booking.state]
    if (outcome && deadlineOf(booking) < now) {
      const asked = isGuestAsked(booking) ? 'GUEST' : 'HOST'
      closePendingRequest(state, booking, outcome)
      postSystemMessage(state, booking, asked, 'did not answer in time')
    }
    if (booking.state === 'ACTIVE' && Number(booking.secondPaymentOn) <= +now) {
      paySecondPart(state, booking)
    }
    if (booking.state === 'ACTIVE' && Date.parse(daysOf(booking).dts_end) < +now) {
      booking.state = 'EXECUTED'
      booking.owedReviews = { GUEST: { timesSkipped: 0 }, HOST: { timesSkipped: 0 } }
    }
  }
}
