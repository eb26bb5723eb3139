/*
 * Checks that the sums quoted for a booking are those that its payments then show, through
 * changes, offers and cancellations. book makes a booking from a quote, a Step changes it and
 * returns what was quoted for the change, and readSums reads the payments for comparison. Quotes
 * are read before the change takes effect, because they describe the difference from the booking
 * as it stands. Other tests pass a date to runScheduledJobs to reach the day of a second payment.
 * The bookings belong to one guest, so tests set or clear the credits and billing country that
 * they depend on.
 */
import { addDays } from 'date-fns'
import { roundToCents, priceOf } from './bookingPrice'
import { createTestClient } from './createTestClient'
import { creditsOf } from './credits'
import { forAllTests } from './forAllTests'
import { HOUR } from './schedule'
import { runScheduledJobs } from './scheduledJobs'
import type { Booking } from './seed/bookings'
import { listings } from './seed/listings'

const server = forAllTests(createTestClient)

const userId = 'guest-4'
/**
 * Sends a POST if there is a body and a GET if not, so a POST without content still needs {}. A
 * message in the answer must be 'Success', but an answer without one passes, too.
 */
const requestOk = async (path: string, body?: object, by = userId) => {
  const response = await server.requestAs(by, body ? 'POST' : 'GET', path, body)
  expect([response.status, response.body.message]).toEqual([
    200,
    response.body.message && 'Success',
  ])
  return response.body
}

/**
 * A refund leaves `amount` as it was and is counted in amount_refunded or amount_credited, so the
 * sums below subtract nothing.
 */
type Payment = {
  method: string
  method_desc?: string
  details: { last4?: string }
  amount: number
  amount_refunded: number
  amount_credited: number
  obj_state: string
  date_created: string
  dts_payment_scheduled: string
}
const paymentsOf = async ({ id }: Booking): Promise<Payment[]> =>
  (await requestOk(`v2/payments?booking_id=${id}`)).objects

const add = (payments: Payment[], read: (payment: Payment) => number) =>
  roundToCents(payments.reduce((sum, payment) => sum + read(payment), 0))

/** The sums of a booking's payments and refunds. */
async function readSums(booking: Booking) {
  const payments = await paymentsOf(booking)
  const sumOf = (state: string) =>
    add(
      payments.filter(({ obj_state }) => obj_state === state),
      ({ amount }) => amount,
    )
  const refunded = add(payments, (payment) => payment.amount_refunded + payment.amount_credited)
  return { now: sumOf('CAPTURED'), later: sumOf('SCHEDULED'), refunded }
}

/** Can be booked instantly, and costs enough to be paid in two parts. */
const studio = listings.find(
  ({ kind, metro, isInstantBook, isFullService, hours, closedOn, hourly }) =>
    kind.uses[0] === 'Production' &&
    metro.country === 'US' &&
    isInstantBook &&
    !isFullService &&
    hours <= 4 &&
    closedOn.length === 0 &&
    hourly > 100,
)!
/**
 * The day in January 2040 of the latest booking. The 24 cases and the 7 bookings of the tests
 * after them take days 1 to 31, so a further booking needs another month.
 */
let lastDay = 0

const itemsFor = (date: object, hours: number, price?: number) => {
  const schedule = [
    { start: { date, time: { h: 9, m: 0 } }, end: { date, time: { h: 9 + hours, m: 0 } } },
  ]
  // Used only if a price is given. An offer of 0 is a price as well, hence the comparison with
  // undefined below instead of a check for a truthy value.
  const offer = {
    custom_subtotal_amount: price,
    addtl_charge_lis: [{ update: { type: 'CLEANING_FEE', value: 0 } }],
  }
  const info = {
    listing_id: studio.id,
    schedule,
    number_of_guests: 4,
    ...(price !== undefined && offer),
  }
  return [{ type: 'BOOKING', info }]
}

