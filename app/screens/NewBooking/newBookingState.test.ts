/*
 * Runs the real reducers and booking listeners in a store, dispatches actions and checks the
 * result through selectors or the raw `createBooking` state. Each test that needs state builds its
 * own store, so no test depends on what another one dispatched. The module-level fixtures are
 * shared, but they serve as input and expected values only. Quotes are put into the store by
 * dispatching the success action, so prices can be tested without a request. The last table needs
 * no store, because it calls a plain function.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { agreeToAcceptanceAgreement } from 'app/screens/NewBooking/checkout/hostRulesSlice'
import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import { getListingSuccess, holdListing } from 'app/records/listings/listingsSlice'
import { clearSearch } from 'app/records/search/searchSlice'
import { getCreditsSuccess } from 'app/session/profilesSlice'
import { reducers } from 'app/store/reducers'
import type { RootState } from 'app/session/rootState'
import { decrementAddOn, incrementAddOn, setAddOnsFilter } from './addOnsSlice'
import { updateSelectedBillingCountry } from './billingSlice'
import {
  setDateSelected,
  setPrefilledDate,
  setSelectedDay,
  submitDateAndTimeForReviewSuccess,
} from './bookingCalendarSlice'
import {
  updateAttendees,
  updateGuestNeedsVerificationSuccessful,
  updateHostMessage,
} from './bookingDetailsSlice'
import {
  type BookingInformation,
  DEFAULT_BOOKING_INFORMATION,
} from 'app/records/prices/bookingInformation'
import {
  applyCorvantiaCredits,
  applyCorvantiaCreditsFailure,
  getStripeConfigsSuccess,
  setSplitPaymentVariant,
  suggestSplitPayment,
} from './checkoutSlice'
import { clearCreateBookingFields } from './clearCreateBookingFields'
import { newBookingListeners } from './newBookingState'
import {
  getPublicKeyNameByCountry,
  selectBookingTotalPrice,
  selectCheckoutCreditsState,
  selectFilteredAddons,
  selectIsGuestSEPRequired,
  selectSelectedAddOns,
  selectSpaceRentalBooking,
  selectSplitPaymentVariant,
} from './quoteSelectors'
import { getBookingPricingFailure, getBookingPricingSuccess, setUSD } from './reviewPricingSlice'
import { SplitPaymentVariant } from './splitPaymentVariant'

/**
 * Builds a fresh store on each call. It combines the whole reducer map, so that actions of the
 * listings, search and session slices reach the booking state as well.
 */
function createStore() {
  const store = configureStore({
    reducer: combineReducers(reducers),
    middleware: (standard) => standard().concat(newBookingListeners),
  })
  // Reads the state at the moment of the call; a value read earlier does not follow later
  // dispatches.
  const read = <T>(selector: (state: RootState) => T) => selector(store.getState())
  // Stands in for a price answer: the data goes straight into the success action.
  const quote = (data: BookingInformation) => store.dispatch(getBookingPricingSuccess({ data }))
  return { ...store, read, quote }
}

const prefilledDate = {
  dateString: '2030-01-05',
  startTime: '9:00 am',
  endTime: '11:00 am',
  startTimeIndex: 6,
  endTimeIndex: 10,
}

/**
 * The display string is the category in capitals, so 'staff' gives the filter title 'STAFF'.
 * Without a `count` argument the field is undefined.
 */
const addOn = (_id: string, category: string, visible_on_listing = true, count?: number) => ({
  _id,
  category,
  category_display_string: category.toUpperCase(),
  visible_on_listing,
  count,
})
/**
 * The add-ons differ on purpose: 'dj' has a count of 1, 'cook' has no count, and 'van' is hidden.
 * As 'van' is the sole add-on in 'parking', that category must not yield a filter.
 */
const listing = {
  ...DEFAULT_LISTING,
  addOns: {
    inventory: [
      addOn('dj', 'staff', true, 1),
      addOn('cook', 'staff'),
      addOn('van', 'parking', false),
    ],
  },
}

