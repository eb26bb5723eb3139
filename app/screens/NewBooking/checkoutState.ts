import { takeEvery, takeLatest } from 'redux-saga/effects'
import type { Action } from '@reduxjs/toolkit'
import type { OfListing } from './ofListing'
import { processBilling } from './billingSlice'
import {
  createIdentitySessionRequest,
  pollIdentitySessionRequest,
  updateGuestNeedsVerificationRequest,
} from './bookingDetailsSlice'
import { applyCorvantiaCredits, createBooking, getStripeConfigsRequest } from './checkoutSlice'
import { getBookingPricing, getBookingPricingNew } from './reviewPricingSlice'
import { takeLatestOf } from 'app/services/state/takeLatestOf'
import type { Watchers } from 'app/session/watchers'
import { bookingAuthReducer, checkCCState, checkRequestStatus } from './checkout/bookingAuthSlice'
import {
  type BookingAuthFlows,
  checkCCStateInterval,
  checkRequestUpdateStatusInterval,
  followFlow,
} from './bookingAuthWorkers'
import {
  createBillingRequest,
  feesReducer,
  fetchBillingRequest,
  fetchVatRequest,
  updateBillingRequest,
} from './feesSlice'
import {
  createBillingAddress,
  fetchBillingAddress,
  fetchVatAddress,
  processBillingWorker,
  updateBillingAddress,
} from './checkout/feesWorkers'
import { getSocialEventsPolicy } from './checkout/hostRulesSlice'
import {
  createIdentitySessionWorker,
  getGuestNeedsVerificationRequest,
  pollIdentitySessionWorker,
} from './checkout/identityWorkers'
import { requestBookingWorker } from './payment/requestBookingWorker'
import {
  applyCorvantiaCreditsWorker,
  fetchStripeConfigsAndCheckPlatformPay,
  collectQuoteRequest,
  getBookingPricingWorker,
  getEventPolicyWorker,
} from './checkout/quoteWorkers'

/** The latest of these actions about each listing. */
const takeLatestOfListing = <A extends OfListing>(
  pattern: { match: (action: Action) => action is A },
  worker: (action: A) => Generator,
) => takeLatestOf(pattern, ({ payload }) => payload.listingId, worker)

export const checkoutReducers = {
  fees: feesReducer,
  bookingAuth: bookingAuthReducer,
}

export const identityVerificationSaga: Watchers = [
  takeLatest(updateGuestNeedsVerificationRequest, getGuestNeedsVerificationRequest),
  takeLatest(createIdentitySessionRequest, createIdentitySessionWorker),
  takeLatest(pollIdentitySessionRequest, pollIdentitySessionWorker),
]

export const createBookingWatchers: Watchers = [
  takeEvery(getBookingPricingNew, collectQuoteRequest),
  takeLatestOfListing(getBookingPricing, getBookingPricingWorker),
  takeLatestOfListing(getSocialEventsPolicy, getEventPolicyWorker),
  takeLatestOfListing(applyCorvantiaCredits, applyCorvantiaCreditsWorker),
  takeLatestOfListing(getStripeConfigsRequest, fetchStripeConfigsAndCheckPlatformPay),
  // The next booking neither ends nor waits for one whose card is still being checked.
  takeEvery(createBooking, requestBookingWorker),
]

export const billingSaga: Watchers = [
  takeLatest(fetchBillingRequest, fetchBillingAddress),
  takeEvery(createBillingRequest, createBillingAddress),
  takeEvery(updateBillingRequest, updateBillingAddress),
  takeLatest(fetchVatRequest, fetchVatAddress),
  takeLatest(processBilling, processBillingWorker),
]

/** The flows belong to features above this one, and are read when the first of them is followed. */
export const bookingAuthSaga = (getFlows: () => BookingAuthFlows): Watchers => [
  takeLatest(checkCCState, (trigger) => followFlow(trigger, getFlows(), checkCCStateInterval)),
  takeLatest(checkRequestStatus, (trigger) =>
    followFlow(trigger, getFlows(), checkRequestUpdateStatusInterval),
  ),
]
