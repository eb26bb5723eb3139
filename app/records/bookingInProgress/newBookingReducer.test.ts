/*
 * Dispatches actions to a store built from the app's real reducers and reads the results through
 * selectors, so slices and selectors are tested together. The store is given no watchers: the
 * outcomes of requests, such as a quote or a failure, are dispatched by hand in the order that a
 * test needs. Every test that needs state creates its own store, so nothing carries over between
 * them.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { getCreditsSuccess } from 'app/records/cards/cardsSlice'
import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import { getListingSuccess } from 'app/records/listings/listingsSlice'
import {
  type BookingInformation,
  DEFAULT_BOOKING_INFORMATION,
} from 'app/records/prices/bookingInformation'
import { recordOpened } from 'app/services/state/keptById'
import type { RootState } from 'app/session/rootState'
import { reducers } from 'app/store/reducers'
import { decrementAddOn, incrementAddOn, setAddOnsFilter } from './addOnsSlice'
import { updateSelectedBillingCountry } from './billingSlice'
import {
  setDateSelected,
  setSelectedDay,
  submitDateAndTimeForReviewSuccess,
} from './bookingCalendarSlice'
import { updateAttendees, updateGuestNeedsVerificationSuccessful } from './bookingDetailsSlice'
import {
  applyCorvantiaCredits,
  applyCorvantiaCreditsFailure,
  getStripeConfigsFailure,
  getStripeConfigsSuccess,
  setSplitPaymentVariant,
  setPaymentMethod,
  suggestSplitPayment,
} from './checkoutSlice'
import { clearCreateBookingFields } from './clearCreateBookingFields'
import { agreeToAcceptanceAgreement } from './hostRulesSlice'
import { getInquiryPricingSuccess } from './inquirySlice'
import { selectChosenPaymentMethod, selectNewBooking } from './newBookingSelectors'
import { SplitPaymentVariant } from './payment/splitPaymentVariant'
import {
  getPublicKeyNameByCountry,
  selectAddOnsFilters,
  selectBookingTotalPrice,
  selectCheckoutCreditsState,
  selectFilteredAddons,
  selectIsGuestSEPRequired,
  selectSelectedAddOns,
  selectSpaceRentalBooking,
  selectSplitPaymentVariant,
} from './quoteSelectors'
import {
  getBookingPricingFailure,
  getBookingPricingIdle,
  getBookingPricingSuccess,
} from './reviewPricingSlice'

const listingId = 'loft'

/**
 * Opens the booking of the listing before anything else, because its state is kept per listing
 * while a record is open. `read` and `quote` are bound to that listing, and `read` fetches the
 * state anew on each call, so it sees the latest dispatch.
 */
function createStore() {
  const store = configureStore({
    reducer: combineReducers(reducers),
  })
  store.dispatch(recordOpened({ listingId }))
  const read = <T>(selector: (state: RootState, id: string) => T) =>
    selector(store.getState(), listingId)
  const quote = (data: BookingInformation) =>
    store.dispatch(getBookingPricingSuccess({ listingId, data }))
  return { ...store, read, quote }
}

/**
 * The upper-case category serves as the title of the filter, which is how "staff" becomes "STAFF"
 * in the expectations.
 */
const addOn = (_id: string, category: string, visible_on_listing = true, count?: number) => ({
  _id,
  category,
  category_display_string: category.toUpperCase(),
  visible_on_listing,
  count,
})
const listing = {
  ...DEFAULT_LISTING,
  _id: listingId,
  addOns: {
    inventory: [
      addOn('dj', 'staff', true, 1),
      addOn('cook', 'staff'),
      addOn('van', 'parking', false),
    ],
  },
}

