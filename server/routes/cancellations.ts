import { Hono } from 'hono'
import { HostCancelReasons } from 'app/screens/ManageBooking/reasons'
import { keepFree } from '../calendarBlocks'
import { contractsAfter, paymentChanges, settle } from '../cancellation'
import { announce } from '../conversation'
import { findOwnBooking } from '../ownBooking'
import { spendCredits } from '../quote'
import { noSession } from '../session'
import type { ServerState } from '../state'

/** Cancelling a booking, and what that would give back. */
export function cancellationRoutes(state: ServerState) {
  const app = new Hono()

  app.post('/v1/contracts/:id/guest/cancel/quote', async (c) => {
    const { booking, side } = findOwnBooking(c, state) ?? {}
    if (!booking || side !== 'GUEST') return noSession(c)
    if (booking.state !== 'ACTIVE') return c.json(hasChanged, 409)
    const { credits_requested } = await c.req.json()
    const settlement = settle(booking, side)
    return c.json({
      contracts: contractsAfter(booking, settlement),
      payment_changes: paymentChanges(settlement, credits_requested === true),
      incentive_credit_eligible: settlement.isEligible,
    })
  })

  app.post('/v1/contracts/:id/:side{guest|host}/cancel', async (c) => {
    const { booking, side } = findOwnBooking(c, state) ?? {}
    if (!booking || side?.toLowerCase() !== c.req.param('side')) return noSession(c)
    if (booking.state !== 'ACTIVE') return c.json(hasChanged, 409)
    const { reason, private_reason, credits_requested } = await c.req.json()
    const isRefundedInCredits = credits_requested === true
    const settlement = settle(booking, side)
    const { credit_amount } = paymentChanges(settlement, isRefundedInCredits)
    const bonus = isRefundedInCredits ? settlement.bonus : 0
    spendCredits(state, booking.guestId, -credit_amount - bonus)
    Object.assign(booking, {
      state: 'CANCELLED',
      previous: undefined,
      cancelledBy: side,
      cancelledAt: new Date(),
      cancelReason: reason,
      isRefundedInCredits,
    })
    if (side === 'HOST' && private_reason === HostCancelReasons.SpaceNoAvailable) {
      keepFree(state, booking)
    }
    announce(state, booking, side, 'cancelled the booking', reason)
    return c.json({ message: 'Success' })
  })
  return app
}

const hasChanged = { message: 'This booking has changed in the meantime' }
