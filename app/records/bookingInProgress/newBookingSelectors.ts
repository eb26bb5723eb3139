/*
 * Gives screens and sagas read access to the booking in progress of one listing. Nearly all
 * selectors take the state and a listing id, find that listing's booking or the shared initial
 * one, and pick a single field from it. A few combine the booking with other records: the listing
 * for its time zone and service, and the forms for the message to the host. Nothing here changes
 * state.
 */
import { createSelector } from '@reduxjs/toolkit'
import { type BookingSchedule, haveAnyTimesExpired } from 'app/i18n/timeUtils'
import { convertReviewDatesToSchedule } from 'app/records/bookings/bookingSchedule'
import { selectListing, selectListingTimeZone } from 'app/records/listings/listingSelectors'
import { selectForm } from 'app/services/forms/formsSlice'
import type { RootState } from 'app/session/rootState'
import { getHostMessageKey } from './messageForms'
import { newBookingReducer } from './newBookingReducer'

/**
 * Given no state, the combined reducer returns the initial state of each slice. It is built once,
 * so that a listing without a booking yields the same object on each read and its subscribers
 * don't see a change.
 */
const initialNewBooking = newBookingReducer(undefined, { type: '' })

/** The booking in progress of a listing. It is kept as long as the listing's page or a step is open. */
export const selectNewBooking = (state: RootState, listingId: string) =>
  state.createBooking[listingId]?.state ?? initialNewBooking

/** Creates a selector that reads the booking in progress of a listing. */
export const ofNewBooking =
  <Value>(read: (booking: typeof initialNewBooking) => Value) =>
  (state: RootState, listingId: string) =>
    read(selectNewBooking(state, listingId))

/**
 * The day being picked, as opposed to the submitted `days`. Clearing the booking keeps its date
 * and start time but drops those days.
 */
export const selectSelectedDate = ofNewBooking(
  ({ bookingCalendar }) => bookingCalendar.selectedDate,
)
/**
 * This is about the times offered in the calendar, not about timers.
 */
export const selectTimersLoading = ofNewBooking(
  ({ bookingCalendar }) => bookingCalendar.isLoadingTimes,
)
/**
 * `selectInquiryDates` converts this array and is memoized on its reference, so reducers must
 * replace the array when a day changes, which Immer does in the slices.
 */
export const selectReviewPricingDates = ofNewBooking(({ bookingCalendar }) => bookingCalendar.days)
/** The chosen days in the server's format. */
export const selectInquiryDates = createSelector(
  [selectReviewPricingDates],
  convertReviewDatesToSchedule,
)
/** Whether one of the days has begun in the time zone of the space. It can't be booked any more. */
export const selectHasStartPassed = (
  state: RootState,
  listingId: string,
  days: BookingSchedule[] = selectInquiryDates(state, listingId),
) => haveAnyTimesExpired(days, 'schedule', selectListingTimeZone(state, listingId))
export const selectStartTimes = ofNewBooking(({ bookingCalendar }) => bookingCalendar.startTimes)
export const selectEndTimes = ofNewBooking(({ bookingCalendar }) => bookingCalendar.endTimes)

/**
 * Unlike its neighbours it takes no listing id: the error lies outside the booking in progress and
 * is shared by all listings.
 */
export const bookingListForDayError = (state: RootState) => state.bookings.bookingListForDayError

export const selectPlanning = ofNewBooking(({ bookingDetails }) => bookingDetails.planning)
export const selectNumOfGuests = ofNewBooking(({ bookingDetails }) => bookingDetails.numberOfGuests)
/** Full service includes drinks: true by default there, until the guest changes it. */
export const selectAlcoholConsumed = (state: RootState, listingId: string) =>
  selectNewBooking(state, listingId).bookingDetails.alcoholConsumed ??
  selectListing(state, listingId).full_service?.active ??
  false
