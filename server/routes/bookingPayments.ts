import { Hono } from 'hono'
import { boolean, required, number, string } from 'app/basics/schema'
import {
  chargeCard,
  isRefusedWhenDue,
  ownsCard,
  paymentMethodOf,
  paymentMethods,
  storeOnceConfirmed,
} from '../cards'
import { confirmBooking } from '../confirmBooking'
import { quoteFields } from '../contractItems'
import { createBooking } from '../conversation'
import { spendCredits } from '../credits'
import { findListing } from '../currentListing'
import { guest, sameUser, signedIn } from '../guards'
import { throwHttpError } from '../httpErrors'
import { missingOf } from '../missing'
import { secondPaymentDay } from '../payments'
import { billingOf, createQuote, readAddOns } from '../quote'
import { readBody } from '../readBody'
import { readAvailableTerms, throwInvalidTerms } from '../requestedTerms'
import { hoursOf } from '../schedule'
import { strippedObject } from '../schemas'
import { createMessage, type Booking } from '../seed/bookings'
import type { ServerState } from '../state'
import { isDoubleBooked } from '../takenTimes'

const request = strippedObject({
  ...quoteFields,
  payment_intent_id: string(''),
  split_payment_checkout: boolean(false),
})

const payment = strippedObject({ amount: required(number()), payment_method: string('') })
const notPossible = { error: { code: 'processing_error' } }

type Intent = { userId: string; amount: number; cardId: string; isConfirmed: boolean }

/** How long the app may wait for a response before it looks for its request or retries. */
const MAX_WAIT = 120_000

const isSameRequest = (one: Booking, other: Booking) =>
  one.guestId === other.guestId &&
  one.listing.id === other.listing.id &&
  +one.start === +other.start

