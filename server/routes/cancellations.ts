/*
 * Quotes and carries out the cancellation of a booking. Both paths require the state ACTIVE and
 * use `calculateSettlement` and `paymentChanges`, so that the quote and the actual refund follow
 * the same calculation. The quote changes nothing, while `cancel` returns credits, updates the
 * booking and posts a message, in that order.
 */
import { Hono, type Context } from 'hono'
import { boolean, string } from 'app/basics/schema'
import { HostCancelReasons } from 'app/screens/ManageBooking/reasons'
import { blockCalendar } from '../calendarBlocks'
import { contractsAfter, paymentChanges, calculateSettlement } from '../cancellation'
import { postSystemMessage } from '../conversation'
import { spendCredits } from '../credits'
import { guest, host } from '../guards'
import { readBody } from '../readBody'
import { requireState } from '../requireState'
import { strippedObject } from '../schemas'
import type { Booking, Side } from '../seed/bookings'
import type { ServerState } from '../state'

const cancellationBody = strippedObject(
  { reason: string(), private_reason: string(), credits_requested: boolean(false) },
  {},
)

/** Cancelling a booking, and the quote for its refund. */
export function cancellationRoutes(state: ServerState) {
  const app = new Hono()

  app.post('/v1/contracts/:id/guest/cancel/quote', guest(), async (c) => {
    const { booking, side } = c.var
    requireState(booking, 'ACTIVE')
    const { credits_requested } = await readBody(c, cancellationBody)
    const settlement = calculateSettlement(booking, side)
    return c.json({
      contracts: contractsAfter(booking, settlement),
      payment_changes: paymentChanges(settlement, credits_requested),
      incentive_credit_eligible: settlement.isEligible,
    })
  })

  async function cancel(c: Context, booking: Booking, side: Side) {
    requireState(booking, 'ACTIVE')
    const {
      reason,
      private_reason,
      credits_requested: isRefundedInCredits,
    } = await readBody(c, cancellationBody)
    // Has to be calculated before the booking is changed below, since it is based on the booking
    // as it stands.
    const settlement = calculateSettlement(booking, side)
    const { credit_amount } = paymentChanges(settlement, isRefundedInCredits)
    const bonus = isRefundedInCredits ? settlement.bonus : 0
    // A negative amount gives credits back: a `credit_amount` of 30 with a bonus of 5 calls this
    // with -35. The bonus applies just to refunds in credits.
    spendCredits(state, booking.guestId, -credit_amount - bonus)
    Object.assign(booking, {
      state: 'CANCELLED',
      previous: undefined,
      cancelledBy: side,
      cancelledAt: new Date(),
      cancelReason: reason,
      isRefundedInCredits,
    })
    // The private reason is used for this decision alone; the message below carries `reason`
    // instead.
    if (side === 'HOST' && private_reason === HostCancelReasons.SpaceNoAvailable) {
      blockCalendar(state, booking)
    }
    postSystemMessage(state, booking, side, 'cancelled the booking', reason)
    return c.json({ message: 'Success' })
  }
  // The side is set by the route and its guard, not by the body, so a client can't choose whose
  // terms apply.
  app.post('/v1/contracts/:id/guest/cancel', guest(), (c) => cancel(c, c.var.booking, 'GUEST'))
  app.post('/v1/contracts/:id/host/cancel', host(), (c) => cancel(c, c.var.booking, 'HOST'))
  return app
}
