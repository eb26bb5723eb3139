import { Hono } from 'hono'
import { text } from 'app/services/values/shape'
import { cents, priceOf } from '../answers/bookingContracts'
import type { Booking } from '../seed/bookings'
import { settlementOf } from '../cancellation'
import { describeCard, lastDigitsOf, ownsCard } from '../cards'
import { guest, guestOrHost } from '../doors'
import { dayIn } from '../quote'
import { readBody } from '../readBody'
import { refuse } from '../refuse'
import { only } from '../shapes'
import type { ServerState } from '../state'

const choice = only({ guest_payment_card_id: text('') })

/** What a booking's guest has paid, and is yet to pay. */
function paymentsOf(booking: Booking) {
  const { confirmedAt, listing, messages, secondPaymentIn, secondCardNumber, credits = 0 } = booking
  const { cardNumber: last4 = '4242', isRefundedInCredits } = booking
  const { cash = 0, refund = 0 } = settlementOf(booking) ?? {}
  const { total, parts } = priceOf(booking)
  const paid = {
    category: 'booking',
    method: 'stripe-api',
    details: describeCard(last4),
    currency: listing.currency,
    date_created: confirmedAt?.toISOString() ?? messages[0].created,
    amount: secondPaymentIn ? parts[0] : cents(total - credits),
    amount_refunded: isRefundedInCredits ? 0 : cash,
    amount_credited: isRefundedInCredits ? cash : 0,
    obj_state: 'CAPTURED',
  }
  const withCredits = {
    ...paid,
    method: 'cv-credit',
    details: {},
    amount: credits,
    amount_refunded: 0,
    amount_credited: cents(refund - cash),
  }
  const byCard = paid.amount > 0 ? [paid] : []
  const byCredits = credits ? [withCredits] : []
  if (!secondPaymentIn || !parts[1]) return [...byCard, ...byCredits]
  const due = dayIn(secondPaymentIn)
  const scheduled = {
    details: describeCard(secondCardNumber ?? last4),
    amount: parts[1],
    amount_refunded: 0,
    amount_credited: 0,
    obj_state: booking.state === 'CANCELLED' ? 'CANCELLED' : 'SCHEDULED',
  }
  return [...byCard, { ...paid, ...scheduled, dts_payment_scheduled: due }, ...byCredits]
}

const isPaid = ({ state }: Booking) =>
  ['ACTIVE', 'EXECUTED', 'CANCELLED'].includes(state) || state.includes('UPDATE_REQUESTED')

export function paymentRoutes(state: ServerState) {
  const app = new Hono()
  app.get('/v2/payments', guestOrHost('booking_id'), (c) => {
    const { booking } = c.var
    return c.json({ objects: isPaid(booking) ? paymentsOf(booking) : [] })
  })
  app.put('/v2/payments/bookings/:id/payments/scheduled/card', guest(), async (c) => {
    const { userId, booking } = c.var
    const { guest_payment_card_id: card } = await readBody(c, choice)
    if (!booking.secondPaymentIn) refuse(404, 'There is no second payment')
    if (!ownsCard(state, userId, card)) refuse(400, 'Choose a card first')
    booking.secondCardNumber = lastDigitsOf(card)
    return c.json({ message: 'Success' })
  })
  return app
}
