import { takeEvery } from 'redux-saga/effects'
import { takeLatestOf } from 'app/services/state/takeLatestOf'
import type { Watchers } from 'app/session/watchers'
import {
  getListing,
  getListingReviews,
  listingRecordsReducer,
  listingsReducer,
} from './listingsSlice'
import {
  getListingReviewsWorker,
  getListingWorker,
  getPriceEstimateWorker,
} from './listingsWorkers'
import { getPriceEstimate, priceEstimatesReducer } from './priceEstimateSlice'

export const listingsReducers = {
  listings: listingsReducer,
  listingRecords: listingRecordsReducer,
  priceEstimates: priceEstimatesReducer,
}

/** They read what screens of several features show of a listing. */
export const listingsWatchers: Watchers = [
  takeLatestOf(getListing, ({ payload }) => payload._id, getListingWorker),
  takeEvery(getListingReviews, getListingReviewsWorker),
  takeLatestOf(getPriceEstimate, ({ payload }) => payload.listingId, getPriceEstimateWorker),
]