/** Books a day that no other test has, and returns the sums of its quote, too. */
async function book(isInParts: boolean, share: number, payment_method = 'method-4242') {
  // Years pass in these tests, and a guest who owes a review can't book.
  for (const past of server.state.bookings) past.owedReviews = {}
  lastDay++
  const date = { y: 2040, m: 1, d: lastDay }
  const items = itemsFor(date, 5)
  const quotes = 'v1/contracts/request/guest/quote'
  // This quote is only for the total, from which the credits follow: for a total of 1000 and a
  // share of 0.3, the next quote is asked for with 300 in credits.
  const { total } = (await requestOk(quotes, { items })).guest_payment_method_details
  const body = { items, guest_payment_cv_credit_amount: roundToCents(total * share) }
  const quote = await requestOk(quotes, body)
  const { subtotal_remaining: due, subtotal_cv_credit: credits } =
    quote.guest_payment_method_details
  const [first, second] = quote.master.calculations.guest.split_payment.parts
  const amount = isInParts ? first : due
  const intents = `v2/payments/users/${userId}/intent`
  const payment = { amount, payment_method }
  // If credits cover the whole price, nothing is due, and there is no intent to create or confirm.
  const { id } = amount ? await requestOk(`${intents}/create`, payment) : { id: '' }
  const request = { ...body, payment_intent_id: id, split_payment_checkout: isInParts }
  const { control_id } = await requestOk('v1/contracts/request/guest', request)
  if (amount) await requestOk(`${intents}/${id}/confirm`, payment)
  // This is the server's own object, so the tests see its state change without asking for it
  // again.
  const booking = server.state.bookings.find((one) => one.id === control_id)!
  // Credits show up as captured payments, so they belong to what is paid now: 700 due and 300 in
  // credits make 1000.
  const quoted = isInParts
    ? { now: first, later: second }
    : { now: roundToCents(due + credits), later: 0 }
  return { booking, date, quoted: { ...quoted, refunded: 0 } }
}

/**
 * Carries out one change and returns what was quoted for it. `now` and `refunded` are what the
 * change adds, while `later` is the whole sum that is still scheduled afterwards.
 */
type Step = (booking: Booking, date: object, share: number) => Promise<object>

const changeByGuest =
  (hours: number): Step =>
  async (booking, date, share) => {
    const path = `v1/contracts/${booking.id}/update/guest`
    const items = itemsFor(date, hours)
    // The first quote suggests how many credits to use. The second is for the share that the test
    // wants, and its sums are the ones compared.
    const { suggested } = (await requestOk(`${path}/quote`, { items })).guest_payment_method_details
    const body = {
      items,
      guest_payment_card_id: 'method-1881',
      guest_payment_cv_credit_amount: roundToCents(suggested.subtotal_cv_credit * share),
    }
    const { pending, guest_payment_method_details: paid } = await requestOk(`${path}/quote`, body)
    const { guest, update_difference: difference } = pending.master.calculations
    await requestOk(path, body)
    await requestOk(`${path}/accept`, {}, studio.ownerId)
    expect(guest.payment).toBe(priceOf(booking).total)
    return {
      now: roundToCents(difference.due_now + paid.subtotal_cv_credit),
      later: guest.split_payment?.parts[1] ?? 0,
      refunded: difference.refund_accounting_for_scheduled_payment,
    }
  }

const changeByHost =
  (price: number): Step =>
  async (booking, date, share) => {
    const path = `v1/contracts/${booking.id}/update/host`
    await requestOk(path, { items: itemsFor(date, 5, price) }, studio.ownerId)
    // The difference and the new contract have to be read while the offer is still pending, before
    // the guest accepts it.
    const { delta } = await requestOk(`v1/contracts/${booking.id}/current_and_previous`)
    const { pending_contracts } = await requestOk(`v1/bundles/bookings-inbox/${booking.id}`)
    const more = delta.guest.payment
    // A cheaper offer makes `more` negative, but credits can't be. With -300, `now` is 0 and
    // `refunded` 300; with 200, `now` is 200 and `refunded` 0.
    const guest_payment_cv_credit_amount = Math.max(roundToCents(more * share), 0)
    const acceptance = { guest_payment_card_id: 'method-1881', guest_payment_cv_credit_amount }
    await requestOk(`${path}/accept`, acceptance)
    const later = pending_contracts[0].calculations.guest.split_payment?.parts[1] ?? 0
    const now = Math.max(more, 0)
    return { now, later, refunded: roundToCents(now - more) }
  }

