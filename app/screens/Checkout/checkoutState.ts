import { takeLatest } from 'redux-saga/effects'
import { processBilling } from 'app/screens/NewBooking/billingSlice'
import { updateGuestNeedsVerificationRequest } from 'app/screens/NewBooking/bookingDetailsSlice'
import { getBookingPricing, getBookingPricingNew } from 'app/screens/NewBooking/reviewPricingSlice'
import type { Watchers } from 'app/session/watchers'
import { bookingAuthReducer } from './bookingAuthSlice'
import {
  createBillingRequest,
  feesReducer,
  fetchBillingRequest,
  fetchVatRequest,
} from './feesSlice'
import {
  createBillingAddress,
  fetchBillingAddress,
  fetchVatAddress,
  processBillingWorker,
} from './feesWorkers'
import { getSocialEventsPolicy } from './hostRulesSlice'
import { getGuestNeedsVerificationRequest } from './identityWorkers'
import {
  getBookingPricingNewWorker,
  getBookingPricingWorker,
  getEventPolicyWorker,
} from './quoteWorkers'

export const checkoutReducers = {
  fees: feesReducer,
  bookingAuth: bookingAuthReducer,
}

export const identityVerificationSaga: Watchers = [
  takeLatest(updateGuestNeedsVerificationRequest, getGuestNeedsVerificationRequest),
]

export const createBookingWatchers: Watchers = [
  takeLatest(getBookingPricingNew, getBookingPricingNewWorker),
  takeLatest(getBookingPricing, getBookingPricingWorker),
  takeLatest(getSocialEventsPolicy, getEventPolicyWorker),
]

export const billingSaga: Watchers = [
  takeLatest(fetchBillingRequest, fetchBillingAddress),
  takeLatest(createBillingRequest, createBillingAddress),
  takeLatest(fetchVatRequest, fetchVatAddress),
  takeLatest(processBilling, processBillingWorker),
]

export const bookingAuthSaga: Watchers = []
