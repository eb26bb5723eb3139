/*
 * Runs the quote and billing sagas on a real store against a test server, and checks both the
 * requests sent and the state that results. `createStore` signs a user in and prepares a booking
 * of one listing; the tests then dispatch actions as the screens would. Responses are failed or
 * held through `server.control` to reach the races between quotes. Because quotes load
 * asynchronously, the tests wait for a request or a state before they go on.
 */
import { waitFor } from '@testing-library/dom'
import {
  processBilling,
  updateBillingUserUpdated,
  updateSelectedBillingCountry,
} from 'app/records/bookingInProgress/billingSlice'
import { submitDateAndTimeForReviewSuccess } from 'app/records/bookingInProgress/bookingCalendarSlice'
import {
  applyCorvantiaCredits,
  closeCheckout,
  setSplitPaymentVariant,
} from 'app/records/bookingInProgress/checkoutSlice'
import { clearCreateBookingFields } from 'app/records/bookingInProgress/clearCreateBookingFields'
import {
  selectNewBooking,
  selectSelectedBillingCountry,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { SplitPaymentVariant } from 'app/records/bookingInProgress/payment/splitPaymentVariant'
import {
  selectBookingInformation,
  selectBookingTotalPrice,
  selectCheckoutCreditsState,
  selectIsQuoteChanging,
} from 'app/records/bookingInProgress/quoteSelectors'
import { getBookingPricingNew } from 'app/records/bookingInProgress/reviewPricingSlice'
import { convertReviewDatesToSchedule, getSchedule } from 'app/records/bookings/bookingSchedule'
import { getCreditsSuccess } from 'app/records/cards/cardsSlice'
import { selectHasBillingFailed, selectIsPosting } from 'app/records/fees/feesSelectors'
import { fetchBillingRequest, updateBillingRequest } from 'app/records/fees/feesSlice'
import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import { getListingSuccess } from 'app/records/listings/listingsSlice'
import { setSession } from 'app/screens/Auth/authSlice'
import { billingSaga, createBookingWatchers } from 'app/screens/NewBooking/checkoutState'
import {
  getSpaceCountryStatusRequest,
  getSpaceCountryStatusSuccess,
} from 'app/screens/NewBooking/spaceCountrySlice'
import { getFormattedCountry } from 'app/services/addresses/countries'
import { formEdited } from 'app/services/forms/formsSlice'
import { addOnsConverter } from 'app/services/listings/addOnsConverter'
import { startTestServer } from 'app/services/startTestServer'
import { recordClosed, recordOpened } from 'app/services/state/keptById'
import { postContextToState } from 'app/session/userSlice'
import { startTestStore } from 'app/store/startTestStore'
import { roundToCents } from 'server/bookingPrice'
import { forAllTests } from 'server/forAllTests'
import { listings } from 'server/seed/listings'
import { setToday } from 'server/setToday'

setToday()

const server = forAllTests(startTestServer)

/**
 * Without a cleaning fee or full service, the expected price follows from the hourly rate alone.
 */
const listing = listings.find(({ cleaning, isFullService }) => !cleaning && !isFullService)!
const listingId = listing.id
/**
 * A function, so that a call inside `waitFor` sees the requests received so far.
 */
const quotes = () => server.control.received('/v1/contracts/request/guest/quote')

/**
 * The session and the context must belong to the same user, since a quote takes its guest id from
 * them. The records of the listing and of the booking are opened before they are filled.
 */
async function createStore(userId: string) {
  const store = startTestStore([...createBookingWatchers, ...billingSaga])
  store.dispatch(setSession(await server.signIn(userId)))
  store.dispatch(postContextToState({ credentials: { ssoId: userId } }))
  store.dispatch(recordOpened({ _id: listing.id }))
  store.dispatch(getListingSuccess({ ...DEFAULT_LISTING, _id: listing.id }))
  store.dispatch(recordOpened({ listingId }))
  // The end time is midnight of the following day, so this booking lasts two hours.
  const days = [{ date: '2030-03-09', startTime: '10:00 pm', endTime: '12:00 am' }]
  store.dispatch(submitDateAndTimeForReviewSuccess({ listingId, days }))
  const waitForQuote = () =>
    waitFor(() => {
      // Guards against passing before the first request is sent, when nothing is loading either.
      // Once a quote has been received this holds at once, and the wait depends on `isLoading`.
      expect(quotes()).not.toHaveLength(0)
      expect(selectNewBooking(store.getState(), listingId).reviewPricing.isLoading).toBe(false)
    })
  return {
    ...store,
    waitForQuote,
    total: () => selectBookingTotalPrice(store.getState(), listingId),
  }
}

test('a booking past midnight gets a quote, and a new one when the guest applies credits', async () => {
  const { dispatch, waitForQuote, total } = await createStore('guest-1')
  dispatch(getBookingPricingNew({ listingId, disableSalesTax: true }))
  await waitForQuote()
  // Two hours, times 1.15: at an hourly rate of 100 this would be 230, and 205 once the 25 credits
  // are deducted.
  const price = listing.hourly * 2 * 1.15
  expect(total()).toBeCloseTo(price, 2)

  // Empties the list of received quotes. The first quote asked for no credits and would fail the
  // check of the bodies below.
  server.control.reset()
  dispatch(getCreditsSuccess({ data: { balance: 25 } }))
  dispatch(applyCorvantiaCredits({ listingId, isApplied: true }))
  await waitForQuote()
  // A new quote keeps the credits, and replaces the pending one.
  dispatch(getBookingPricingNew({ listingId, disableSalesTax: true }))
  await waitFor(() => expect(total()).toBeCloseTo(price - 25, 2))
  const bodies = quotes().map(({ body }) => body)
  // Builds one expectation per body, so the check holds for however many quotes were sent, and
  // fails if one of them left the credits out.
  expect(bodies).toMatchObject(bodies.map(() => ({ guest_payment_cv_credit_amount: 25 })))
})

test('a price stays shown while it is refetched, but not while that of other choices loads', async () => {
  const { dispatch, getState, waitForQuote } = await createStore('guest-1')
  const isChanging = () => selectIsQuoteChanging(getState(), listingId)
  const days = [{ date: '2030-03-10', startTime: '10:00 am', endTime: '3:00 pm' }]
  const request = (options = {}) =>
    void dispatch(getBookingPricingNew({ listingId, disableSalesTax: true, ...options }))
  request()
  // There is no price yet to keep on screen.
  expect(isChanging()).toBe(true)
  await waitForQuote()
  // `getBookingPricingWorker` compares choices as JSON, without the `isRefetch` flag, so the first
  // two requests match the quote shown. The rows build on each other: a request is compared with
  // the quote of the row before it, so their order matters.
  for (const [change, expected] of [
    [() => request(), false],
    [() => request({ isRefetch: true }), false],
    [() => request({ numOfGuests: 7 }), true],
    [() => request({ disableSalesTax: false }), true],
    [() => request({ schedule: convertReviewDatesToSchedule(days) }), true],
  ] as const) {
    change()
    // Has to be checked before the wait, while the new quote is still loading.
    expect(isChanging()).toBe(expected)
    await waitForQuote()
    expect(isChanging()).toBe(false)
  }
})

test('a quote can override the days, attendees and add-ons', async () => {
  const { dispatch, waitForQuote, total } = await createStore('guest-1')
  const days = [{ date: '2030-03-10', startTime: '10:00 am', endTime: '3:00 pm' }]
  const schedule = convertReviewDatesToSchedule(days)
  const addOns = addOnsConverter([{ _id: 'own', unit_cost: 1 }]).map((own) => ({
    ...own,
    count: 2,
  }))
  // The number of guests is given as text here, and `readQuoteRequest` turns it into the number 7
  // expected in the body.
  dispatch(getBookingPricingNew({ listingId, schedule, numOfGuests: '7', addOns }))
  await waitForQuote()
  // The rental is the first item and the add-on follows it, with its own id and count.
  expect(quotes()[0].body).toMatchObject({
    items: [
      { info: { schedule: getSchedule(schedule), number_of_guests: 7, guest_id: 'guest-1' } },
      { info: { item_id: 'own', count: 2 } },
    ],
  })
  // The override lasts five hours, from 10 am to 3 pm, while the booking in the store lasts two. A
  // quote that ignored it would most likely stay below this.
  expect(total()).toBeGreaterThan(listing.hourly * 5)

  // Days that have begun can't be priced.
  const begun = convertReviewDatesToSchedule([{ ...days[0], date: '2020-03-10' }])
  dispatch(getBookingPricingNew({ listingId, schedule: begun }))
  // `collectQuoteWorker` returns before it requests a price, so the earlier quote remains the only
  // one.
  expect(quotes()).toHaveLength(1)
})

test('every new price deducts as many credits as possible', async () => {
  // A balance large enough to cover every stay below except the last, for which it is lowered.
  server.state.credits.set('guest-1', 2025)
  const { dispatch, getState, waitForQuote, total } = await createStore('guest-1')
  const price = () =>
    selectBookingInformation(getState(), listingId).master?.calculations?.guest?.payment
  const applied = () => selectCheckoutCreditsState(getState(), listingId).processedCredits
  // Changes the days in the store first, because the quote request that follows carries no
  // schedule and reads them from there.
  const stayUntil = (endTime: string) => {
    const days = [{ date: '2030-03-09', startTime: '10:00 am', endTime }]
    dispatch(submitDateAndTimeForReviewSuccess({ listingId, days }))
    dispatch(getBookingPricingNew({ listingId }))
  }
  stayUntil('12:00 pm')
  await waitForQuote()
  // The price before credits: it stays the same when credits bring the total down to 0.
  const before = price() ?? 0
  dispatch(applyCorvantiaCredits({ listingId, isApplied: true }))
  await waitFor(() => expect([applied(), total()]).toEqual([before, 0]))
  // All rows are compared with the two-hour stay. Six hours allow more credits than before, which
  // takes the second request in `requestQuoteWithCredits`. Going down to three hours and then to
  // one makes the earlier credits exceed the price, which takes the retry in `requestQuote`.
  for (const [endTime, isDearer] of [
    ['4:00 pm', true],
    ['1:00 pm', true],
    ['11:00 am', false],
  ] as const) {
    stayUntil(endTime)
    await waitForQuote()
    expect(price()! > before).toBe(isDearer)
    expect([applied(), total()]).toEqual([price(), 0])
  }
  // No more than the balance can be deducted.
  server.state.credits.set('guest-1', 25)
  stayUntil('4:00 pm')
  await waitForQuote()
  // The subtraction can leave a floating-point remainder, and `toEqual` compares exactly, hence
  // the rounding.
  expect([applied(), total()]).toEqual([25, roundToCents(price()! - 25)])
  dispatch(applyCorvantiaCredits({ listingId, isApplied: false }))
  await waitFor(() => expect(total()).toBe(price()))
})

test.each([
  ['at once', SplitPaymentVariant.PayFull],
  ['in two payments', SplitPaymentVariant.PayPart],
])(
  'removed credits stay removed when paying %s, even if the new quote fails',
  async (_case, variant) => {
    const { dispatch, getState, waitForQuote, total } = await createStore('guest-1')
    const applied = () => selectCheckoutCreditsState(getState(), listingId)
    dispatch(applyCorvantiaCredits({ listingId, isApplied: true }))
    // No price was requested before. Applying credits fetches a quote by itself, so there is a
    // total to read once this holds.
    await waitFor(() => expect(applied().processedCredits).toBe(25))
    const withCredits = total()
    dispatch(setSplitPaymentVariant({ listingId, variant }))
    // Must be set before the credits are removed, since that dispatch sends the request that has
    // to fail.
    server.control.failNext('/v1/contracts', 400)
    dispatch(applyCorvantiaCredits({ listingId, isApplied: false }))
    // Checked without waiting: the credits are added back before any response. A total of 205 with
    // credits becomes 230 at once.
    expect(total()).toBe(roundToCents(withCredits + 25))
    await waitFor(() => expect(applied().cvCreditsLoading).toBe(false))
    // The failure ends the loading but doesn't bring the credits back.
    expect(applied().applyCredits).toBe(false)
    dispatch(getBookingPricingNew({ listingId }))
    await waitForQuote()
    // Now the amount comes from a quote that succeeded, and it has to equal the one worked out
    // locally.
    expect(total()).toBe(roundToCents(withCredits + 25))
  },
)

test('credits that were still being applied when the checkout closed are applied on the next visit', async () => {
  const { dispatch, getState } = await createStore('guest-1')
  const checkout = () => selectNewBooking(getState(), listingId).checkout
  // Holds the response back, so that the checkout closes while the request is still under way.
  const releaseResponses = server.control.holdRequests('/v1/contracts')
  server.control.failNext('/v1/contracts', 400)
  dispatch(applyCorvantiaCredits({ listingId, isApplied: true }))
  // Closing earlier could end the worker before its request is sent, and the held response would
  // play no part.
  await waitFor(() => expect(quotes()).toHaveLength(1))
  dispatch(closeCheckout({ listingId }))
  releaseResponses()
  await waitFor(() => expect(server.control.pending).toBe(0))
  // Closing wins the race in `applyCorvantiaCreditsWorker`, which then ends the loading and
  // ignores the refusal that arrives later.
  expect(checkout().loadingCVCredits).toBe(false)
  // The credits no longer count as applied, but the wish to use them is kept for the next visit.
  expect(checkout()).toMatchObject({ applyCredits: false, keepsCredits: true })
})

test('a stale quote doesn’t change the next booking, and a failed one keeps the previous price', async () => {
  const { dispatch, getState, waitForQuote, total } = await createStore('guest-1')
  const releaseResponses = server.control.holdRequests('/v1/contracts')
  dispatch(getBookingPricingNew({ listingId }))
  await waitFor(() => expect(quotes()).toHaveLength(1))
  dispatch(clearCreateBookingFields({ listingId }))
  releaseResponses()
  // A fixed delay, because the test expects nothing to happen: `waitFor` would pass at once,
  // before a stale response could do harm.
  await new Promise((resolve) => setTimeout(resolve, 200))
  expect(total()).toBe(0)
  // The guest leaves the listing, and comes back to it with other plans.
  dispatch(getBookingPricingNew({ listingId }))
  // Closing the record ends the race through `takeBookingClosed`, even though the same listing is
  // opened again right away.
  dispatch(recordClosed({ listingId }))
  dispatch(recordOpened({ listingId }))
  await waitFor(() => expect(quotes()).toHaveLength(2))
  await new Promise((resolve) => setTimeout(resolve, 200))
  expect(total()).toBe(0)
  const days = [{ date: '2030-03-09', startTime: '10:00 pm', endTime: '12:00 am' }]
  dispatch(submitDateAndTimeForReviewSuccess({ listingId, days }))

  // Starts the count of quotes afresh, so that 2 below means the new price and its refetch.
  server.control.reset()
  dispatch(getBookingPricingNew({ listingId }))
  await waitForQuote()
  const price = total()
  expect(price).toBeGreaterThan(0)
  const error = () => selectNewBooking(getState(), listingId).reviewPricing.message
  // Only a refusal is told of a refetch.
  server.control.failNext('/v1/contracts', 500)
  dispatch(getBookingPricingNew({ listingId, isRefetch: true }))
  await waitFor(() => expect(quotes()).toHaveLength(2))
  await waitForQuote()
  // The price shown was still valid, so `getBookingPricingWorker` keeps the earlier message, which
  // is empty, for a failure without a booking-related reason.
  expect(error()).toBe('')
  server.control.failNext('/v1/contracts', 400)
  dispatch(getBookingPricingNew({ listingId, isRefetch: true }))
  await waitFor(() => expect(error()).not.toBe(''))
  // Neither failed refetch has touched the price.
  expect(total()).toBe(price)
})

test('the billing country is that of the locale, until the guest selects another one', async () => {
  const { dispatch, getState } = await createStore('guest-1')
  const chosen = () => selectSelectedBillingCountry(getState(), listingId)?.code
  const saved = () => getState().fees.billingAddress.data.country
  dispatch(processBilling({ listingId }))
  // The country is chosen at this point, but not saved.
  expect([chosen(), saved()]).toEqual(['US', undefined])
  // A country that can't be saved is still the guest's choice.
  server.control.failNext('/v1/fees', 400)
  dispatch(updateSelectedBillingCountry({ listingId, country: getFormattedCountry('en', 'FR')! }))
  dispatch(updateBillingUserUpdated({ listingId }))
  dispatch(processBilling({ listingId }))
  // Lets the refused save finish first, so that the next calls start a new one.
  await waitFor(() => expect(selectIsPosting(getState())).toBe(false))
  server.control.reset()
  dispatch(processBilling({ listingId }))
  // A second call right after the first must not save the country twice, as the count of requests
  // below confirms.
  dispatch(processBilling({ listingId }))
  expect(chosen()).toBe('FR')
  await waitFor(() => expect(saved()).toBe('FR'))
  // An array has to match in length too, so a duplicate profile would fail here.
  expect(server.state.feeProfiles.get('guest-1')).toMatchObject([{ country: 'FR' }])
  expect(server.control.received('/v1/fees')).toHaveLength(1)
})

test('the billing country of a host is that of their spaces, even if it loads late', async () => {
  const { dispatch, getState } = await createStore('guest-1')
  const chosen = () => selectSelectedBillingCountry(getState(), listingId)?.code
  dispatch(getSpaceCountryStatusRequest())
  dispatch(processBilling({ listingId }))
  // While the countries of the spaces are loading, no country is chosen, not even that of the
  // locale.
  expect(chosen()).toBeUndefined()
  dispatch(getSpaceCountryStatusSuccess({ spaces: [{ _id: 'loft', country: 'FR' }] }))
  // No second `processBilling` is needed: the earlier one picks up the country as soon as it
  // arrives.
  expect(chosen()).toBe('FR')
})

test('a full address that is entered later isn’t replaced by the country chosen first', async () => {
  const { dispatch, getState } = await createStore('guest-1')
  const saved = () => getState().fees.billingAddress.data
  dispatch(processBilling({ listingId }))
  dispatch(processBilling({ listingId }))
  // The saved profile has to exist before the update below, which takes its id.
  await waitFor(() => expect(saved().country).toBe('US'))
  const billingPayload = {
    type: 'BILLING',
    street: '1 Bourke Street',
    city: 'Melbourne',
    state: 'VIC',
    zip: '3000',
    country: 'AU',
  }
  const feeProfileId = saved()._id ?? ''
  const form = 'billingAddress/guest-1'
  dispatch(formEdited({ key: form, values: billingPayload }))
  // Uses the same form key as the edit before it, so that the save belongs to that form.
  dispatch(updateBillingRequest({ feeProfileId, billingPayload, form }))
  await waitFor(() => expect(saved()).toMatchObject(billingPayload))
  // The guest goes back to the step that has asked for the country.
  dispatch(processBilling({ listingId }))
  // A save that had started would replace the full address with a country alone.
  expect(getState().fees.billingAddress.isPosting).toBe(false)
})

test('no default country replaces an address that has failed to load', async () => {
  const { dispatch, getState } = await createStore('guest-1')
  server.control.failNext('/v1/fees', 400)
  dispatch(fetchBillingRequest())
  // The failure has to be in the store before billing is processed, or the address would still
  // count as loading.
  await waitFor(() => expect(selectHasBillingFailed(getState())).toBe(true))
  dispatch(processBilling({ listingId }))
  // The address may exist on the server, so not even the locale's country is chosen.
  expect(selectSelectedBillingCountry(getState(), listingId)).toBeNull()
})
