/*
 * Quotes and stores the changes that guests request, and collects the second part of a price whose
 * charge has failed. Quote and request share one path: `readTerms` turns the items into terms, and
 * `quoteChange` prices them and splits the amount between credits and card. The quote route stops
 * there. The request route goes on to pay and then stores the terms as `pending`, leaving the
 * booked terms in force until the host decides.
 */
import { Hono } from 'hono'
import { string } from 'app/basics/schema'
import type { ContractItem } from 'app/records/bookings/bookingPayloads'
import { roundToCents, priceOf } from '../bookingPrice'
import { payByCard, paymentMethodOf, storeOnceConfirmed } from '../cards'
import { quoteFields } from '../contractItems'
import { postSystemMessage } from '../conversation'
import { calculateCredits, spendCredits } from '../credits'
import { currentListing } from '../currentListing'
import { guest } from '../guards'
import { inventoryOf } from '../inventory'
import {
  changedBooking,
  editSecondPart,
  findScheduledPayment,
  priceDifference,
  paidOf,
} from '../payments'
import { readBody } from '../readBody'
import { readAvailableTerms } from '../requestedTerms'
import { requireState } from '../requireState'
import { contractsOf } from '../responses/bookingContracts'
import { dayOf, scheduleOf } from '../schedule'
import { strippedObject } from '../schemas'
import type { Booking, Terms } from '../seed/bookings'
import type { ServerState } from '../state'

/**
 * Shared by all three routes; settling a balance reads only the card from it.
 */
const change = strippedObject({ ...quoteFields, guest_payment_card_id: string('') })

