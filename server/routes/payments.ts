/*
 * Lists the payments of a booking for its guest or host, and lets the guest choose another card
 * for the scheduled second payment. For the list, `describePayments` passes the payments of the
 * booking through `refundPayments` and gives each a status from `stateOf`. Refunds and statuses
 * are worked out from the booking on each request, so they follow its state.
 */
import { Hono } from 'hono'
import { string } from 'app/basics/schema'
import { settlementOf } from '../cancellation'
import { describePaymentMethod, ownsCard, paymentMethodOf } from '../cards'
import { guest, guestOrHost } from '../guards'
import { throwHttpError } from '../httpErrors'
import {
  editSecondPart,
  findScheduledPayment,
  refundPayments,
  paymentsOf,
  type Payment,
} from '../payments'
import { readBody } from '../readBody'
import { strippedObject } from '../schemas'
import type { Booking } from '../seed/bookings'
import type { ServerState } from '../state'
import { isConfirmed } from '../takenTimes'

const choice = strippedObject({ guest_payment_card_id: string('') })

/** The status of a payment. */
function stateOf({ isPaid }: Payment, { state }: Booking) {
  // The payment of a request is authorized, and captured once the host accepts.
  if (isPaid) return state === 'REQUESTED' ? 'AUTHORIZED' : 'CAPTURED'
  // These states end a payment that was never made. In any other state an unpaid payment is still
  // to come.
  const ended: Record<string, string> = {
    CANCELLED: 'CANCELLED',
    SETTLE_BALANCE_REQUIRED: 'FAILED',
    GUEST_SETTLE_BALANCE_NO_AUTH: 'FAILED',
  }
  return ended[state] ?? 'SCHEDULED'
}

/** All payments of a booking, including a scheduled one, with the refunds of a cancellation. */
function describePayments(state: ServerState, booking: Booking) {
  const { confirmedAt, guestId, listing, messages, isRefundedInCredits, secondPaymentOn } = booking
  // Without a settlement the refund is 0, so the same path serves bookings that weren't cancelled.
  const { refund = 0 } = settlementOf(booking) ?? {}
  // A booking that isn't confirmed yet takes the time of its first message, so it needs at least
  // one message.
  const bookedOn = confirmedAt ?? new Date(messages[0].created)
  return refundPayments(paymentsOf(booking), refund, isRefundedInCredits).map((payment) => ({
    category: 'booking',
    currency: listing.currency,
    date_created: (payment.changedOn ?? bookedOn).toISOString(),
    dts_payment_scheduled: payment.isSecond ? secondPaymentOn?.toISOString() : undefined,
    obj_state: stateOf(payment, booking),
    ...describePaymentMethod(state, guestId, payment.by),
    amount: payment.amount,
    amount_refunded: payment.refunded,
    amount_credited: payment.credited,
  }))
}

/**
 * Besides confirmed bookings, a request has an authorized payment and a cancelled booking may have
 * refunds. For other states the route answers with an empty list, not an error.
 */
const hasPayments = (booking: Booking) =>
  isConfirmed(booking) || ['REQUESTED', 'CANCELLED'].includes(booking.state)

export function paymentRoutes(state: ServerState) {
  const app = new Hono()
  app.get('/v2/payments', guestOrHost('booking_id'), (c) => {
    const { booking } = c.var
    return c.json({ objects: hasPayments(booking) ? describePayments(state, booking) : [] })
  })
  app.put('/v2/payments/bookings/:id/payments/scheduled/card', guest(), async (c) => {
    const { userId, booking } = c.var
    const { guest_payment_card_id: card } = await readBody(c, choice)
    if (!findScheduledPayment(booking)) throwHttpError(404, 'There is no second payment')
    // The card has to belong to the signed-in guest. Both checks come before the edit, so a
    // refused request leaves the earlier choice in place.
    if (!ownsCard(state, userId, card)) throwHttpError(400, 'Choose a card first')
    editSecondPart(booking, { by: paymentMethodOf(card) })
    return c.json({ message: 'Success' })
  })
  return app
}
