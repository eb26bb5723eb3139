import { waitFor } from '@testing-library/dom'
import { HTTPException } from 'hono/http-exception'
import { ToastSubject$ } from 'app/components/toasts/toast'
import { submitDateAndTimeForReviewSuccess } from 'app/records/bookingInProgress/bookingCalendarSlice'
import { updateAttendees } from 'app/records/bookingInProgress/bookingDetailsSlice'
import {
  createBooking,
  resetCheckout,
  setWayToPay,
} from 'app/records/bookingInProgress/checkoutSlice'
import { getHostMessageKey } from 'app/records/bookingInProgress/messageForms'
import {
  selectBookingUseMessage,
  selectHasStartPassed,
  selectNewBooking,
} from 'app/records/bookingInProgress/newBookingSelectors'
import {
  selectHasCurrentPrice,
  selectSpaceRentalBooking,
} from 'app/records/bookingInProgress/quoteSelectors'
import { getBookingPricingNew } from 'app/records/bookingInProgress/reviewPricingSlice'
import { getListingDataRequest } from 'app/records/listings/listingRequests'
import { selectListing } from 'app/records/listings/listingSelectors'
import { getListingSuccess } from 'app/records/listings/listingsSlice'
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

const server = forAllTests(startTestServer)

async function createStore(userId: string) {
  const store = startTestStore(createBookingWatchers)
  store.dispatch(setSession(await server.signIn(userId)))
  store.dispatch(postContextToState({ credentials: { ssoId: userId } }))
  return store
}

const quiet = () => new Promise((resolve) => setTimeout(resolve, 250))

/** A guest before the payment, with a price on the screen. */
async function openCheckout(date = '2030-03-09') {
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
  const booking = () => selectNewBooking(getState(), listingId)
  const quote = () => booking().reviewPricing.bookingInformation
  await waitFor(() => expect(quote()?.master).toBeDefined())
  const pay = () =>
    dispatch(createBooking({ listingId, fc_token: '', paymentMethodId: 'method-4242' }))
  const total = () => quote()?.guest_payment_method_details?.total
  const checkout = () => booking().checkout
  return { ...store, listingId, pay, total, checkout }
}

test('what has changed is told and shown before anything is sent, and then agreed to', async () => {
  const { checkout, getState, listingId, pay, total } = await openCheckout('2030-03-17')
  const { bookings, listingChanges, spaceChanges } = server.state
  const [before, price] = [bookings.length, total()]
  const problems: unknown[] = []
  const stop = TransactProblemSubject$.subscribe((problem) => problems.push(problem))
  async function expectRefusal(title: string, message: RegExp) {
    pay()
    await waitFor(() => expect(checkout().isLoading).toBe(false))
    expect(problems.splice(0)).toMatchObject([
      { listingId, title, message: expect.stringMatching(message) },
    ])
    await waitFor(() => expect(selectHasCurrentPrice(getState(), listingId)).toBe(true))
  }
  const changes = { prices: [{ value: 999.99 }] }
  listingChanges.set(listingId, changes)
  await expectRefusal('', /amount has changed/)
  expect(total()).not.toBe(price)

  // The price is read anew behind the dialog that tells of a refused card.
  const answer = server.control.holdResponses('/v2/payments')
  server.control.failNext('/v2/payments', 400)
  pay()
  await waitFor(() => expect(server.control.received('/v2/payments')).toHaveLength(1))
  changes.prices = [{ value: 1234.56 }]
  const agreed = total()
  answer()
  await waitFor(() => expect(total()).toBeGreaterThan(agreed!))
  expect(problems.splice(0)).toHaveLength(1)
  await expectRefusal('', /amount has changed/)

  const { isInstantBook, policy } = listings.find(({ id }) => id === listingId)!
  const id = policy === 'flexible' ? 'std_90_d' : 'flexible'
  spaceChanges.set(`space-${listingId}`, { cancellation_policy: { id } })
  await expectRefusal('Cancellation policy', /booking has changed/)
  expect(selectSpaceRentalBooking(getState(), listingId)?.cancellation_policy?.id).toBe(id)

  const rules = 'Whisper.'
  const is_instant_book_enabled = !isInstantBook
  listingChanges.set(listingId, { ...changes, rules, is_instant_book_enabled })
  await expectRefusal('Host Rules, Instant book', /booking has changed/)
  expect(selectListing(getState(), listingId).rules).toBe(rules)

  expect(server.control.received('/v2/payments')).toHaveLength(1)
  expect(bookings).toHaveLength(before)
  pay()
  await waitFor(() => expect(checkout().isLoading).toBe(false))
  expect(bookings).toHaveLength(before + 1)
  expect(problems).toEqual([])
  stop()
  listingChanges.clear()
  spaceChanges.clear()
})

test('a day that has begun on the clocks of the space is neither paid nor priced', async () => {
  const { checkout, dispatch, getState, listingId, pay } = await openCheckout()
  const chicago = { latitude: 41.9, longitude: -87.6 }
  dispatch(getListingSuccess({ ...selectListing(getState(), listingId), ...chicago }))
  const clock = jest.spyOn(Date, 'now')
  const hasPassed = (time: string) => {
    clock.mockReturnValue(Date.parse(`2030-03-09T${time}-06:00`))
    return selectHasStartPassed(getState(), listingId)
  }
  expect(['09:59', '10:01'].map(hasPassed)).toEqual([false, true])
  server.control.requests.length = 0
  pay()
  await waitFor(() => expect(checkout().errorMessage).toMatch(/start time is in the past/))
  await quiet()
  expect(server.control.requests).toEqual([])
  clock.mockRestore()
})

