import { selectDraftListing } from './bookingDrafts'
import type { RootState } from 'app/session/rootState'

const selectCalendar = (state: RootState) => state.createBooking.bookingCalendar
export const selectSelectedDate = (state: RootState) => selectCalendar(state).selectedDate
export const selectTimersLoading = (state: RootState) => selectCalendar(state).isLoadingTimes
export const selectReviewPricingDates = (state: RootState) =>
  selectCalendar(state).reviewPricingDates
export const selectInquiryDates = (state: RootState) => selectCalendar(state).inquiryDates
export const selectStartTimes = (state: RootState) => selectCalendar(state).startTimes
export const selectEndTimes = (state: RootState) => selectCalendar(state).endTimes
export const selectPrefilledDate = (state: RootState) => selectCalendar(state).prefilledDate

export const bookingListForDayError = (state: RootState) => state.bookings.bookingListForDayError

const selectDetails = (state: RootState) => state.createBooking.bookingDetails
export const selectPlanning = (state: RootState) => selectDetails(state).planning
export const selectNumOfGuests = (state: RootState) => selectDetails(state).numberOfGuests
/** What is served comes with a full-service space until the guest says otherwise. */
export const selectAlcoholConsumed = (state: RootState) =>
  selectDetails(state).alcoholConsumed ?? selectDraftListing(state).full_service?.active ?? false
export const selectIsAgeVerified = (state: RootState) => selectDetails(state).ageVerified
export const selectBookingSetUpTime = (state: RootState) => selectDetails(state).setUpTimeEnabled
export const selectBookingUseMessage = (state: RootState) => selectDetails(state).bookingUseMessage
export const selectCanTryIdentity = (state: RootState) => selectDetails(state).canTryIdentity
export const selectOfferedTerms = (state: RootState) => selectDetails(state).offeredTerms
export const selectNewIdentitySession = (state: RootState) =>
  selectDetails(state).newIdentitySession
export const selectIsPolling = (state: RootState) => selectDetails(state).isPolling
export const selectPollingIdentitySession = (state: RootState) =>
  selectDetails(state).pollingIdentitySession
/** The need for an identity check, or the check itself, is being asked about. */
export const selectIsIdentityLoading = (state: RootState) => selectDetails(state).isLoading
export const selectBookingDetailsError = (state: RootState) => selectDetails(state).errorMessage

const selectHostRules = (state: RootState) => state.createBooking.hostRules
export const selectAcceptAgreement = (state: RootState) => selectHostRules(state).acceptAgreement
export const selectSocialEventsPolicy = (state: RootState) =>
  selectHostRules(state).socialEventsPolicy
export const selectSocialEventsPolicyLoader = (state: RootState) => selectHostRules(state).isLoading

const selectCheckout = (state: RootState) => state.createBooking.checkout
export const selectIsLoading = (state: RootState) => selectCheckout(state).isLoading
export const selectUseStripePaymentSheet = (state: RootState) =>
  selectCheckout(state).useStripePaymentSheet
export const selectStripePaymentAnalytic = (state: RootState) =>
  selectCheckout(state).stripePaymentAnalytic
export const selectIsPlatformPayMethod = (state: RootState) =>
  selectCheckout(state).isPlatformPayMethod
export const selectIsPlatformPayMethodAvailable = (state: RootState) =>
  selectCheckout(state).isPlatformPayPaymentAvailable
export const selectIsKlarnaPayMethodAvailable = (state: RootState) =>
  selectCheckout(state).isKlarnaAvailable
export const selectIsKlarnaPayMethod = (state: RootState) => selectCheckout(state).isKlarnaPayMethod
export const selectApplyCreditsStatus = (state: RootState) => selectCheckout(state).applyCredits
export const selectIsFraudNoAuth = (state: RootState) => selectCheckout(state).isFraudNoAuth

const selectBilling = (state: RootState) => state.createBooking.billingDetails
export const selectSelectedBillingCountry = (state: RootState) =>
  selectBilling(state).selectedBillingCountry
export const selectSelectedBillingState = (state: RootState) =>
  selectBilling(state).selectedBillingState
export const selectBillingAutoSaved = (state: RootState) => selectBilling(state).billingAutoSaved
export const selectBillingUserUpdated = (state: RootState) =>
  selectBilling(state).billingUserUpdated
