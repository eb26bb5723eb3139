/*
 * Reads the booking in progress of one listing from the store. The state is kept by listing id,
 * and an id without an entry yields the reducer's initial state, so callers needn't check for a
 * missing booking. Most selectors are made by `ofBooking`, which turns a function of the booking
 * into one of the state and the id. A few combine the booking with the listing's record or read
 * the guest's message from the forms.
 */
import { createSelector } from '@reduxjs/toolkit'
import { convertReviewDatesToSchedule } from 'app/records/bookings/bookingSchedule'
import { selectListing } from 'app/records/listings/listingSelectors'
import { selectForm } from 'app/services/forms/formsSlice'
import type { RootState } from 'app/session/rootState'
import { getHostMessageKey } from './hostWords'
import { newBookingReducer } from './newBookingReducer'

/**
 * Called with no state and an action it doesn't know, the reducer returns its initial state. Doing
 * this once keeps the object the same on every read, so components showing an untouched listing
 * don't render again for nothing. Its type also describes the booking for `ofBooking`.
 */
const nothingChosen = newBookingReducer(undefined, { type: '' })

/** The booking in progress of a listing. It is kept as long as the listing's page or a step is open. */
export const selectNewBooking = (state: RootState, listingId: string) =>
  state.createBooking[listingId]?.state ?? nothingChosen

/** Reads something of the booking in progress of a listing. */
export const ofBooking =
  <Value>(read: (booking: typeof nothingChosen) => Value) =>
  (state: RootState, listingId: string) =>
    read(selectNewBooking(state, listingId))

/**
 * `ofBooking` doesn't memoize, which is fine while the function passed to it returns a value
 * already in the store. One that builds a new object or array would return a different reference
 * on each call and make `useSelector` render needlessly.
 */
export const selectSelectedDate = ofBooking(({ bookingCalendar }) => bookingCalendar.selectedDate)
export const selectTimersLoading = ofBooking(
  ({ bookingCalendar }) => bookingCalendar.isLoadingTimes,
)
/**
 * The conversion below is memoized on this array, so it runs again when the array is replaced, and
 * not when other parts of the booking change.
 */
export const selectReviewPricingDates = ofBooking(({ bookingCalendar }) => bookingCalendar.days)
/** The same days as the server writes them. */
export const selectInquiryDates = createSelector(
  [selectReviewPricingDates],
  convertReviewDatesToSchedule,
)
export const selectStartTimes = ofBooking(({ bookingCalendar }) => bookingCalendar.startTimes)
export const selectEndTimes = ofBooking(({ bookingCalendar }) => bookingCalendar.endTimes)

/**
 * Belongs to the bookings and not to a booking in progress, so it takes no listing id.
 */
export const bookingListForDayError = (state: RootState) => state.bookings.bookingListForDayError

export const selectPlanning = ofBooking(({ bookingDetails }) => bookingDetails.planning)
export const selectNumOfGuests = ofBooking(({ bookingDetails }) => bookingDetails.numberOfGuests)
/** What is served comes with a full-service space until the guest says otherwise. */
export const selectAlcoholConsumed = (state: RootState, listingId: string) =>
  selectNewBooking(state, listingId).bookingDetails.alcoholConsumed ??
  selectListing(state, listingId).full_service?.active ??
  false
export const selectIsAgeVerified = ofBooking(({ bookingDetails }) => bookingDetails.ageVerified)
export const selectBookingSetUpTime = ofBooking(
  ({ bookingDetails }) => bookingDetails.setUpTimeEnabled,
)
/** The message to the host. */
export const selectBookingUseMessage = (state: RootState, listingId: string) => {
  // The text lives in a form whose key comes from the listing's id, so each listing keeps its own
  // draft. Without a message in the form, the result is an empty string.
  const { message = '' } = selectForm(state, getHostMessageKey(listingId)).words
  return message as string
}
export const selectCanTryIdentity = ofBooking(({ bookingDetails }) => bookingDetails.canTryIdentity)
export const selectOfferedTerms = ofBooking(({ bookingDetails }) => bookingDetails.offeredTerms)
/**
 * Kept apart from the polled session below. This one makes the sheet open, so a result of the
 * polling doesn't present the sheet a second time.
 */
export const selectNewIdentitySession = ofBooking(
  ({ bookingDetails }) => bookingDetails.newIdentitySession,
)
/**
 * Separate from `selectIsIdentityLoading`, which reads `isLoading`: polling has a flag of its own.
 */
export const selectIsPolling = ofBooking(({ bookingDetails }) => bookingDetails.isPolling)
export const selectPollingIdentitySession = ofBooking(
  ({ bookingDetails }) => bookingDetails.pollingIdentitySession,
)
/** The need for an identity check, or the check itself, is being asked about. */
export const selectIsIdentityLoading = ofBooking(({ bookingDetails }) => bookingDetails.isLoading)
export const selectBookingDetailsError = ofBooking(
  ({ bookingDetails }) => bookingDetails.errorMessage,
)

export const selectAcceptAgreement = ofBooking(({ hostRules }) => hostRules.acceptAgreement)
export const selectSocialEventsPolicy = ofBooking(({ hostRules }) => hostRules.socialEventsPolicy)
export const selectSocialEventsPolicyLoader = ofBooking(({ hostRules }) => hostRules.isLoading)
/**
 * Tells a policy that couldn't be loaded from one that is still loading, as the two are separate
 * flags.
 */
export const selectHasEventsPolicyFailed = ofBooking(({ hostRules }) => hostRules.hasFailed)

/**
 * Covers the checkout only, despite its general name. The booking details and the host's rules
 * have loading flags of their own, with their own selectors.
 */
export const selectIsLoading = ofBooking(({ checkout }) => checkout.isLoading)
export const selectStripePaymentAnalytic = ofBooking(
  ({ checkout }) => checkout.stripePaymentAnalytic,
)
export const selectChosenWayToPay = ofBooking(({ checkout }) => checkout.wayToPay)
/**
 * What is available is stored apart from the chosen way to pay, so reading one says nothing about
 * the other.
 */
export const selectIsPlatformPayMethodAvailable = ofBooking(
  ({ checkout }) => checkout.isPlatformPayPaymentAvailable,
)
export const selectIsKlarnaPayMethodAvailable = ofBooking(
  ({ checkout }) => checkout.isKlarnaAvailable,
)
export const selectApplyCreditsStatus = ofBooking(({ checkout }) => checkout.applyCredits)
export const selectIsFraudNoAuth = ofBooking(({ checkout }) => checkout.isFraudNoAuth)

/**
 * The billing choices are part of the listing's booking too, so a choice made for one listing
 * doesn't show up in the booking of another.
 */
export const selectSelectedBillingCountry = ofBooking(
  ({ billingDetails }) => billingDetails.selectedBillingCountry,
)
export const selectSelectedBillingState = ofBooking(
  ({ billingDetails }) => billingDetails.selectedBillingState,
)
export const selectBillingAutoSaved = ofBooking(
  ({ billingDetails }) => billingDetails.billingAutoSaved,
)
export const selectBillingUserUpdated = ofBooking(
  ({ billingDetails }) => billingDetails.billingUserUpdated,
)
