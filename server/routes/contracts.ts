/*
 * Registers the endpoints that settle an open request, change or offer of a booking, and those
 * that report its contracts and balance. A table maps each path to the side that may call it, the
 * state it needs and the state it leads to, and a loop turns the entries into POST routes. Their
 * handler checks state, double booking and event policy first and then runs `store`, which does
 * the lasting work. When a guest accepts, `payOffer` stands in between, so that `store` runs only
 * after the payment step. All of them change the booking object in place.
 */
import { Hono } from 'hono'
import { boolean, string } from 'app/basics/schema'
import type { BookingObjectState } from 'app/records/bookings/bookingStates'
import { applyChange } from '../applyChange'
import { roundToCents, priceOf } from '../bookingPrice'
import { blockCalendar } from '../calendarBlocks'
import { settlementOf, snapshotAfter } from '../cancellation'
import {
  isRefusedWhenDue,
  payByCard,
  paymentMethodOf,
  refusePayment,
  storeOnceConfirmed,
} from '../cards'
import { confirmBooking } from '../confirmBooking'
import { postSystemMessage } from '../conversation'
import { calculateCredits, returnCredits, spendCredits } from '../credits'
import { guest, guestOrHost, host } from '../guards'
import { dueForChange, findScheduledPayment, priceDifference } from '../payments'
import { billingOf, needsEventPolicy } from '../quote'
import { readBody } from '../readBody'
import { requireState } from '../requireState'
import { contractsOf } from '../responses/bookingContracts'
import { closePendingRequest } from '../scheduledJobs'
import { between, strippedObject, optionalField } from '../schemas'
import type { Booking, Side } from '../seed/bookings'
import type { ServerState } from '../state'
import { isDoubleBooked } from '../takenTimes'

type Decision = {
  by: Side
  from: BookingObjectState
  to: BookingObjectState
  /** What that side has done, as text for the conversation. */
  action: string
  /**
   * Sends an accepted change to `applyChange`. Without it, an accept is treated as a new booking
   * and goes to `confirmBooking`.
   */
  appliesChange?: boolean
}

/**
 * The keys are the ends of the URLs, but the handler also reads meaning from them: it tests for
 * `accept`, `guest/accept` and `request/guest/accept`. Renaming a key therefore changes behaviour,
 * not just the address.
 */
const decisions: Record<string, Decision> = {
  'request/guest/accept': {
    by: 'HOST',
    from: 'REQUESTED',
    to: 'ACTIVE',
    action: 'accepted the booking request',
  },
  'request/guest/decline': {
    by: 'HOST',
    from: 'REQUESTED',
    to: 'DECLINED',
    action: 'declined the booking request',
  },
  'request/guest/withdraw': {
    by: 'GUEST',
    from: 'REQUESTED',
    to: 'WITHDRAWN',
    action: 'withdrew the booking request',
  },
  'update/guest/accept': {
    by: 'HOST',
    from: 'GUEST_UPDATE_REQUESTED',
    to: 'ACTIVE',
    action: 'accepted the change of this booking',
    appliesChange: true,
  },
  'update/guest/decline': {
    by: 'HOST',
    from: 'GUEST_UPDATE_REQUESTED',
    to: 'ACTIVE',
    action: 'declined the change of this booking',
  },
  'update/guest/withdraw': {
    by: 'GUEST',
    from: 'GUEST_UPDATE_REQUESTED',
    to: 'ACTIVE',
    action: 'withdrew the change of this booking',
  },
  'update/host/accept': {
    by: 'GUEST',
    from: 'HOST_UPDATE_REQUESTED',
    to: 'ACTIVE',
    action: 'accepted the change of this booking',
    appliesChange: true,
  },
  'update/host/decline': {
    by: 'GUEST',
    from: 'HOST_UPDATE_REQUESTED',
    to: 'ACTIVE',
    action: 'declined the change of this booking',
  },
  'update/host/withdraw': {
    by: 'HOST',
    from: 'HOST_UPDATE_REQUESTED',
    to: 'ACTIVE',
    action: 'withdrew the change of this booking',
  },
  'offer/accept': {
    by: 'GUEST',
    from: 'OFFER_SUBMITTED',
    to: 'ACTIVE',
    action: 'accepted the offer',
  },
  'offer/decline': {
    by: 'GUEST',
    from: 'OFFER_SUBMITTED',
    to: 'OFFER_DECLINED',
    action: 'declined the offer',
  },
  'offer/withdraw': {
    by: 'HOST',
    from: 'OFFER_SUBMITTED',
    to: 'OFFER_WITHDRAWN',
    action: 'withdrew the offer',
  },
}

