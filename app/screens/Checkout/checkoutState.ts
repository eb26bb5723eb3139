/*
 * Connects the actions of the checkout to the workers that carry them out, and gathers the two
 * reducers that hold fees and card authorisation. Screens dispatch an action, a watcher here
 * starts its worker, and results return to the store as further actions. Nearly all watchers keep
 * only the newest run, so the choice between `takeLatest` and `takeEvery` decides what happens to
 * work in progress when the same action comes again.
 */
import { takeEvery, takeLatest } from 'redux-saga/effects'
import { processBilling } from 'app/screens/NewBooking/billingSlice'
import {
  createIdentitySessionRequest,
  pollIdentitySessionRequest,
  updateGuestNeedsVerificationRequest,
} from 'app/screens/NewBooking/bookingDetailsSlice'
import {
  applyCorvantiaCredits,
  createBooking,
  getStripeConfigsRequest,
} from 'app/screens/NewBooking/checkoutSlice'
import { getBookingPricing, getBookingPricingNew } from 'app/screens/NewBooking/reviewPricingSlice'
import type { Watchers } from 'app/session/watchers'
import { bookingAuthReducer, checkCCState, checkRequestStatus } from './bookingAuthSlice'
import { checkCCStateInterval, checkRequestUpdateStatusInterval } from './bookingAuthWorkers'
import {
  createBillingRequest,
  feesReducer,
  fetchBillingRequest,
  fetchVatRequest,
  updateBillingRequest,
  updateGuestBillingForOfferReview,
} from './feesSlice'
import {
  createBillingAddress,
  fetchBillingAddress,
  fetchVatAddress,
  processBillingWorker,
  updateBillingAddress,
  updateGuestBillingForOfferReviewWorker,
} from './feesWorkers'
import { getSocialEventsPolicy } from './hostRulesSlice'
import {
  createIdentitySessionWorker,
  getGuestNeedsVerificationRequest,
  pollIdentitySessionWorker,
} from './identityWorkers'
import { requestBookingWorker } from './payment/requestBookingWorker'
import {
  applyCorvantiaCreditsWorker,
  fetchStripeConfigsAndCheckPlatformPay,
  getBookingPricingNewWorker,
  getBookingPricingWorker,
  getEventPolicyWorker,
} from './quoteWorkers'

/**
 * The keys become the names of the slices wherever these reducers are combined, so selectors
 * depend on them.
 */
export const checkoutReducers = {
  fees: feesReducer,
  bookingAuth: bookingAuthReducer,
}

/**
 * A new poll request cancels a worker that is still waiting out its delay, so two chains of
 * polling started by the same action don't run side by side.
 */
export const identityVerificationSaga: Watchers = [
  takeLatest(updateGuestNeedsVerificationRequest, getGuestNeedsVerificationRequest),
  takeLatest(createIdentitySessionRequest, createIdentitySessionWorker),
  takeLatest(pollIdentitySessionRequest, pollIdentitySessionWorker),
]

/**
 * If the guest changes something while a price is being fetched, the older worker is cancelled and
 * its late answer can't overwrite the newer one. The two pricing actions are watched separately,
 * so neither cancels the other.
 */
export const createBookingWatchers: Watchers = [
  takeLatest(getBookingPricingNew, getBookingPricingNewWorker),
  takeLatest(getBookingPricing, getBookingPricingWorker),
  takeLatest(getSocialEventsPolicy, getEventPolicyWorker),
  takeLatest(applyCorvantiaCredits, applyCorvantiaCreditsWorker),
  takeLatest(getStripeConfigsRequest, fetchStripeConfigsAndCheckPlatformPay),
  // The next booking neither ends nor waits for one whose card is still being checked.
  takeEvery(createBooking, requestBookingWorker),
]

/**
 * Cancelling stops the worker, not a request that has already left, so an address sent by an
 * earlier create or update may still be saved on the server.
 */
export const billingSaga: Watchers = [
  takeLatest(fetchBillingRequest, fetchBillingAddress),
  takeLatest(createBillingRequest, createBillingAddress),
  takeLatest(updateBillingRequest, updateBillingAddress),
  takeLatest(fetchVatRequest, fetchVatAddress),
  takeLatest(updateGuestBillingForOfferReview, updateGuestBillingForOfferReviewWorker),
  takeLatest(processBilling, processBillingWorker),
]

/**
 * These workers take the bare payload instead of the action, hence the small wrappers. Returning
 * the iterator lets the saga run it as part of the watched task, so a newer action cancels the
 * checks as well.
 */
export const bookingAuthSaga: Watchers = [
  takeLatest(checkCCState, ({ payload }) => checkCCStateInterval(payload)),
  takeLatest(checkRequestStatus, ({ payload }) => checkRequestUpdateStatusInterval(payload)),
]
