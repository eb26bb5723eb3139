import { TZDate } from '@date-fns/tz'
import { addBusinessDays, addDays, min } from 'date-fns'
import { chargeCard } from './cards'
import { announce } from './conversation'
import { returnCredits, spendCredits } from './credits'
import { editSecondPart, findSecondToCome } from './payments'
import { daysOf } from './responses/bookingContracts'
import type { Booking } from './seed/bookings'
import type { ServerState } from './state'

/** What becomes of a booking that waits for an answer in vain. */
const outcomes: Record<string, string | undefined> = {
  REQUESTED: 'EXPIRED',
  GUEST_UPDATE_REQUESTED: 'ACTIVE',
  HOST_UPDATE_REQUESTED: 'ACTIVE',
  OFFER_SUBMITTED: 'OFFER_EXPIRED',
}

export const isWaiting = ({ state }: Booking) => outcomes[state] !== undefined

const isGuestAsked = ({ state }: Booking) =>
  ['HOST_UPDATE_REQUESTED', 'OFFER_SUBMITTED'].includes(state)

/**
 * Hosts have two business days for their answer, guests a week; nobody has longer than until the start, be it
 * the booked one or that of the asked change.
 */
export function deadlineOf(booking: Booking) {
  const { askedAt = new Date(), start, pending, listing } = booking
  const asked = new TZDate(+askedAt, listing.metro.timezone)
  const limit = isGuestAsked(booking) ? addDays(asked, 7) : addBusinessDays(asked, 2)
  return min([start, pending?.start ?? start, limit])
}

/** Nobody waits any more. What credits have paid for something that came to nothing returns. */
export function closePendingRequest(state: ServerState, booking: Booking, outcome: string) {
  spendCredits(state, booking.guestId, -(booking.pendingPayment?.credits ?? 0))
  if (outcome !== 'ACTIVE') returnCredits(state, booking)
  Object.assign(booking, { state: outcome, pending: undefined, pendingPayment: undefined })
}

/** Charges the card once more. If it is refused, or its bank has a question, the guest settles the balance later. */
function paySecondPart(state: ServerState, booking: Booking) {
  const second = findSecondToCome(booking)
  if (!second) return
  const isRefused =
    chargeCard(state, booking.id, second.by) || state.issuerQuestions.delete(booking.id)
  if (isRefused) booking.state = 'SETTLE_BALANCE_REQUIRED'
  else editSecondPart(booking, { isPaid: true })
}

/** Ends what is over by now, and what nobody has answered in time. */
export function runScheduledJobs(state: ServerState, now = new Date()) {
  for (const booking of state.bookings) {
    const outcome = outcomes[booking.state]
    if (outcome && deadlineOf(booking) < now) {
      const asked = isGuestAsked(booking) ? 'GUEST' : 'HOST'
      closePendingRequest(state, booking, outcome)
      announce(state, booking, asked, 'did not answer in time')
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