/**
 * One schema serves all decisions. The card and the credits matter only where `payOffer` runs,
 * which is when the guest accepts an offer or a host's change.
 */
const answer = strippedObject(
  {
    reason: string(),
    canonical_reason: string(),
    host_social_events_policy_accepted: boolean(),
    alcohol_consumed: boolean(),
    guest_payment_cv_credit_amount: optionalField(between(0)),
    guest_payment_card_id: string(''),
  },
  {},
)
type Answer = ReturnType<typeof answer>

/** Accepting, declining and withdrawing requests, changes and offers; and the contracts of a booking. */
export function contractRoutes(state: ServerState) {
  const app = new Hono()

  /** Charges the guest for accepting a host's offer or change, and calls `store` once the payment is final. */
  function payOffer(booking: Booking, body: Answer, store: () => void) {
    // `pending` is read once, before `store` can alter the booking, so that price, payment record
    // and refusal state all follow the same choice between change and offer.
    const { guestId, pending } = booking
    const { guest_payment_cv_credit_amount: requestedCredits, guest_payment_card_id: card } = body
    // A change costs only what it adds: a difference of 30 is charged as 30, one of -20 counts as
    // 0. An offer has no pending terms and costs the full price.
    const more = pending ? Math.max(priceDifference(booking, pending), 0) : priceOf(booking).total
    const { credits, due } = calculateCredits(state, guestId, more, requestedCredits)
    if (due > 0) payByCard(state, booking, card)
    function storePaid() {
      // Credits are calculated earlier but spent only here. If that fails, the booking stays
      // untouched and `store` doesn't run.
      if (!spendCredits(state, guestId, credits)) return false
      const by = paymentMethodOf(card)
      // For a change, the payment is kept apart as `pendingPayment`, so `paidBy` and `credits`
      // still describe the first payment. It is written before `store`, which then finds it on the
      // booking.
      Object.assign(
        booking,
        pending ? { pendingPayment: { by, credits } } : { paidBy: by, credits },
      )
      store()
      return true
    }
    const refused = pending ? 'HOST_UPDATE_NO_AUTH' : 'OFFER_NO_CAPTURE'
    // If credits cover the whole price, `due` is 0 and there is no card payment to wait for.
    if (due > 0) storeOnceConfirmed(state, booking, { cardId: card, store: storePaid, refused })
    else storePaid()
  }

  for (const [path, decision] of Object.entries(decisions)) {
    const guard = decision.by === 'HOST' ? host() : guest()
    app.post(`/v1/contracts/:id/${path}`, guard, async (c) => {
      const { booking, side } = c.var
      requireState(booking, decision.from)
      const isAccepted = path.endsWith('accept')
      // Pending terms are laid over the booking, so a change from 10:00 to 14:00 is tested at
      // 14:00. Without pending terms the booking is tested as it is. Declining and withdrawing
      // take up no time and skip the test.
      if (isAccepted && isDoubleBooked(state, { ...booking, ...booking.pending })) {
        return c.json({ message: 'The space is taken at that time' }, 409)
      }
      const body = await readBody(c, answer)
      const { canonical_reason, host_social_events_policy_accepted } = body
      // An agreement given earlier stays, even if this body lacks the field. It has to be stored
      // before the check below, so that agreeing in the same request counts.
      booking.isPolicyAccepted ||= host_social_events_policy_accepted === true
      if (
        path.endsWith('guest/accept') &&
        needsEventPolicy(booking.listing) &&
        !booking.isPolicyAccepted
      ) {
        return c.json({ message: 'The host has to agree to the policy on social events' }, 400)
      }
      const { to, action, appliesChange } = decision
      // A function, since it runs either at once or when `payOffer` calls it.
      function store() {
        // Only a declined request leads to `DECLINED`; a declined offer has a state of its own and
        // blocks nothing.
        if (to === 'DECLINED' && canonical_reason === 'space_not_available') {
          blockCalendar(state, booking)
        }
        // A request was paid for when the guest sent it, so a bad card shows up only now. The
        // early return skips confirming, closing the request and the message.
        if (path === 'request/guest/accept' && isRefusedWhenDue(booking.paidBy)) {
          returnCredits(state, booking)
          return refusePayment(booking, 'NO_AUTH')
        }
        if (appliesChange) {
          applyChange(state, booking)
        } else if (isAccepted) confirmBooking(state, booking)
        closePendingRequest(state, booking, to)
        // Guests state this when they accept an offer or a change.
        booking.hasAlcohol = body.alcohol_consumed ?? booking.hasAlcohol
        // The reason for declining a request is for the marketplace only, not for the guest.
        postSystemMessage(state, booking, side, action, to === 'DECLINED' ? '' : body.reason)
      }
      // Hosts pay nothing, and neither does a guest who declines or withdraws.
      if (side === 'HOST' || !isAccepted) store()
      else payOffer(booking, body, store)
      return c.json({ message: 'Success' })
    })
  }

  // The tax of an offer depends on the billing address. For a change, a new address applies to the pending terms
  // only: what is paid already stays as it was.
  app.post('/v1/contracts/:id/offer/update_guest_billing', guest(), (c) => {
    const { booking } = c.var
    requireState(booking, 'OFFER_SUBMITTED', 'HOST_UPDATE_REQUESTED')
    const billing = billingOf(state, booking.guestId)
    // `pending` is replaced by a copy with the new address, which keeps its other terms.
    Object.assign(
      booking,
      booking.pending ? { pending: { ...booking.pending, billing } } : { billing },
    )
    return c.json({ message: 'Success' })
  })

  app.get('/v1/contracts/:id/current_and_previous', guestOrHost(), (c) => {
    const { booking } = c.var
    const settlement = settlementOf(booking)
    if (settlement) return c.json(snapshotAfter(booking, settlement))
    // Fields without an earlier value keep the current one. With no `previous` at all, both sides
    // are equal and the difference below is 0.
    const before = { ...booking, ...booking.previous }
    // Without a pending change, this compares two stored prices: 150 now and 120 before give 30.
    // Rounding removes remainders of floating-point subtraction, as in 0.3 - 0.1.
    const more = booking.pending
      ? dueForChange(booking)
      : roundToCents(priceOf(booking).total - priceOf(before).total)
    return c.json({
      contracts: contractsOf(booking),
      previous: contractsOf(before),
      delta: { guest: { payment: more } },
      payment_changes: { refund_amount: 0, credit_amount: 0, credit_incentive_amount: 0 },
    })
  })

  app.get('/v1/contracts/:id', guestOrHost(), (c) =>
    c.json({ outstanding_balance: balanceOf(c.var.booking) }),
  )

  return app
}

/** The second part of the price, if charging the card has failed. */
const balanceOf = (booking: Booking) =>
  ['SETTLE_BALANCE_REQUIRED', 'GUEST_SETTLE_BALANCE_NO_AUTH'].includes(booking.state)
    ? (findScheduledPayment(booking)?.amount ?? 0)
    : 0