const steps: Record<string, Step> = {
  dearer: changeByHost(5000),
  cheaper: changeByGuest(4),
  free: changeByHost(0),
  async cancelled({ id }) {
    const path = `v1/contracts/${id}/guest/cancel`
    const { refund_amount, credit_amount } = (await requestOk(`${path}/quote`, {})).payment_changes
    await requestOk(path, {})
    return { now: 0, later: 0, refunded: roundToCents(refund_amount + credit_amount) }
  },
}

const shares = { no: 0, some: 0.3, only: 1 }
const cases = ['at once', 'in two parts'].flatMap((kind) =>
  Object.keys(steps).flatMap((step) =>
    (['no', 'some', 'only'] as const).map((credits) => [kind, credits, step] as const),
  ),
)

test.each(cases)(
  'the quotes for a booking paid %s, with %s credits, match its payments when it becomes %s',
  async (kind, credits, step) => {
    // Each case ends with a full refund, so the balance must return to this number.
    server.state.credits.set(userId, 20_025)
    const { booking, date, quoted } = await book(kind === 'in two parts', shares[credits])
    expect(booking.state).toBe('ACTIVE')
    let before = await readSums(booking)
    expect(before).toEqual(quoted)
    // A guest who pays in two parts can use credits only for changes.
    const first = credits === 'no' ? [] : [changeByGuest(7)]
    // The Set drops a repeated function, so a booking whose step is `cancelled` is cancelled once,
    // not twice. With some credits and `dearer`, the order is 7 hours, the price of 5000, then the
    // cancellation.
    for (const change of new Set([...first, steps[step], steps.cancelled])) {
      const quoted = await change(booking, date, shares[credits])
      const sums = await readSums(booking)
      const { now, later, refunded } = sums
      // A cancellation so long before the start refunds everything.
      const total = booking.state === 'CANCELLED' ? 0 : priceOf(booking).total
      expect(roundToCents(now + later - refunded)).toBe(total)
      // Captured and refunded sums grow over the life of the booking, so only their increase is
      // compared. The scheduled sum is replaced by each change and compared as it is.
      expect({
        now: roundToCents(now - before.now),
        later,
        refunded: roundToCents(refunded - before.refunded),
      }).toEqual(quoted)
      before = sums
    }
    expect(creditsOf(server.state, userId)).toBe(20_025)
  },
)

test('a second part that a change has reduced to 0 is not charged', async () => {
  const { booking, date } = await book(true, 0, 'method-1881')
  await changeByHost(0)(booking, date, 0)
  // On its due day, a part of 0 must not leave the booking waiting for a balance.
  runScheduledJobs(server.state, booking.secondPaymentOn)
  expect([booking.state, await readSums(booking)]).toMatchObject(['ACTIVE', { later: 0 }])
})

test('a new billing address with a change does not affect what was paid before', async () => {
  const { booking, date, quoted } = await book(false, 0)
  const { id } = booking
  await requestOk(
    `v1/contracts/${id}/update/host`,
    { items: itemsFor(date, 5, 5000) },
    studio.ownerId,
  )
  await requestOk(`v1/fees/profiles/${userId}`, { type: 'BILLING', country: 'GB' })
  // The price of the pending offer under the old billing address. Saving the country doesn't
  // change it until the next request applies the address to the offer.
  const before = priceOf({ ...booking, ...booking.pending }).total
  await requestOk(`v1/contracts/${id}/offer/update_guest_billing`, {})

  const { contracts, pending_contracts } = await requestOk(`v1/bundles/bookings-inbox/${id}`)
  const { delta } = await requestOk(`v1/contracts/${id}/current_and_previous`)
  const total = pending_contracts[0].calculations.guest.payment
  expect(total).toBeGreaterThan(before)
  expect(contracts[0].calculations.guest.payment).toBe(quoted.now)
  expect(delta.guest.payment).toBe(roundToCents(total - quoted.now))
  await requestOk(`v1/contracts/${id}/update/host/accept`, { guest_payment_card_id: 'method-1881' })
  expect((await readSums(booking)).now).toBe(total)
  // Otherwise the next bookings of this guest would be priced for GB.
  server.state.feeProfiles.delete(userId)
})

