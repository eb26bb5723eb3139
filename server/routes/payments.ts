import { Hono } from 'hono'
import { text } from 'app/services/values/shape'
import { cents, isSecondToCome, priceOf } from '../answers/bookingContracts'
import type { Booking } from '../seed/bookings'
import { settlementOf } from '../cancellation'
import { describeCard, lastDigitsOf, ownsCard } from '../cards'
import { guest, guestOrHost } from '../doors'
import { readBody } from '../readBody'
import { refuse } from '../refuse'
import { only } from '../shapes'
import type { ServerState } from '../state'
import { isStanding } from '../takenTimes'

const choice = only({ guest_payment_card_id: text('') })

/** How far the second payment has come. */
function secondState({ state, isSecondPaid }: Booking) {
  if (isSecondPaid) return 'CAPTURED'
  const ended: Record<string, string> = {
    CANCELLED: 'CANCELLED',
    SETTLE_BALANCE_REQUIRED: 'FAILED',
  }
  return ended[state] ?? 'SCHEDULED'
}

/** What a booking's guest has paid, and is yet to pay. */
function paymentsOf(state: ServerState, booking: Booking) {
  const { confirmedAt, guestId, listing, messages, secondPaymentOn, credits = 0 } = booking
  const { cardNumber = '4242', secondCardNumber = cardNumber, isRefundedInCredits } = booking
  const { givenBack = { card: 0, credits: 0 } } = booking
  const { cash = 0, refund = 0 } = settlementOf(booking) ?? {}
  const { total, parts } = priceOf(booking)
  const first = secondPaymentOn ? parts[0] : cents(total - credits)
  const payment = {
    category: 'booking',
    currency: listing.currency,
    date_created: confirmedAt?.toISOString() ?? messages[0].created,
    obj_state: 'CAPTURED',
  }
  const byCard = (last4: string, amount: number, back: number, backBefore = 0) => ({
    ...payment,
    method: 'stripe-api',
    details: describeCard(state, guestId, last4),
    amount: cents(amount + backBefore),
    amount_refunded: cents(backBefore + (isRefundedInCredits ? 0 : back)),
    amount_credited: isRefundedInCredits ? back : 0,
  })
  return [
    byCard(cardNumber, first, Math.min(cash, first), givenBack.card),
    {
      ...payment,
      method: 'cv-credit',
      details: {},
      amount: cents(credits + givenBack.credits),
      amount_refunded: 0,
      amount_credited: cents(refund - cash + givenBack.credits),
    },
    {
      ...byCard(secondCardNumber, secondPaymentOn ? parts[1] : 0, cents(Math.max(cash - first, 0))),
      obj_state: secondState(booking),
      dts_payment_scheduled: secondPaymentOn?.toISOString(),
    },
  ].filter(({ amount }) => amount > 0)
}

const isPaid = (booking: Booking) => isStanding(booking) || booking.state === 'CANCELLED'

export function paymentRoutes(state: ServerState) {
  const app = new Hono()
  app.get('/v2/payments', guestOrHost('booking_id'), (c) => {
    const { booking } = c.var
    return c.json({ objects: isPaid(booking) ? paymentsOf(state, booking) : [] })
  })
  app.put('/v2/payments/bookings/:id/payments/scheduled/card', guest(), async (c) => {
    const { userId, booking } = c.var
    const { guest_payment_card_id: card } = await readBody(c, choice)
    if (!isSecondToCome(booking)) refuse(404, 'There is no second payment')
    if (!ownsCard(state, userId, card)) refuse(400, 'Choose a card first')
    booking.secondCardNumber = lastDigitsOf(card)
    return c.json({ message: 'Success' })
  })
  return app
}
