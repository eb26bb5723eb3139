import { addDays } from 'date-fns'
import { Hono } from 'hono'
import type { Booking } from '../seed/bookings'
import { noSession, signedInId } from '../session'
import type { ServerState } from '../state'
import { cents, priceOf } from './bookingContracts'

const card = { brand: 'visa', exp_month: 8, exp_year: 2031 }

/** What a booking's guest has paid, and is yet to pay. */
function paymentsOf(booking: Booking) {
  const { listing, secondPaymentIn, refund, credits = 0, cardNumber: last4 = '4242' } = booking
  const { total, parts } = priceOf(booking)
  const paid = {
    category: 'booking',
    method: 'stripe-api',
    details: { ...card, last4 },
    currency: listing.currency,
    date_created: new Date().toISOString(),
    amount: secondPaymentIn ? parts[0] : cents(total - credits),
    amount_refunded: refund && !refund.inCredits ? refund.amount : 0,
    amount_credited: refund?.inCredits ? refund.amount : 0,
    obj_state: 'CAPTURED',
  }
  const withCredits = { ...paid, method: 'cv-credit', details: {}, amount: credits }
  const now = [...(credits ? [withCredits] : []), ...(paid.amount > 0 ? [paid] : [])]
  if (!secondPaymentIn) return now
  const due = addDays(new Date(), secondPaymentIn).toISOString()
  return [...now, { ...paid, amount: parts[1], dts_payment_scheduled: due, obj_state: 'SCHEDULED' }]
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
  return app
}