/** Payment intents, and the booking requests that they pay for. */
export function bookingPaymentRoutes(state: ServerState) {
  const app = new Hono()
  const intents = new Map<string, Intent>()
  /** By booking id: the payment intent of its request, and the guest's message to the host. */
  const payments = new Map<string, { intent: Intent; messageText: string }>()
  /** Unpaid requests whose response the app may not have received. */
  const unacknowledged = new Set<string>()

  /** Sends a paid request to the host, or confirms an instant booking. False if its credits are already spent. */
  function submit(booking: Booking, messageText: string) {
    if (!spendCredits(state, booking.guestId, booking.credits ?? 0)) return false
    // Two guests may pay for the same hours at once: then the host decides.
    const isBooked = booking.isInstant && !isDoubleBooked(state, booking)
    if (isBooked) confirmBooking(state, booking)
    booking.state = isBooked ? 'ACTIVE' : 'REQUESTED'
    booking.messages.push(createMessage(booking.guestId, booking.listing.ownerId, messageText))
    // The inbox no longer asks for another card for the same hours.
    for (const other of state.bookings) {
      if (other.state === 'NO_AUTH' && isSameRequest(other, booking)) {
        // Its credits were never spent, or are back already.
        Object.assign(other, { state: 'WITHDRAWN', credits: 0 })
      }
    }
    return true
  }

  function completePayment(bookingId: string) {
    const booking = state.bookings.find(({ id }) => id === bookingId)
    const payment = payments.get(bookingId)
    // The authentication may also have been for a change of a confirmed booking.
    if (!booking || !payment || payment.intent.isConfirmed) return true
    payment.intent.isConfirmed = submit(booking, payment.messageText)
    return payment.intent.isConfirmed
  }

  const on = { display_preference: { value: 'on' } }
  app.get('/v2/payments/users/:userId/country/:country/configuration', sameUser, (c) =>
    c.json(Object.fromEntries([...paymentMethods.keys()].map((method) => [method, on]))),
  )

  app.post('/v2/payments/users/:userId/intent/create', sameUser, async (c) => {
    const { userId } = c.var
    const { amount, payment_method: cardId } = await readBody(c, payment)
    if (!(amount > 0) || !ownsCard(state, userId, cardId)) return c.json(notPossible, 400)
    const id = `intent-${intents.size + 1}`
    intents.set(id, { userId, amount, cardId, isConfirmed: false })
    return c.json({ id, payment_method: cardId })
  })

  app.post('/v2/payments/users/:userId/intent/:intentId/confirm', sameUser, async (c) => {
    const intent = intents.get(c.req.param('intentId'))
    if (intent?.userId !== c.var.userId) return throwHttpError(404, 'No such payment')
    const { amount } = await readBody(c, payment)
    if (amount !== intent.amount) return c.json(notPossible, 400)
    const bookingId = [...payments].find(([, payment]) => payment.intent === intent)?.[0] ?? ''
    unacknowledged.delete(bookingId)
    const booking = state.bookings.find(({ id }) => id === bookingId)
    // Another card has paid for the same hours.
    const isReplaced = booking && booking.state !== 'NO_AUTH' && !intent.isConfirmed
    if (isReplaced) return c.json(notPossible, 400)
    const { cardId } = intent
    const error = chargeCard(state, bookingId, cardId)
    if (error) return c.json({ error }, 402)
    const store = () => completePayment(bookingId)
    // The money for a request is due once the host accepts it.
    const isReserved = isRefusedWhenDue(paymentMethodOf(cardId)) && !booking?.isInstant
    const isPossible =
      booking && !isReserved
        ? storeOnceConfirmed(state, booking, { cardId, store, refused: 'NO_AUTH' })
        : store()
    return isPossible ? c.json({ status: 'processing' }) : c.json(notPossible, 400)
  })

  const countPending = '/v1/contracts/guest/:userId/listing/:listingId/count/pending'
  app.post(countPending, sameUser, async (c) => {
    const { dts_start } = await readBody(c, strippedObject({ dts_start: string('') }))
    const requests = state.bookings.filter(
      ({ guestId, listing, start }) =>
        guestId === c.var.userId &&
        listing.id === c.req.param('listingId') &&
        +start === Date.parse(dts_start),
    )
    const paid = requests.filter(
      ({ id, state: now }) => ['REQUESTED', 'ACTIVE'].includes(now) || state.bankDecisions.has(id),
    )
    // An unpaid request blocks the next one only while the app may still be waiting for its response.
    const unpaid = requests.filter(
      ({ id, askedAt = 0 }) => unacknowledged.has(id) && +askedAt > Date.now() - MAX_WAIT,
    )
    const pending = [...paid, ...unpaid.reverse()]
    return c.json({ count: pending.length, control_id: pending[0]?.id ?? null })
  })

  app.post('/v1/contracts/request/guest', signedIn, async (c) => {
    const { userId } = c.var
    const body = await readBody(c, request)
    const quote = createQuote(state, body, userId)
    if ('message' in quote) return c.json(quote, 400)
    const info = body.items.find((item) => item.type === 'BOOKING')?.info
    const listing = findListing(state, info?.listing_id)
    const rental = quote.children.find((child) => 'meta' in child)?.meta
    if (!info || !listing || !rental) return c.json({ message: 'No such listing' }, 404)
    if (listing.ownerId === userId)
      return c.json({ message: 'You can’t book your own space.' }, 400)
    const missing = missingOf(state, userId)
    if (missing.length > 0) {
      const message = `In order to continue, please add: ${missing.join(', ')}`
      return c.json({ message, body: { message, errors: [['missing', missing]] } }, 400)
    }
    const terms = readAvailableTerms(state, listing, info)
    const { isFullService, hours } = listing
    if (isFullService && terms.schedule.some((day) => hoursOf(day) !== hours)) {
      throwInvalidTerms(`Your booking includes ${hours} hours`)
    }
    const intent = intents.get(body.payment_intent_id)
    const isInParts = body.split_payment_checkout && quote.split_payment_permitted
    const due = isInParts
      ? quote.master.calculations.guest.split_payment.parts[0]
      : quote.guest_payment_method_details.subtotal_remaining
    if (due > 0 && (intent?.userId !== userId || intent.amount !== due)) {
      return c.json({ message: 'The price has changed. Please check it and try again.' }, 400)
    }

    const newBooking = {
      ...terms,
      isInstant: rental.is_instant_booking,
      // Nothing is booked before its payment is confirmed.
      state: 'NO_AUTH',
      askedAt: new Date(),
      guestId: userId,
      listing,
      activity: info.tags?.activity ?? '',
      hasAlcohol: info.alcohol_consumed,
      addOns: readAddOns(state, listing, body.items).map(({ addOn, count }) => ({
        id: addOn._id,
        count,
        offered: addOn,
      })),
      billing: billingOf(state, userId),
      ...(intent && { paidBy: paymentMethodOf(intent.cardId) }),
      ...(isInParts
        ? { secondPaymentOn: secondPaymentDay(terms.start) }
        : { credits: quote.guest_payment_method_details.subtotal_cv_credit }),
    }
    const booking = createBooking(state, newBooking)
    const { id } = booking
    const messageText = info.booking_use_message ?? ''
    if (due > 0 && intent) {
      payments.set(id, { intent, messageText })
      unacknowledged.add(id)
    } else submit(booking, messageText)
    return c.json({ ...quote, control_id: id, master: { ...quote.master, control_id: id } })
  })

  app.get('/v1/contracts/:id/count/pending/auth', guest(), (c) => {
    const { id } = c.var.booking
    unacknowledged.delete(id)
    const authentication = state.cardAuthentications.get(id)
    // The app requests this again only after the guest has authenticated the payment.
    if (authentication?.isStarted) {
      state.cardAuthentications.delete(id)
      const isPaid = authentication.onConfirmed?.() ?? true
      return c.json({ count: 0, client_action_required: !isPaid })
    }
    return c.json({
      count: authentication || state.bankDecisions.has(id) ? 1 : 0,
      client_action_required: Boolean(authentication),
    })
  })

  app.get('/v2/payments/bookings/:id/payments/client_action_data', guest(), (c) => {
    const { id } = c.var.booking
    const authentication = state.cardAuthentications.get(id)
    if (!authentication) return c.json({ client_action_required: false })
    // A second request without a check in between comes from a guest who has closed the bank's question.
    authentication.isStarted = !authentication.isStarted
    return c.json({ client_action_required: true, client_action_client_secret: `secret-${id}` })
  })
  return app
}
