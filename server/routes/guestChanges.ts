import { Hono } from 'hono'
import { text } from 'app/basics/schema'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import type { ContractItem } from 'app/records/bookings/bookingPayloads'
import { readFreeTime } from '../askedTerms'
import { cents, priceOf } from '../bookingPrice'
import { payByCard, payerOf, storeOnceConfirmed } from '../cards'
import { quoteFields } from '../contractItems'
import { announce } from '../conversation'
import { shareWithCredits, spendCredits } from '../credits'
import { currentListing } from '../currentListing'
import { guest } from '../guards'
import { inventoryOf } from '../inventory'
import { changedBooking, editSecondPart, findSecondToCome, moreFor, paidOf } from '../payments'
import { readBody } from '../readBody'
import { requireState } from '../requireState'
import { contractsOf } from '../responses/bookingContracts'
import { scheduleOf } from '../schedule'
import { strippedRecord } from '../schemas'
import type { Booking, Terms } from '../seed/bookings'
import type { ServerState } from '../state'

const change = strippedRecord({ ...quoteFields, guest_payment_card_id: text('') })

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

  /** What the change costs, and with what it is paid. */
  function price(booking: Booking, terms: Terms, wished?: number, card = '') {
    const more = Math.max(moreFor(booking, terms), 0)
    const { usable, credits, due } = shareWithCredits(state, booking.guestId, more, wished)
    const payment = { by: payerOf(card), credits }
    const changed = changedBooking(booking, terms, payment)
    const contracts = contractsOf(changed, booking)
    const master = contracts.find((contract) => 'calculations' in contract)
    const { total: amount_paid } = paidOf(booking)
    const givenBack = cents(amount_paid - paidOf(changed).total)
    return {
      due,
      payment,
      quote: {
        pending: {
          master: {
            ...master,
            balance_split_payments: findSecondToCome(booking) !== undefined,
            calculations: {
              ...master?.calculations,
              amount_paid,
              update_difference: {
                ...master?.calculations.update_difference,
                due_now: due,
                refund_accounting_for_scheduled_payment: Math.max(givenBack, 0),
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
    const { items, guest_payment_cv_credit_amount: wished } = await readBody(c, change)
    return c.json(price(booking, readTerms(booking, items), wished).quote)
  })

  app.post('/v1/contracts/:id/update/guest', guest(), async (c) => {
    const { userId: guestId, booking } = c.var
    requireState(booking, 'ACTIVE')
    const body = await readBody(c, change)
    const { guest_payment_cv_credit_amount: wished, guest_payment_card_id: card } = body
    const pending = readTerms(booking, body.items)
    const { quote, due, payment } = price(booking, pending, wished, card)
    if (due > 0) payByCard(state, booking, card)
    const store = () => {
      if (!spendCredits(state, guestId, payment.credits)) return false
      const asked = { state: 'GUEST_UPDATE_REQUESTED', askedAt: new Date() }
      Object.assign(booking, { ...asked, pending, pendingPayment: payment })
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
      booking.state = 'ACTIVE'
      editSecondPart(booking, { by: payerOf(card), isPaid: true })
      announce(state, booking, 'GUEST', 'paid the outstanding balance')
      return true
    })
    return c.json({ pending: {} })
  })
  return app
}
