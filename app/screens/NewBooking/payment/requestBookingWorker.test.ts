/*
 * Runs the checkout's watchers in a real store against a test server, and checks both what the
 * guest is shown and what the server has stored. A test opens a checkout with a loaded price,
 * changes how the server responds, pays, and waits for the state to settle. The tests share one
 * server, so they count bookings relative to the number before they paid. Tests that book use
 * different dates, which keeps the booking of one from being a duplicate in another.
 */
import 'app/services/places/registerZones'
import { waitFor } from '@testing-library/dom'
import { HTTPException } from 'hono/http-exception'
import { ToastSubject$ } from 'app/components/toasts/toast'
import { submitDateAndTimeForReviewSuccess } from 'app/records/bookingInProgress/bookingCalendarSlice'
import { updateAttendees } from 'app/records/bookingInProgress/bookingDetailsSlice'
import {
  applyCorvantiaCredits,
  createBooking,
  resetCheckout,
  setPaymentMethod,
  setSplitPaymentVariant,
} from 'app/records/bookingInProgress/checkoutSlice'
import { getHostMessageKey } from 'app/records/bookingInProgress/messageForms'
import {
  selectBookingUseMessage,
  selectHasStartPassed,
  selectNewBooking,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { SplitPaymentVariant } from 'app/records/bookingInProgress/payment/splitPaymentVariant'
import {
  selectHasCurrentPrice,
  selectSpaceRentalBooking,
} from 'app/records/bookingInProgress/quoteSelectors'
import { getBookingPricingNew } from 'app/records/bookingInProgress/reviewPricingSlice'
import { getListingDataRequest } from 'app/records/listings/listingRequests'
import { selectListing } from 'app/records/listings/listingSelectors'
import { getListingSuccess } from 'app/records/listings/listingsSlice'
import type { BookingInformation } from 'app/records/prices/bookingInformation'
import { TransactProblemSubject$ } from 'app/screens/Account/TransactProblemSubject'
import { setSession } from 'app/screens/Auth/authSlice'
import { CheckoutNavigationSubject$ } from 'app/screens/NewBooking/checkout/CheckoutNavigationSubject'
import { createBookingWatchers } from 'app/screens/NewBooking/checkoutState'
import { formEdited } from 'app/services/forms/formsSlice'
import { startTestServer } from 'app/services/startTestServer'
import { recordOpened } from 'app/services/state/keptById'
import { postContextToState } from 'app/session/userSlice'
import { startTestStore } from 'app/store/startTestStore'
import { priceOf } from 'server/bookingPrice'
import { forAllTests } from 'server/forAllTests'
import { listings } from 'server/seed/listings'
import { setToday } from 'server/setToday'

setToday()

const server = forAllTests(startTestServer)

async function createStore(userId: string) {
  const store = startTestStore(createBookingWatchers)
  store.dispatch(setSession(await server.signIn(userId)))
  store.dispatch(postContextToState({ credentials: { ssoId: userId } }))
  return store
}

/**
 * For checks that something doesn't happen: waitFor would pass at once, before a late request
 * could be sent.
 */
const wait = () => new Promise((resolve) => setTimeout(resolve, 250))

/** Creates a store in which a guest is about to pay, with a loaded price. */
async function openCheckout(date = '2030-03-09') {
  // The order matters: the listing, the date and the number of guests must be in the store before
  // the price is requested, because the price depends on them.
  const store = await createStore('guest-2')
  const { dispatch, getState } = store
  const { id: listingId } = listings.find(({ isFullService }) => !isFullService)!
  dispatch(recordOpened({ _id: listingId }))
  dispatch(getListingSuccess(await getListingDataRequest({ listingId })))
  dispatch(recordOpened({ listingId }))
  const days = [{ date, startTime: '10:00 am', endTime: '4:00 pm' }]
  dispatch(submitDateAndTimeForReviewSuccess({ listingId, days }))
  dispatch(updateAttendees({ listingId, guests: 4 }))
  dispatch(getBookingPricingNew({ listingId }))
  // These helpers are functions, so that each call reads the current state and not the state at
  // the time the checkout was opened.
  const booking = () => selectNewBooking(getState(), listingId)
  const quote = () => booking().reviewPricing.bookingInformation
  // Paying compares the price with the one the guest has seen, so a quote has to be there before
  // the store is handed to a test.
  await waitFor(() => expect(quote()?.master).toBeDefined())
  const pay = () =>
    dispatch(createBooking({ listingId, fc_token: '', paymentMethodId: 'method-4242' }))
  const total = () => quote()?.guest_payment_method_details?.total
  const checkout = () => booking().checkout
  return { ...store, listingId, pay, total, checkout }
}

test('a changed price or term is shown before anything is sent, and paying again agrees to it', async () => {
  const { checkout, getState, listingId, pay, total } = await openCheckout('2030-03-17')
  // These are the server's own collections. A change to them takes effect in its next response,
  // while the number taken from them below stays as it was.
  const { bookings, listingChanges, spaceChanges } = server.state
  const [before, price] = [bookings.length, total()]
  const problems: unknown[] = []
  const stop = TransactProblemSubject$.subscribe((problem) => problems.push(problem))
  // Pays once and expects exactly one problem. The splice empties the list, so the next call sees
  // only its own problem.
  async function expectError(title: string, message: RegExp) {
    pay()
    await waitFor(() => expect(checkout().isLoading).toBe(false))
    expect(problems.splice(0)).toMatchObject([
      { listingId, title, message: expect.stringMatching(message) },
    ])
    // The new terms must have arrived before the next payment, since that payment agrees to what
    // is shown by then.
    await waitFor(() => expect(selectHasCurrentPrice(getState(), listingId)).toBe(true))
  }
  // The server keeps a reference to this object. Assigning other prices to it later changes the
  // listing without another call of set.
  const changes = { prices: [{ value: 999.99 }] }
  listingChanges.set(listingId, changes)
  await expectError('', /amount has changed/)
  expect(total()).not.toBe(price)

  // After a failed payment, the price is refetched behind the error dialog.
  const releaseResponses = server.control.holdRequests('/v2/payments')
  // The payment will fail, but its response is held back. That leaves time to change the price
  // between the sending of the payment and its failure.
  server.control.failNext('/v2/payments', 400)
  pay()
  await waitFor(() => expect(server.control.received('/v2/payments')).toHaveLength(1))
  changes.prices = [{ value: 1234.56 }]
  // Read before the responses are released: this is the total that the guest agreed to, based on
  // 999.99 and not yet on 1234.56.
  const agreed = total()
  releaseResponses()
  await waitFor(() => expect(total()).toBeGreaterThan(agreed!))
  // The problem of the failed payment itself. It is removed here so that the next check doesn't
  // count it.
  expect(problems.splice(0)).toHaveLength(1)
  // The refetch behind the dialog doesn't count as agreement: the guest must be told about the
  // higher price before paying it.
  await expectError('', /amount has changed/)

  const { isInstantBook, policy } = listings.find(({ id }) => id === listingId)!
  // Picks a policy that surely differs from the listing's own: a flexible one becomes std_90_d,
  // and any other becomes flexible.
  const id = policy === 'flexible' ? 'std_90_d' : 'flexible'
  spaceChanges.set(`space-${listingId}`, { cancellation_policy: { id } })
  await expectError('Cancellation policy', /booking has changed/)
  expect(selectSpaceRentalBooking(getState(), listingId)?.cancellation_policy?.id).toBe(id)

  const rules = 'Whisper.'
  const is_instant_book_enabled = !isInstantBook
  // The changed price is kept, so that the rules and instant booking are the only new differences
  // and the title names just these two.
  listingChanges.set(listingId, { ...changes, rules, is_instant_book_enabled })
  await expectError('Host Rules, Instant book', /booking has changed/)
  expect(selectListing(getState(), listingId).rules).toBe(rules)

  // Still the one payment that failed. The attempts that ended with a changed price or term
  // stopped before a payment was started.
  expect(server.control.received('/v2/payments')).toHaveLength(1)
  expect(bookings).toHaveLength(before)
  // Nothing has changed since the last message, so this attempt agrees to all the new terms and
  // goes through.
  pay()
  await waitFor(() => expect(checkout().isLoading).toBe(false))
  expect(bookings).toHaveLength(before + 1)
  expect(problems).toEqual([])
  stop()
  // The server outlives this test, and the changes would alter the listing for the next ones.
  listingChanges.clear()
  spaceChanges.clear()
})

test.each([
  [SplitPaymentVariant.PayPart, 0, '2030-04-07'],
  [SplitPaymentVariant.PayFull, 25, '2030-04-08'],
])(
  'after a look at paying in parts, %s uses %d of the applied credits',
  async (variant, credits, date) => {
    // A server may split what is left after the credits.
    server.control.rewrite('/v1/contracts/request/guest/quote', (body) => {
      // Splits the remaining amount in two halves, so that the checkout has parts to offer. With
      // 80 left, the parts are 40 and 40.
      const quote = body as BookingInformation
      const left = quote.guest_payment_method_details!.subtotal_remaining!
      quote.master!.calculations!.guest!.split_payment = { parts: [left / 2, left / 2] }
      return quote
    })
    const { checkout, dispatch, getState, listingId, pay } = await openCheckout(date)
    dispatch(applyCorvantiaCredits({ listingId, isApplied: true }))
    await waitFor(() => expect(checkout().loadingCVCredits).toBe(false))
    // Paying in parts is always looked at first. The second row then returns to the full payment,
    // which must bring back the 25 credits that paying in parts had set aside.
    for (const chosen of [SplitPaymentVariant.PayPart, variant]) {
      dispatch(setSplitPaymentVariant({ listingId, variant: chosen }))
      // The price depends on the variant, so it is fetched again and awaited before the next
      // choice or the payment.
      dispatch(getBookingPricingNew({ listingId }))
      await waitFor(() => expect(selectHasCurrentPrice(getState(), listingId)).toBe(true))
    }
    pay()
    await waitFor(() => expect(checkout().isLoading).toBe(false))
    // The check of the price, and the request itself.
    const sent = { body: { guest_payment_cv_credit_amount: credits } }
    // Without a $ at its end, this path matches the quote requests too. The last two are the final
    // quote and the booking, and they must agree on the credits: a difference would mean that the
    // guest pays another price than the one checked.
    const requests = server.control.received('/v1/contracts/request/guest')
    expect(requests.slice(-2)).toMatchObject([sent, sent])
  },
)

test('a day that has begun in the time zone of the space is neither paid for nor priced', async () => {
  const { checkout, dispatch, getState, listingId, pay } = await openCheckout()
  // The location decides the time zone in which the start at 10:00 am is read.
  const chicago = { latitude: 41.9, longitude: -87.6 }
  dispatch(getListingSuccess({ ...selectListing(getState(), listingId), ...chicago }))
  const clock = jest.spyOn(Date, 'now')
  const hasPassed = (time: string) => {
    // Chicago is still at UTC-6 on this date, as daylight saving time starts there a day later, on
    // 10 March 2030.
    clock.mockReturnValue(Date.parse(`2030-03-09T${time}-06:00`))
    return selectHasStartPassed(getState(), listingId)
  }
  // One minute before and one minute after the start. The clock then stays at 10:01, so the
  // payment below happens after the start.
  expect(['09:59', '10:01'].map(hasPassed)).toEqual([false, true])
  // Forgets the requests that opened the checkout, so that the empty list below speaks only of
  // what came after the payment.
  server.control.requests.length = 0
  pay()
  await waitFor(() => expect(checkout().errorMessage).toMatch(/start time is in the past/))
  // The message alone doesn't prove that nothing was sent, so a late request gets time to show up.
  await wait()
  expect(server.control.requests).toEqual([])
  clock.mockRestore()
})

test('a stale response doesn’t affect the next checkout, and paying there again charges once', async () => {
  const { dispatch, getState, checkout, listingId, pay, total } = await openCheckout()
  const before = server.state.bookings.length
  const message = 'We turn ten.'
  dispatch(formEdited({ key: getHostMessageKey(listingId), values: { message } }))
  // Keeps the first payment unanswered while the guest resets the checkout and pays again.
  const releaseResponses = server.control.holdRequests('/v2/payments')
  pay()
  await waitFor(() => expect(server.control.received('/v2/payments')).toHaveLength(1))
  // From here on, the first attempt belongs to a checkout that is over. Its response must neither
  // change the new one nor lead to a second booking.
  dispatch(resetCheckout({ listingId }))
  dispatch(setPaymentMethod({ listingId, paymentMethod: 'wallet' }))
  pay()
  releaseResponses()
  const errorMessage = 'Your booking has been submitted!'
  // The confirmation of a booking is shown through errorMessage as well. The wallet must still be
  // selected, which it wouldn't be if the old attempt had overwritten the state.
  await waitFor(() => expect(checkout()).toMatchObject({ paymentMethod: 'wallet', errorMessage }))
  expect(server.state.bookings).toHaveLength(before + 1)
  // The total on the screen must match the price of the booking that the server has stored.
  const paid = priceOf(server.state.bookings.at(-1)!).total
  expect(total()).toBe(paid)
  // The message to the host was written before the reset and has to survive both the reset and the
  // booking.
  expect(selectBookingUseMessage(getState(), listingId)).toBe(message)
})

/**
 * The $ ends the pattern here, so that requests for a quote, whose path goes on after this, are
 * left alone.
 */
const request = '/v1/contracts/request/guest$'
/**
 * Matches a path with the id of a payment, which only exists once the payment has been started.
 */
const confirmation = '/v2/payments/users/guest-2/intent/intent-'
/**
 * Thrown while the response is rewritten, when the server has already done its work. The booking
 * or payment exists, but the app sees a 504.
 */
const fail = () => {
  throw new HTTPException(504)
}

// The type arguments give each row the same kind of respond, though one of them throws and another
// returns a text.
test.each<[string, string, string, (body: unknown) => unknown]>([
  ['a lost response to the request', '2030-03-14', request, fail],
  ['an empty response to the request', '2030-03-15', request, () => ''],
  ['a lost response to the confirmation', '2030-03-10', confirmation, fail],
])('after %s, the guest has booked and paid once', async (_name, day, path, respond) => {
  const { checkout, pay } = await openCheckout(day)
  const before = server.state.bookings.length
  const problems: unknown[] = []
  const stop = TransactProblemSubject$.subscribe((problem) => problems.push(problem))
  let isLost = false
  server.control.rewrite(path, (body) => {
    // Only the first response is lost. Later ones pass unchanged, so the app can recover.
    if (isLost) return body
    isLost = true
    return respond(body)
  })
  pay()
  await waitFor(() => expect(server.control.received('/v1/bundles')).toHaveLength(1))
  await waitFor(() => expect(checkout().isLoading).toBe(false))
  const made = server.state.bookings.slice(before)
  // Comparing the whole list also proves that there is just one booking. Its state depends on
  // whether the listing can be booked instantly, so both are accepted.
  expect(made.map(({ state }) => state)).toEqual([expect.stringMatching(/REQUESTED|ACTIVE/)])
  expect([isLost, problems]).toEqual([true, []])
  stop()
})

test('an unpaid request whose response was lost doesn’t prevent the next payment', async () => {
  const { checkout, pay } = await openCheckout('2030-03-16')
  const before = server.state.bookings.length
  let isLost = false
  server.control.rewrite(request, (response) => {
    if (isLost) return response
    // The app can't learn whether its first request was stored, so it has to give up and leave an
    // unpaid booking behind.
    isLost = true
    // The check whether it was stored fails, too.
    server.control.failNext('/v1/contracts/guest', 400)
    return fail()
  })
  pay()
  await waitFor(() => expect(checkout().errorMessage).toMatch(/could not be submitted/))
  pay()
  const made = () => server.state.bookings.slice(before).map(({ state }) => state)
  // The bookings are in the order of their creation: the unpaid one must be withdrawn, and only
  // the second attempt stays in force.
  await waitFor(() =>
    expect(made()).toEqual(['WITHDRAWN', expect.stringMatching(/REQUESTED|ACTIVE/)]),
  )
  // Lets the second attempt finish, so that its work doesn't run on into the next test.
  await waitFor(() => expect(checkout().isLoading).toBe(false))
})

test('a guest who pays on two devices sees that the second booking is a duplicate', async () => {
  const { pay } = await openCheckout('2030-03-18')
  const { bookings } = server.state
  // Messages and navigation go into one list, so that their order is checked too: first the
  // message about the duplicate, then the inbox.
  const events: unknown[] = []
  const stops = [
    TransactProblemSubject$.subscribe(({ title }) => events.push(title)),
    CheckoutNavigationSubject$.subscribe(({ route }) => events.push(route)),
  ]
  server.control.rewrite(request, (response) => {
    // Inserts the other device's booking before the guest's own, as if it had been made a moment
    // earlier. The own booking stays last.
    const own = bookings.pop()!
    bookings.push({ ...own, id: 'booking-of-the-other', state: 'ACTIVE' }, own)
    return response
  })
  pay()
  const isDuplicate = () => expect(events).toEqual([expect.stringMatching(/already/), 'INBOX'])
  await waitFor(isDuplicate)

  // The other device has paid while the bank was deciding.
  events.length = 0
  // Ends the rewriting from the first half, which would otherwise insert a booking here as well.
  server.control.reset()
  const next = await openCheckout('2030-03-19')
  server.control.rewrite(confirmation, (response) => {
    // The guest's own booking is the last in the list. It is withdrawn during the confirmation, so
    // the app finds out only after the bank has answered.
    bookings.at(-1)!.state = 'WITHDRAWN'
    return response
  })
  next.pay()
  await waitFor(isDuplicate)
  stops.forEach((stop) => stop())
})

function rejectForReview() {
  const errors = [['missing', ['Pending Reviews to Complete']]]
  server.control.rewrite('/v1/contracts/request/guest$', () => {
    // The reason sits in the body of the response, in pairs of a field and its messages. The
    // exception carries this response, because a plain 400 would not tell the app about the
    // review.
    const res = new Response(JSON.stringify({ body: { errors } }), { status: 400 })
    throw new HTTPException(400, { res })
  })
}

test('a pending review that prevents a booking is shown by the checkout of that listing', async () => {
  const { listingId, pay } = await openCheckout('2030-03-13')
  const problems: unknown[] = []
  const stop = TransactProblemSubject$.subscribe((problem) => problems.push(problem))
  rejectForReview()
  const missing = ['Pending Reviews']
  server.control.rewrite('/v1/profiles/guest-2/status/transact', () => ({ missing }))
  pay()
  // The problem names the listing, so that only the checkout of that listing shows it. It has no
  // title or message of its own here.
  await waitFor(() => expect(problems).toEqual([{ listingId, showTransactProblem: true }]))
  stop()
})

test('a guest who has left the checkout sees a toast about the pending review', async () => {
  const { dispatch, listingId, pay } = await openCheckout('2030-03-12')
  const toasts: unknown[] = []
  const stop = ToastSubject$.subscribe((toast) => toasts.push(toast?.content))
  rejectForReview()
  pay()
  // Follows the payment at once, so the rejection arrives when the checkout has been left. A toast
  // is then the way to reach the guest.
  dispatch(resetCheckout({ listingId }))
  await waitFor(() => expect(toasts).toEqual([expect.stringMatching(/your pending reviews/)]))
  stop()
})

// Each of these responses lacks a usable id: there is no body, no field, no object, or the id is
// null.
test.each([null, {}, '<html>', { id: null, payment_method: 'card' }])(
  'nothing is booked if the payment starts with the response %j',
  async (response) => {
    const { checkout, pay } = await openCheckout('2030-03-11')
    const before = server.state.bookings.length
    // A payment is started before anything is booked, so an unusable response at this point must
    // stop the whole attempt.
    server.control.rewrite('/v2/payments/users/guest-2/intent/', () => response)
    pay()
    await waitFor(() => expect(checkout().errorMessage).toMatch(/unable to process/))
    // A withdrawn booking would still be in this list, so the equal length shows that none was
    // made even for a moment.
    expect(server.state.bookings).toHaveLength(before)
  },
)