export const selectIsAgeVerified = ofNewBooking(({ bookingDetails }) => bookingDetails.ageVerified)
export const selectBookingSetUpTime = ofNewBooking(
  ({ bookingDetails }) => bookingDetails.setUpTimeEnabled,
)
/** The message to the host. */
export const selectBookingUseMessage = (state: RootState, listingId: string) => {
  // A discarded form has no values, so the message falls back to an empty text. The cast below
  // converts nothing: it relies on the form storing a string under this name.
  const { message = '' } = selectForm(state, getHostMessageKey(listingId)).values
  return message as string
}
/**
 * Outlives `clearCreateBookingFields`, so a guest who starts over doesn't regain an attempt at the
 * identity check.
 */
export const selectCanTryIdentity = ofNewBooking(
  ({ bookingDetails }) => bookingDetails.canTryIdentity,
)
export const selectOfferedTerms = ofNewBooking(({ bookingDetails }) => bookingDetails.offeredTerms)
/**
 * Separate from the session in `pollingIdentitySession`: reading one tells nothing about the
 * other.
 */
export const selectNewIdentitySession = ofNewBooking(
  ({ bookingDetails }) => bookingDetails.newIdentitySession,
)
export const selectIsPolling = ofNewBooking(({ bookingDetails }) => bookingDetails.isPolling)
export const selectPollingIdentitySession = ofNewBooking(
  ({ bookingDetails }) => bookingDetails.pollingIdentitySession,
)
/** A request about the identity check is pending: whether it is needed, or the check itself. */
export const selectIsIdentityLoading = ofNewBooking(
  ({ bookingDetails }) => bookingDetails.isLoading,
)
export const selectBookingDetailsError = ofNewBooking(
  ({ bookingDetails }) => bookingDetails.errorMessage,
)

/**
 * Set together with `acceptedRules` by one action, and both outlive clearing the booking. The flag
 * alone doesn't tell which text was accepted, so compare the rules too if they may have changed.
 */
export const selectAcceptAgreement = ofNewBooking(({ hostRules }) => hostRules.acceptAgreement)
export const selectAcceptedRules = ofNewBooking(({ hostRules }) => hostRules.acceptedRules)
/**
 * An empty list can mean that the policy hasn't loaded, that loading has failed or that it has no
 * points. The two selectors below tell these apart.
 */
export const selectSocialEventsPolicy = ofNewBooking(
  ({ hostRules }) => hostRules.socialEventsPolicy,
)
export const selectSocialEventsPolicyLoader = ofNewBooking(({ hostRules }) => hostRules.isLoading)
/**
 * A new request resets this, but neither the request nor a failure empties the policy, so points
 * from an earlier load can stand beside a failure.
 */
export const selectHasEventsPolicyFailed = ofNewBooking(({ hostRules }) => hostRules.hasFailed)

/**
 * Covers the checkout slice only. Times, identity checks and the events policy have loading flags
 * of their own.
 */
export const selectIsLoading = ofNewBooking(({ checkout }) => checkout.isLoading)
/**
 * The reducer already replaces a choice that is no longer available: with Klarna chosen, a load
 * that lists only the wallet makes this "card".
 */
export const selectChosenPaymentMethod = ofNewBooking(({ checkout }) => checkout.paymentMethod)
export const selectAvailablePaymentMethods = ofNewBooking(
  ({ checkout }) => checkout.availablePaymentMethods,
)
/**
 * Turns false again when applying the credits fails.
 */
export const selectApplyCreditsStatus = ofNewBooking(({ checkout }) => checkout.applyCredits)
export const selectPreviousAgreement = ofNewBooking(({ checkout }) => checkout.agreement)
export const selectIsFraudNoAuth = ofNewBooking(({ checkout }) => checkout.isFraudNoAuth)

/**
 * Kept when the booking is cleared, so the guest needn't choose the country again.
 */
export const selectSelectedBillingCountry = ofNewBooking(
  ({ billingDetails }) => billingDetails.selectedBillingCountry,
)
export const selectSelectedBillingState = ofNewBooking(
  ({ billingDetails }) => billingDetails.selectedBillingState,
)
export const selectBillingAutoSaved = ofNewBooking(
  ({ billingDetails }) => billingDetails.billingAutoSaved,
)
export const selectBillingUserUpdated = ofNewBooking(
  ({ billingDetails }) => billingDetails.billingUserUpdated,
)