test('the add-ons of a loaded listing can be counted and filtered', () => {
  const { dispatch, read } = createStore()
  // The listing's own record is opened by `_id`, separately from the booking's, which
  // `createStore` has opened by `listingId`.
  dispatch(recordOpened({ _id: listingId }))
  dispatch(getListingSuccess(listing))
  const filter = { id: 'staff', title: 'STAFF', highlighted: false }
  // There is no filter for "parking": its only add-on, the van, isn't visible on the listing.
  expect(read(selectAddOnsFilters)).toEqual([filter])

  const maxCount = 1
  // The second "dj" exceeds the maximum of 1 and is ignored. "unknown" isn't in the inventory and
  // must not turn up among the selected add-ons.
  for (const addOnId of ['dj', 'dj', 'cook', 'unknown']) {
    dispatch(incrementAddOn({ listingId, addOnId, maxCount }))
  }
  // The cook goes from 1 to 0, and the second decrement must not make it negative. The van was
  // never added, so removing it has no effect either.
  for (const addOnId of ['cook', 'cook', 'van']) dispatch(decrementAddOn({ listingId, addOnId }))
  // The listing is refetched.
  dispatch(getListingSuccess({ ...listing }))
  // Only the DJ is left with a count, and the refetched listing hasn't reset it.
  expect(read(selectSelectedAddOns).map(({ _id, count }) => [_id, count])).toEqual([['dj', 1]])

  const shown = () => read(selectFilteredAddons).map(({ _id }) => _id)
  expect(shown()).toEqual(['dj', 'cook'])
  dispatch(setAddOnsFilter({ listingId, category: 'staff' }))
  expect(read(selectAddOnsFilters)).toEqual([{ ...filter, highlighted: true }])
  // The list is the same with the filter on, since both visible add-ons are staff.
  expect(shown()).toEqual(['dj', 'cook'])

  // Clearing drops the counts and the highlighting, but the filter itself stays, as it comes from
  // the listing.
  dispatch(clearCreateBookingFields({ listingId }))
  expect(read(selectSelectedAddOns)).toEqual([])
  expect(read(selectAddOnsFilters)).toEqual([filter])
})

test('clearing the booking keeps the choices that outlive it', () => {
  const { dispatch, read, quote } = createStore()
  // A snapshot of the untouched booking. The expectation after clearing is built from it, so that
  // any field not listed there must be back at its initial value.
  const before = read(selectNewBooking)
  const changes = [
    submitDateAndTimeForReviewSuccess({
      listingId,
      days: [{ date: '2030-01-05', startTime: '9:00 am', endTime: '11:00 am' }],
    }),
    setSelectedDay({ listingId, day: new Date(2030, 0, 5) }),
    setDateSelected({ listingId, selected: { startTimeIndex: 6 } }),
    updateAttendees({ listingId, guests: 12 }),
    updateGuestNeedsVerificationSuccessful({ listingId, canTryIdentity: false }),
    agreeToAcceptanceAgreement({ listingId, rules: 'Whisper.' }),
    getStripeConfigsSuccess({ listingId, methods: ['wallet', 'klarna'] }),
    setSplitPaymentVariant({ listingId, variant: SplitPaymentVariant.PayPart }),
    updateSelectedBillingCountry({ listingId, country: { code: 'CA' } }),
  ]
  changes.forEach(dispatch)
  quote({ children: [], control_id: '7' })
  // The failure comes after a quote on purpose: it sets the message but leaves the quote in place,
  // which the next expectation checks.
  dispatch(getBookingPricingFailure({ listingId, message: 'No' }))
  // Makes sure that the changes have arrived. Otherwise the comparison after clearing could pass
  // for values that had never been set.
  expect(read(selectNewBooking)).toMatchObject({
    reviewPricing: { message: 'No', bookingInformation: { control_id: '7' } },
    bookingDetails: { numberOfGuests: 12 },
  })

  dispatch(clearCreateBookingFields({ listingId }))
  // The day and start time, the result of the identity check, the accepted rules, the way of
  // splitting the payment and the billing country survive. The submitted days, the 12 guests, the
  // quote with its error and the available payment methods are gone.
  expect(read(selectNewBooking)).toEqual({
    ...before,
    bookingCalendar: {
      ...before.bookingCalendar,
      selectedDate: {
        ...before.bookingCalendar.selectedDate,
        date: '2030-01-05',
        startTimeIndex: 6,
      },
      isLoadingTimes: true,
    },
    bookingDetails: { ...before.bookingDetails, canTryIdentity: false },
    hostRules: { ...before.hostRules, acceptAgreement: true, acceptedRules: 'Whisper.' },
    checkout: { ...before.checkout, splitPaymentVariant: 'PAY_PART' },
    billingDetails: { ...before.billingDetails, selectedBillingCountry: { code: 'CA' } },
  })
})

test("an inquiry's quote replaces the booking's, even while that one loads", () => {
  const { dispatch, read } = createStore()
  // Marks the booking's own quote as loading. The inquiry's quote must fill in the information
  // without ending that state, because the booking's request is still unanswered.
  dispatch(getBookingPricingIdle({ listingId, requestedFor: '' }))
  dispatch(getInquiryPricingSuccess({ listingId, quote: { control_id: '8' } }))
  expect(read(selectNewBooking).reviewPricing).toMatchObject({
    isLoading: true,
    bookingInformation: { control_id: '8' },
  })
})