test('a loaded listing brings its add-ons, and the guest counts and filters them', () => {
  const { dispatch, getState, read } = createStore()
  dispatch(holdListing(listing._id))
  dispatch(getListingSuccess(listing))
  expect(getState().createBooking.addOns.filters).toEqual([
    { id: 'staff', title: 'STAFF', highlighted: false },
  ])

  // An id that is not in the inventory must be ignored.
  for (const id of ['dj', 'dj', 'cook', 'unknown']) dispatch(incrementAddOn(id))
  // 'cook' goes up once and down twice, and 'van' goes down without ever going up; neither may end
  // up selected or negative. 'dj' was raised twice and still ends at 1, the count it has in the
  // listing.
  for (const id of ['cook', 'cook', 'van']) dispatch(decrementAddOn(id))
  expect(read(selectSelectedAddOns).map(({ _id, count }) => [_id, count])).toEqual([['dj', 1]])

  const shown = () => read(selectFilteredAddons).map(({ _id }) => _id)
  // 'van' is left out because it is not visible on the listing.
  expect(shown()).toEqual(['dj', 'cook'])
  // Both visible add-ons are 'staff', so highlighting that filter leaves the list as it was.
  dispatch(setAddOnsFilter('staff'))
  expect(shown()).toEqual(['dj', 'cook'])

  // Clearing the fields resets the guest's input, counts to 0 and highlights to off, but keeps the
  // three add-ons and the filter, which belong to the listing.
  dispatch(clearCreateBookingFields())
  const { data, filters } = getState().createBooking.addOns
  expect(data.map(({ count }) => count)).toEqual([0, 0, 0])
  expect(filters.map(({ highlighted }) => highlighted)).toEqual([false])

  // Loading another listing replaces the add-ons instead of merging them.
  dispatch(getListingSuccess(DEFAULT_LISTING))
  expect(getState().createBooking.addOns).toEqual({ data: [], filters: [] })
})

test('clearing the booking keeps the choices that outlive it', () => {
  const { dispatch, getState, quote } = createStore()
  // The untouched state is the base of the expected value below, so a field that is not named
  // there must return to its initial value.
  const before = getState().createBooking
  // The changes touch many parts of the booking, both those that survive clearing and those that
  // don't. Months of `Date` count from 0, so `new Date(2030, 0, 5)` is 5 January in local time and
  // is expected as '2030-01-05'.
  const changes = [
    submitDateAndTimeForReviewSuccess({
      reviewPricingDates: [{ date: '2030-01-05', startTime: '9:00 am', endTime: '11:00 am' }],
      inquiryDates: [],
    }),
    setPrefilledDate(prefilledDate),
    setSelectedDay(new Date(2030, 0, 5)),
    setDateSelected({ startTime: '9:00 AM' }),
    setUSD('GBP'),
    updateAttendees('12'),
    updateHostMessage('Hello'),
    updateGuestNeedsVerificationSuccessful({ canTryIdentity: false }),
    agreeToAcceptanceAgreement(),
    getStripeConfigsSuccess({ platformPayMethod: true, klarnaPayMethod: true }),
    setSplitPaymentVariant(SplitPaymentVariant.PayPart),
    updateSelectedBillingCountry({ code: 'CA' }),
  ]
  changes.forEach(dispatch)
  quote({ children: [], control_id: '7' })
  // A failed request adds its message but leaves the earlier quote in place.
  dispatch(getBookingPricingFailure({ message: 'No' }))
  // Proves that the changes arrived; otherwise the comparison after clearing could pass without
  // anything having been cleared. The text '12' is stored as the number 12.
  expect(getState().createBooking).toMatchObject({
    reviewPricing: { message: 'No', bookingInformation: { control_id: '7' } },
    bookingDetails: { numberOfGuests: 12 },
  })

  dispatch(clearCreateBookingFields())
  // The dates, currency, identity result, agreement, split choice and billing country survive. The
  // guest count, host message, quote, error and Stripe settings go back to their initial values.
  // `isLoadingTimes` is expected to be true afterwards.
  expect(getState().createBooking).toEqual({
    ...before,
    bookingCalendar: {
      ...before.bookingCalendar,
      prefilledDate,
      selectedDate: {
        ...before.bookingCalendar.selectedDate,
        date: '2030-01-05',
        startTime: '9:00 AM',
      },
      isLoadingTimes: true,
    },
    reviewPricing: { ...before.reviewPricing, usd: 'GBP' },
    bookingDetails: { ...before.bookingDetails, canTryIdentity: false },
    hostRules: { ...before.hostRules, acceptAgreement: true },
    checkout: { ...before.checkout, splitPaymentVariant: 'PAY_PART' },
    billingDetails: { ...before.billingDetails, selectedBillingCountry: { code: 'CA' } },
  })
  // The prefilled date outlives the booking, but not the search.
  dispatch(clearSearch())
  expect(getState().createBooking.bookingCalendar.prefilledDate).toBeNull()
})