/** Changes that a guest requests, and the payment of an outstanding balance. */
export function guestChangeRoutes(state: ServerState) {
  const app = new Hono()

  /** Parses the terms that the guest requests. */
  function readTerms(booking: Booking, items: ContractItem[]): Terms {
    const info = items.find((item) => item.type === 'BOOKING')?.info
    const requested = readAvailableTerms(state, booking.listing, info, booking.id)
    const bookedDays = scheduleOf(booking).map(dayOf)
    // Moved means that some requested day isn't booked yet. Other hours on a booked Monday, or
    // dropping one of two days, don't count; adding a Tuesday does.
    const isMoved = requested.schedule.some((day) => !bookedDays.includes(dayOf(day)))
    const { policy } = booking.listing
    return {
      // The booked day keeps its price. On another day current prices apply, but the cancellation policy stays as
      // agreed.
      ...(isMoved && { listing: { ...currentListing(state, booking.listing), policy } }),
      ...requested,
      hasAlcohol: info?.alcohol_consumed,
      addOns: items.flatMap((item) => {
        // The list is built anew from the request, so a count of 0 removes an add-on, just as
        // leaving it out does.
        if (item.type !== 'ITEM' || item.info.count <= 0) return []
        const { item_id = '', count } = item.info
        const booked = booking.addOns?.find(({ id }) => id === item_id)
        // A booked add-on keeps the terms it was booked with, and only its count changes. This
        // comes before the look into the inventory, so it doesn't matter whether the add-on is
        // still offered.
        if (booked) return [{ ...booked, count }]
        const offered = inventoryOf(state, booking.listing).find(({ _id }) => _id === item_id)
        // Included add-ons come with the space and can't be added.
        return offered && offered.type !== 'included' ? [{ id: item_id, count, offered }] : []
      }),
    }
  }

  /** The quote for a change, and how the guest pays for it. */
  function quoteChange(booking: Booking, terms: Terms, requestedCredits?: number, card = '') {
    // A cheaper change costs nothing now: a difference of -20 becomes 0. What the guest gets back
    // is worked out separately below.
    const more = Math.max(priceDifference(booking, terms), 0)
    const { usable, credits, due } = calculateCredits(
      state,
      booking.guestId,
      more,
      requestedCredits,
    )
    // Credits are only planned here. They are spent in `store`, so asking for a quote uses up
    // none.
    const payment = { by: paymentMethodOf(card), credits }
    const changed = changedBooking(booking, terms, payment)
    const contracts = contractsOf(changed, booking)
    // The master contract is recognised by its calculations; the others become its children.
    const master = contracts.find((contract) => 'calculations' in contract)
    const { total: amount_paid } = paidOf(booking)
    // What is paid now, less what would be paid after the change: 200 and 150 give a refund of 50.
    // A negative result means more to pay and is reported as 0.
    const refunded = roundToCents(amount_paid - paidOf(changed).total)
    return {
      due,
      payment,
      quote: {
        pending: {
          master: {
            ...master,
            balance_split_payments: findScheduledPayment(booking) !== undefined,
            calculations: {
              ...master?.calculations,
              amount_paid,
              update_difference: {
                ...master?.calculations.update_difference,
                due_now: due,
                refund_accounting_for_scheduled_payment: Math.max(refunded, 0),
              },
            },
          },
          children: contracts.filter((contract) => contract !== master),
        },
        remaining_sp_payment_required: false,
        guest_payment_method_details: {
          total: priceOf(changed).total,
          subtotal_cv_credit: credits,
          suggested: { subtotal_cv_credit: usable },
        },
      },
    }
  }

  app.post('/v1/contracts/:id/update/guest/quote', guest(), async (c) => {
    const { booking } = c.var
    const { items, guest_payment_cv_credit_amount: requestedCredits } = await readBody(c, change)
    return c.json(quoteChange(booking, readTerms(booking, items), requestedCredits).quote)
  })

  app.post('/v1/contracts/:id/update/guest', guest(), async (c) => {
    const { userId: guestId, booking } = c.var
    requireState(booking, 'ACTIVE')
    const body = await readBody(c, change)
    const { guest_payment_cv_credit_amount: requestedCredits, guest_payment_card_id: card } = body
    const pending = readTerms(booking, body.items)
    // The quote is made before anything is stored, so it compares the new terms with the untouched
    // booking. The same object is the response at the end.
    const { quote, due, payment } = quoteChange(booking, pending, requestedCredits, card)
    if (due > 0) payByCard(state, booking, card)
    const store = () => {
      // If the credits can't be spent, nothing of the change is stored and no message is posted.
      if (!spendCredits(state, guestId, payment.credits)) return false
      const requested = { state: 'GUEST_UPDATE_REQUESTED', askedAt: new Date() }
      // Terms and payment wait in fields of their own, so the booked ones remain if the host
      // declines.
      Object.assign(booking, { ...requested, pending, pendingPayment: payment })
      postSystemMessage(state, booking, 'GUEST', 'asked for a change of this booking')
      return true
    }
    const refused = 'GUEST_UPDATE_NO_AUTH'
    // Only a card payment has to be confirmed first. If nothing is due, the change is stored at
    // once.
    if (due > 0) storeOnceConfirmed(state, booking, { cardId: card, store, refused })
    else store()
    return c.json(quote)
  })

  app.post('/v1/contracts/:id/update/guest/settle_balance', guest(), async (c) => {
    const { booking } = c.var
    // The second state is the one given as `refused` below, so a guest whose card was refused can
    // try again with another.
    requireState(booking, 'SETTLE_BALANCE_REQUIRED', 'GUEST_SETTLE_BALANCE_NO_AUTH')
    const { guest_payment_card_id: card } = await readBody(c, change)
    // No credits are used here; the balance goes to the card, whichever state led here.
    payByCard(state, booking, card)
    const store = () => {
      booking.state = 'ACTIVE'
      // Records the new card and marks the second part as paid. This waits for the confirmation,
      // like the return to `ACTIVE`.
      editSecondPart(booking, { by: paymentMethodOf(card), isPaid: true })
      postSystemMessage(state, booking, 'GUEST', 'paid the outstanding balance')
      return true
    }
    const refused = 'GUEST_SETTLE_BALANCE_NO_AUTH'
    storeOnceConfirmed(state, booking, { cardId: card, store, refused })
    return c.json({ pending: {} })
  })
  return app
}