test('paying in parts is not preselected once the guest has chosen to pay in full', () => {
  const { dispatch, read, quote } = createStore()
  quote({ split_payment_permitted: true })
  // A quote that permits paying in parts doesn't select it; that takes the suggestion below.
  expect(read(selectSplitPaymentVariant)).toBe(SplitPaymentVariant.PayFull)
  dispatch(suggestSplitPayment({ listingId }))
  expect(read(selectSplitPaymentVariant)).toBe(SplitPaymentVariant.PayPart)
  dispatch(setSplitPaymentVariant({ listingId, variant: SplitPaymentVariant.PayFull }))
  // The same suggestion that worked before is now ignored, since an explicit choice has been made
  // in between, even though that choice equals the default.
  dispatch(suggestSplitPayment({ listingId }))
  expect(read(selectSplitPaymentVariant)).toBe(SplitPaymentVariant.PayFull)
})

test('falls back to a card when the chosen payment method is no longer available', () => {
  const { dispatch, read } = createStore()
  dispatch(getStripeConfigsSuccess({ listingId, methods: ['wallet', 'klarna'] }))
  dispatch(setPaymentMethod({ listingId, paymentMethod: 'klarna' }))
  dispatch(getStripeConfigsFailure({ listingId }))
  // A failed load leaves Klarna chosen. Only a successful load that no longer lists it makes the
  // choice fall back to a card.
  expect(read(selectChosenPaymentMethod)).toBe('klarna')
  dispatch(getStripeConfigsSuccess({ listingId, methods: ['wallet'] }))
  expect(read(selectChosenPaymentMethod)).toBe('card')
  dispatch(setPaymentMethod({ listingId, paymentMethod: 'wallet' }))
  // The wallet differs from Klarna: here a failed load is enough to fall back to a card.
  dispatch(getStripeConfigsFailure({ listingId }))
  expect(read(selectChosenPaymentMethod)).toBe('card')
})

/**
 * The guest's price as it stands in a quote without payment details. The last case below adds a
 * remaining amount of 0, which has to win over these 250: zero is an amount, not a missing value.
 */
const payment = { master: { calculations: { guest: { payment: 250 } } } }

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
  // None of these quotes has data for the two selectors, so they must give their empty results
  // instead of throwing.
  expect(read(selectSpaceRentalBooking)).toBeNull()
  expect(read(selectIsGuestSEPRequired)).toBe(false)
})

test('credits are the whole balance until applied, then what the quote takes off', () => {
  const { dispatch, quote, read } = createStore()
  dispatch(getCreditsSuccess({ data: { balance: 40 } }))
  expect(read(selectCheckoutCreditsState).cvCredits).toBe(40)
  dispatch(applyCorvantiaCredits({ listingId, isApplied: true }))
  // Between applying the credits and the new quote there is no amount to show: the balance of 40
  // gives way to 0 while loading.
  expect(read(selectCheckoutCreditsState)).toMatchObject({ cvCredits: 0, cvCreditsLoading: true })
  // The suggested 30 becomes the amount of credits and the 25 are what was really taken off. With
  // nothing remaining, the credits cover the full price.
  quote({
    guest_payment_method_details: {
      subtotal_remaining: 0,
      subtotal_cv_credit: 25,
      suggested: { subtotal_cv_credit: 30 },
    },
  })
  expect(read(selectCheckoutCreditsState)).toMatchObject({
    cvCredits: 30,
    processedCredits: 25,
    isProcessedWithFullCreditAmount: true,
  })
  // With 15 left to pay, the credits no longer cover everything.
  quote({ guest_payment_method_details: { subtotal_remaining: 15 } })
  expect(read(selectCheckoutCreditsState).isProcessedWithFullCreditAmount).toBe(false)
  // A failure also takes back the choice to apply credits, so that it doesn't stay on without
  // effect.
  dispatch(applyCorvantiaCreditsFailure({ listingId }))
  expect(read(selectCheckoutCreditsState)).toMatchObject({
    applyCredits: false,
    cvCreditsLoading: false,
  })
})

// France shares the EU key and Great Britain has its own. Japan has none, and neither has a
// listing without a country, so both use the general key.
test.each([
  ['FR', 'stripe_eu_public_key'],
  ['GB', 'stripe_uk_public_key'],
  ['JP', 'stripe_public_key'],
  ['', 'stripe_public_key'],
])('a listing in "%s" is paid with the key %s', (country, name) => {
  expect(getPublicKeyNameByCountry(country)).toBe(name)
})
