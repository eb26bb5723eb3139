/*
 * Ties the actions of the booking steps to the sagas that do their work, in three lists for
 * identity, booking and billing. The effects are only descriptions made when the module loads, and
 * nothing listens until a running saga yields them. The choice of helper decides what a repeated
 * action does: `takeLatest` cancels the run before it, whereas `takeEvery` lets both go on.
 */
import { takeEvery, takeLatest } from 'redux-saga/effects'
import { processBilling } from 'app/records/bookingInProgress/billingSlice'
import {
  createIdentitySessionRequest,
  pollIdentitySessionRequest,
  updateGuestNeedsVerificationRequest,
} from 'app/records/bookingInProgress/bookingDetailsSlice'
import {
  applyCorvantiaCredits,
  createBooking,
  getStripeConfigsRequest,
} from 'app/records/bookingInProgress/checkoutSlice'
import { clearCreateBookingFields } from 'app/records/bookingInProgress/clearCreateBookingFields'
import { getSocialEventsPolicy } from 'app/records/bookingInProgress/hostRulesSlice'
import { discardHostMessagesWorker } from 'app/records/bookingInProgress/messageForms'
import {
  getBookingPricing,
  getBookingPricingNew,
} from 'app/records/bookingInProgress/reviewPricingSlice'
import { takeLatestByListing } from 'app/records/bookingInProgress/takeLatestByListing'
import {
  createBillingRequest,
  fetchBillingRequest,
  fetchVatRequest,
  updateBillingRequest,
} from 'app/records/fees/feesSlice'
import { recordClosed } from 'app/services/state/keptById'
import type { Watchers } from 'app/session/watchers'
import {
  createBillingAddress,
  fetchBillingAddress,
  fetchVatAddress,
  processBillingWorker,
  updateBillingAddress,
} from './billing/feesWorkers'
import { getSpaceCountryStatusWorker } from './billing/spaceCountryWorker'
import { getEventPolicyWorker } from './hostRules/getEventPolicyWorker'
import {
  createIdentitySessionWorker,
  getGuestNeedsVerificationRequest,
  pollIdentitySessionWorker,
} from './identity/identityWorkers'
import { fetchStripeConfigsAndCheckPlatformPay } from './payment/fetchStripeConfigsAndCheckPlatformPay'
import { requestBookingWorker } from './payment/requestBookingWorker'
import {
  applyCorvantiaCreditsWorker,
  collectQuoteWorker,
  getBookingPricingWorker,
} from './price/quoteWorkers'
import { getSpaceCountryStatusRequest } from './spaceCountrySlice'

/**
 * Creating a session and polling it are separate actions with separate watchers, so each one can
 * be repeated without starting the other's worker.
 */
export const identityVerificationSaga: Watchers = [
  takeLatestByListing(updateGuestNeedsVerificationRequest, getGuestNeedsVerificationRequest),
  takeLatestByListing(createIdentitySessionRequest, createIdentitySessionWorker),
  takeLatestByListing(pollIdentitySessionRequest, pollIdentitySessionWorker),
]

/**
 * Quote requests use `takeEvery`, so `collectQuoteWorker` starts for each of them and a newer
 * request doesn't cancel an older run. The array pattern in the last entry matches either action,
 * so host messages are handled both when the fields are cleared and when a record is closed.
 */
export const createBookingWatchers: Watchers = [
  takeEvery(getBookingPricingNew, collectQuoteWorker),
  takeLatestByListing(getBookingPricing, getBookingPricingWorker),
  takeLatestByListing(getSocialEventsPolicy, getEventPolicyWorker),
  takeLatestByListing(applyCorvantiaCredits, applyCorvantiaCreditsWorker),
  takeLatestByListing(getStripeConfigsRequest, fetchStripeConfigsAndCheckPlatformPay),
  // Bookings run in parallel: the next one doesn't cancel one whose card is still being authorised.
  takeEvery(createBooking, requestBookingWorker),
  takeEvery([clearCreateBookingFields, recordClosed], discardHostMessagesWorker),
]

/**
 * A repeated load replaces the one before it, so an outdated run can't go on to store its answer.
 * Creating and updating use `takeEvery`, because a cancelled run could miss the outcome of a save
 * that was already sent.
 */
export const billingSaga: Watchers = [
  takeLatest(fetchBillingRequest, fetchBillingAddress),
  takeEvery(createBillingRequest, createBillingAddress),
  takeEvery(updateBillingRequest, updateBillingAddress),
  takeLatest(fetchVatRequest, fetchVatAddress),
  takeLatest(getSpaceCountryStatusRequest, getSpaceCountryStatusWorker),
  takeLatestByListing(processBilling, processBillingWorker),
]