test("an inquiry's quote replaces the booking's, even while that one loads", () => {
  const { dispatch, getState } = createStore()
  // Puts the booking's own pricing into its loading state. Both actions here are plain objects, so
  // their type strings must match those of the slices.
  dispatch({ type: 'reviewPricing/getBookingPricingIdle' })
  // The payload is the quote itself, not wrapped in `data` as in `quote`. It must not end the
  // loading, since the booking's own answer is still due.
  dispatch({ type: 'inquiry/getInquiryPricingSuccess', payload: { control_id: '8' } })
  expect(getState().createBooking.reviewPricing).toMatchObject({
    isLoading: true,
    bookingInformation: { control_id: '8' },
  })
})

test('who chose to pay at once is not led back to paying in parts', () => {
  const { dispatch, read, quote } = createStore()
  // Permission alone does not change the variant; it takes a suggestion to move it to paying in
  // parts.
  quote({ split_payment_permitted: true })
  expect(read(selectSplitPaymentVariant)).toBe(SplitPaymentVariant.PayFull)
  dispatch(suggestSplitPayment())
  expect(read(selectSplitPaymentVariant)).toBe(SplitPaymentVariant.PayPart)
  // The same value as the initial one, but now chosen by the guest. The state has to tell these
  // two apart, or the second suggestion would win again.
  dispatch(setSplitPaymentVariant(SplitPaymentVariant.PayFull))
  dispatch(suggestSplitPayment())
  expect(read(selectSplitPaymentVariant)).toBe(SplitPaymentVariant.PayFull)
})

const payment = { master: { calculations: { guest: { payment: 250 } } } }

// The last row guards the zero: a remaining subtotal of 0 is a real price, and treating it as
// missing would fall back to the payment of 250.
test.each<[string, BookingInformation, number]>([
  ['no quote yet', DEFAULT_BOOKING_INFORMATION, 0],
  ['a quote without payment details', payment, 250],
  [
    'credits that cover everything',
    { ...payment, guest_payment_method_details: { subtotal_remaining: 0 } },
    0,
  ],
])('the price of %s', (_name, information, price) => {
  const { quote, read } = createStore()
  quote(information)
  expect(read(selectBookingTotalPrice)).toBe(price)
  expect(read(selectSpaceRentalBooking)).toBeNull()
  expect(read(selectIsGuestSEPRequired)).toBe(false)
})

test('credits are the whole balance until applied, then what the quote takes off', () => {
  const { dispatch, quote, read } = createStore()
  dispatch(getCreditsSuccess({ data: { balance: 40 } }))
  // Nothing is applied yet, so the full balance of 40 is on offer.
  expect(read(selectCheckoutCreditsState).cvCredits).toBe(40)
  dispatch(applyCorvantiaCredits(true))
  // Once applied, the amount is 0 and loading until a quote tells how much is used.
  expect(read(selectCheckoutCreditsState)).toMatchObject({ cvCredits: 0, cvCreditsLoading: true })
  quote({
    guest_payment_method_details: {
      subtotal_remaining: 0,
      subtotal_cv_credit: 25,
      suggested: { subtotal_cv_credit: 30 },
    },
  })
  // The two amounts come from different places: 30 is the suggested credit and 25 the credit that
  // this quote takes off. Nothing remains to be paid, which goes with the full credit flag.
  expect(read(selectCheckoutCreditsState)).toMatchObject({
    cvCredits: 30,
    processedCredits: 25,
    isProcessedWithFullCreditAmount: true,
  })
  // A failure withdraws the choice as well as the loading state.
  dispatch(applyCorvantiaCreditsFailure())
  expect(read(selectCheckoutCreditsState)).toMatchObject({
    applyCredits: false,
    cvCreditsLoading: false,
  })
})

// A country without a key of its own, and an empty one, get the general key name.
test.each([
  ['FR', 'stripe_eu_public_key'],
  ['GB', 'stripe_uk_public_key'],
  ['JP', 'stripe_public_key'],
  ['', 'stripe_public_key'],
])('a listing in "%s" is paid with the key %s', (country, name) => {
  expect(getPublicKeyNameByCountry(country)).toBe(name)
})
