import { Hono } from 'hono'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import type { ContractItem } from 'app/records/bookings/bookingPayloads'
import { text } from 'app/services/values/shape'
import {
  cents,
  contractsOf,
  isSecondToCome,
  paidOf,
  priceOf,
  secondPartAfter,
} from '../answers/bookingContracts'
import { readFreeTime } from '../askedTerms'
import { lastDigitsOf, payByCard, storeOnceConfirmed } from '../cards'
import { quoteFields } from '../contractItems'
import { announce } from '../conversation'
import { currentListing } from '../currentListing'
import { guest } from '../doors'
import { inventoryOf } from '../inventory'
import { creditsOf, spendCredits } from '../quote'
import { readBody } from '../readBody'
import { requireState } from '../requireState'
import { scheduleOf } from '../schedule'
import type { Booking, Terms } from '../seed/bookings'
import { only } from '../shapes'
import type { ServerState } from '../state'

const change = only({ ...quoteFields, guest_payment_card_id: text('') })

const dayOf = ({ start: { date } }: BookingSchedule) => [date.y, date.m, date.d].join('-')

/** How a guest changes a booking, and settles what an earlier change left open. */
export function guestChangeRoutes(state: ServerState) {
  const app = new Hono()

  /** What the booking is to become. */
  function readTerms(booking: Booking, items: ContractItem[]): Terms {
    const info = items.find((item) => item.type === 'BOOKING')?.info
    const asked = readFreeTime(state, booking.listing, info, booking.id)
    const bookedDays = scheduleOf(booking).map(dayOf)
    const isMoved = asked.schedule.some((day) => !bookedDays.includes(dayOf(day)))
    const { policy } = booking.listing
    return {
      // The booked day keeps its price; another one costs what it costs now, and is cancelled as agreed.
      ...(isMoved && { listing: { ...currentListing(state, booking.listing), policy } }),
      ...asked,
      hasAlcohol: info?.alcohol_consumed,
      addOns: items.flatMap((item) => {
        if (item.type !== 'ITEM' || item.info.count <= 0) return []
        const { item_id = '', count } = item.info
        const booked = booking.addOns?.find(({ id }) => id === item_id)
        if (booked) return [{ ...booked, count }]
        const offered = inventoryOf(state, booking.listing).find(({ _id }) => _id === item_id)
        // The menu comes with the space.
        return offered && offered.type !== 'included' ? [{ id: item_id, count, offered }] : []
      }),
    }
  }

  /** What the change costs, with the contracts that it would bring about. */
  function price(booking: Booking, terms: Terms, asked = 0) {
    const changed = { ...booking, ...terms }
    const [before, after] = [priceOf(booking), priceOf(changed)]
    const contracts = contractsOf(changed, booking)
    const master = contracts.find((contract) => 'calculations' in contract)
    const paid = paidOf(booking)
    const isSplit = isSecondToCome(booking)
    const more = cents(after.total - before.total)
    const balance = creditsOf(state, booking.guestId)
    const usable = Math.max(Math.min(balance, more), 0)
    const credits = Math.min(asked, usable)
    const refund = Math.max(-more, 0)
    const secondPart = secondPartAfter(booking, terms)
    const scheduled = isSplit ? (secondPart ?? 0) : 0
    return {
      credits,
      secondPart,
      due: cents(Math.max(more, 0) - credits),
      quote: {
        pending: {
          master: {
            ...master,
            balance_split_payments: isSplit,
            calculations: {
              ...master?.calculations,
              amount_paid: cents(paid.card + paid.credits),
              guest: {
                ...master?.calculations.guest,
                split_payment: { parts: [cents(after.total - scheduled), scheduled] },
              },
              update_difference: {
                ...master?.calculations.update_difference,
                due_now: cents(Math.max(more, 0) - credits),
                refund,
                refund_accounting_for_scheduled_payment: isSplit
                  ? cents(Math.max(refund - before.parts[1], 0))
                  : refund,
              },
            },
          },
          children: contracts.filter((contract) => contract !== master),
        },
        remaining_sp_payment_required: false,
        guest_payment_method_details: {
          total: after.total,
          subtotal_cv_credit: credits,
          suggested: { subtotal_cv_credit: usable },
        },
      },
    }
  }

  app.post('/v1/contracts/:id/update/guest/quote', guest(), async (c) => {
    const { booking } = c.var
    const { items, guest_payment_cv_credit_amount } = await readBody(c, change)
    const terms = readTerms(booking, items)
    return c.json(price(booking, terms, guest_payment_cv_credit_amount).quote)
  })

  app.post('/v1/contracts/:id/update/guest', guest(), async (c) => {
    const { userId: guestId, booking } = c.var
    requireState(booking, 'ACTIVE')
    const { items, guest_payment_card_id: card, ...asked } = await readBody(c, change)
    const terms = readTerms(booking, items)
    const { quote, credits, due, secondPart } = price(
      booking,
      terms,
      asked.guest_payment_cv_credit_amount,
    )
    if (due > 0) payByCard(state, booking, card)
    const store = () => {
      if (!spendCredits(state, guestId, credits)) return false
      const pending = { ...terms, secondPart }
      Object.assign(booking, {
        state: 'GUEST_UPDATE_REQUESTED',
        askedAt: new Date(),
        pending,
        pendingCredits: credits,
      })
      announce(state, booking, 'GUEST', 'asked for a change of this booking')
      return true
    }
    if (due > 0) storeOnceConfirmed(state, booking.id, store)
    else store()
    return c.json(quote)
  })

  app.post('/v1/contracts/:id/update/guest/settle_balance', guest(), async (c) => {
    const { booking } = c.var
    requireState(booking, 'SETTLE_BALANCE_REQUIRED')
    const { guest_payment_card_id: card } = await readBody(c, change)
    payByCard(state, booking, card)
    storeOnceConfirmed(state, booking.id, () => {
      Object.assign(booking, { state: 'ACTIVE', isSecondPaid: true })
      booking.secondCardNumber = lastDigitsOf(card)
      announce(state, booking, 'GUEST', 'paid the outstanding balance')
      return true
    })
    return c.json({ pending: {} })
  })
  return app
}
