import { Hono } from 'hono'
import { cents, priceOf } from '../answers/bookingContracts'
import type { Booking } from '../seed/bookings'
import { settlementOf } from '../cancellation'
import { describeCard, lastDigitsOf } from '../cards'
import { dayIn } from '../quote'
import { noSession, signedInId } from '../session'
import type { ServerState } from '../state'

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
  app.get('/v2/payments', (c) => {
    const userId = signedInId(c, state)
    if (!userId) return noSession(c)
    const booking = state.bookings.find(
      ({ id, guestId, listing }) =>
        id === c.req.query('booking_id') && [guestId, listing.ownerId].includes(userId),
    )
    return c.json({ objects: booking && isPaid(booking) ? paymentsOf(booking) : [] })
  })
  app.put('/v2/payments/bookings/:id/payments/scheduled/card', async (c) => {
    const userId = signedInId(c, state)
    const booking = state.bookings.find(({ id, guestId, secondPaymentIn }) =>
      [id === c.req.param('id'), guestId === userId, secondPaymentIn].every(Boolean),
    )
    if (!booking) return noSession(c)
    const { guest_payment_card_id } = await c.req.json()
    if (!guest_payment_card_id) return c.json({ message: 'Choose a card first' }, 400)
    booking.secondCardNumber = lastDigitsOf(guest_payment_card_id)
    return c.json({ message: 'Success' })
  })
  return app
}