test('each payment names its payment method', async () => {
  // 35 credits are too few for two more hours, so the change is paid with credits and a card,
  // which makes three payments in all.
  server.state.credits.set(userId, 35)
  const { booking, date } = await book(false, 0, 'method-klarna')
  await changeByGuest(7)(booking, date, 1)
  const payers = (await paymentsOf(booking)).map(
    ({ details, method_desc, method }) => details.last4 ?? method_desc ?? method,
  )
  expect(payers).toEqual(['Klarna', '1881', 'cv-credit'])
})

test.each([
  ['4242', 'ACTIVE', 'CAPTURED'],
  ['9995', 'SETTLE_BALANCE_REQUIRED', 'FAILED'],
  // The bank asks for a confirmation, which the absent guest can't give.
  ['3155', 'SETTLE_BALANCE_REQUIRED', 'FAILED'],
])('the second payment by card %s comes due on its day', async (card, state, payment) => {
  const { booking } = await book(true, 0)
  const due = booking.secondPaymentOn!
  const read = async () => (await paymentsOf(booking)).map((one) => one.obj_state)
  const contracts = `v1/contracts/${booking.id}`
  const choice = { guest_payment_card_id: `method-${card}` }
  await server.requestAs(
    userId,
    'PUT',
    `v2/payments/bookings/${booking.id}/payments/scheduled/card`,
    choice,
  )
  expect(await read()).toEqual(['CAPTURED', 'SCHEDULED'])
  runScheduledJobs(server.state, addDays(due, -1))
  expect(await read()).toEqual(['CAPTURED', 'SCHEDULED'])
  runScheduledJobs(server.state, due)
  expect([booking.state, ...(await read())]).toEqual([state, 'CAPTURED', payment])

  // The other rows settle the failed payment. It is captured in place, so the list still has two
  // entries.
  if (state === 'ACTIVE') return
  const { outstanding_balance } = await requestOk(contracts)
  expect(outstanding_balance).toBe((await paymentsOf(booking))[1].amount)
  const settle = `${contracts}/update/guest/settle_balance`
  await requestOk(settle, { guest_payment_card_id: 'card-guest-4' })
  expect([booking.state, ...(await read())]).toEqual(['ACTIVE', 'CAPTURED', 'CAPTURED'])
})

test('the second payment follows the first, and comes before the booking, wherever that moves', async () => {
  const { booking } = await book(true, 0)
  const readDays = async () => {
    const [first, second] = await paymentsOf(booking)
    return [first.date_created, second.dts_payment_scheduled].map(Date.parse)
  }
  // The host accepts only on the day on which the second payment was due.
  Object.assign(booking, { state: 'REQUESTED', askedAt: new Date(), secondPaymentOn: new Date() })
  await requestOk(`v1/contracts/${booking.id}/request/guest/accept`, {}, studio.ownerId)
  const [first, second] = await readDays()
  // If the host accepts on Monday at noon, the second payment must come after 11:00 on Tuesday.
  expect(second).toBeGreaterThan(first + 23 * HOUR)

  await changeByGuest(5)(booking, { y: 2039, m: 6, d: 1 }, 0)
  // The move puts the second payment exactly on the new start, while the first keeps its date.
  expect(await readDays()).toEqual([first, +booking.start])
  // A single run after the start must leave nothing scheduled and also bring the booking to
  // EXECUTED.
  runScheduledJobs(server.state, addDays(booking.start, 1))
  expect([booking.state, await readSums(booking)]).toMatchObject(['EXECUTED', { later: 0 }])
})