test('a late answer leaves the next checkout alone, and whoever pays there again pays once', async () => {
  const { dispatch, getState, checkout, listingId, pay, total } = await openCheckout()
  const before = server.state.bookings.length
  const message = 'We turn ten.'
  dispatch(formEdited({ key: getHostMessageKey(listingId), values: { message } }))
  const answer = server.control.holdResponses('/v2/payments')
  pay()
  await waitFor(() => expect(server.control.received('/v2/payments')).toHaveLength(1))
  dispatch(resetCheckout({ listingId }))
  dispatch(setWayToPay({ listingId, wayToPay: 'wallet' }))
  pay()
  answer()
  const errorMessage = 'Your booking has been submitted!'
  await waitFor(() => expect(checkout()).toMatchObject({ wayToPay: 'wallet', errorMessage }))
  expect(server.state.bookings).toHaveLength(before + 1)
  const paid = priceOf(server.state.bookings.at(-1)!).total
  expect(total()).toBe(paid)
  expect(selectBookingUseMessage(getState(), listingId)).toBe(message)
})

const request = '/v1/contracts/request/guest$'
const confirmation = '/v2/payments/users/guest-2/intent/intent-'
const fail = () => {
  throw new HTTPException(504)
}

test.each<[string, string, string, (body: unknown) => unknown]>([
  ['a request is lost', '2030-03-14', request, fail],
  ['a request says nothing', '2030-03-15', request, () => ''],
  ['a payment is lost', '2030-03-10', confirmation, fail],
])('where the answer to %s, a guest books and pays once', async (_name, day, path, answer) => {
  const { checkout, pay } = await openCheckout(day)
  const before = server.state.bookings.length
  const problems: unknown[] = []
  const stop = TransactProblemSubject$.subscribe((problem) => problems.push(problem))
  let isLost = false
  server.control.rewrite(path, (body) => {
    if (isLost) return body
    isLost = true
    return answer(body)
  })
  pay()
  await waitFor(() => expect(server.control.received('/v1/bundles')).toHaveLength(1))
  await waitFor(() => expect(checkout().isLoading).toBe(false))
  const made = server.state.bookings.slice(before)
  expect(made.map(({ state }) => state)).toEqual([expect.stringMatching(/REQUESTED|ACTIVE/)])
  expect([isLost, problems]).toEqual([true, []])
  stop()
})

test('a request whose payment never came keeps nobody from paying, who remembers it or not', async () => {
  const { checkout, pay } = await openCheckout('2030-03-16')
  const before = server.state.bookings.length
  let isLost = false
  server.control.rewrite(request, (answer) => {
    if (isLost) return answer
    isLost = true
    // Nobody can look for it.
    server.control.failNext('/v1/contracts/guest', 400)
    return fail()
  })
  pay()
  await waitFor(() => expect(checkout().errorMessage).toMatch(/could not be submitted/))
  pay()
  const made = () => server.state.bookings.slice(before).map(({ state }) => state)
  await waitFor(() =>
    expect(made()).toEqual(['NO_AUTH', expect.stringMatching(/REQUESTED|ACTIVE/)]),
  )
})

test('whoever has paid on two devices at once is told that the second is a request', async () => {
  const { pay } = await openCheckout('2030-03-18')
  const { bookings } = server.state
  const told: unknown[] = []
  const stops = [
    TransactProblemSubject$.subscribe(({ title }) => told.push(title)),
    CheckoutNavigationSubject$.subscribe(({ route }) => told.push(route)),
  ]
  server.control.rewrite(request, (answer) => {
    const own = bookings.pop()!
    bookings.push({ ...own, id: 'booking-of-the-other', state: 'ACTIVE' }, own)
    return answer
  })
  pay()
  await waitFor(() => expect(told).toEqual([expect.stringMatching(/already/), 'INBOX']))
  stops.forEach((stop) => stop())
})

function refuseForReview() {
  const errors = [['missing', ['Pending Reviews to Complete']]]
  server.control.rewrite('/v1/contracts/request/guest$', () => {
    const res = new Response(JSON.stringify({ body: { errors } }), { status: 400 })
    throw new HTTPException(400, { res })
  })
}

test('a review that keeps a guest from booking is told by the checkout of what they book', async () => {
  const { listingId, pay } = await openCheckout('2030-03-13')
  const problems: unknown[] = []
  const stop = TransactProblemSubject$.subscribe((problem) => problems.push(problem))
  refuseForReview()
  const missing = ['Pending Reviews']
  server.control.rewrite('/v1/profiles/guest-2/status/transact', () => ({ missing }))
  pay()
  await waitFor(() => expect(problems).toEqual([{ listingId, showTransactProblem: true }]))
  stop()
})

test('a guest who has left the checkout hears, too, that a review keeps them from booking', async () => {
  const { dispatch, listingId, pay } = await openCheckout('2030-03-12')
  const told: unknown[] = []
  const stop = ToastSubject$.subscribe((toast) => told.push(toast?.content))
  refuseForReview()
  pay()
  dispatch(resetCheckout({ listingId }))
  await waitFor(() => expect(told).toEqual([expect.stringMatching(/your pending reviews/)]))
  stop()
})

test.each([null, {}, '<html>', { id: null, payment_method: 'card' }])(
  'nothing is booked where the payment has begun with %j',
  async (answer) => {
    const { checkout, pay } = await openCheckout('2030-03-11')
    const before = server.state.bookings.length
    server.control.rewrite('/v2/payments/users/guest-2/intent/', () => answer)
    pay()
    await waitFor(() => expect(checkout().errorMessage).toMatch(/unable to process/))
    expect(server.state.bookings).toHaveLength(before)
  },
)
