import { takeEvery } from 'redux-saga/effects'
import { takeLatestOf } from 'app/services/state/takeLatestOf'
import type { Watchers } from 'app/session/watchers'
import { getListing, getListingReviews } from './listingsSlice'
import {
  getListingReviewsWorker,
  getListingWorker,
  getPriceEstimateWorker,
} from './listingsWorkers'
import { getPriceEstimate } from './priceEstimateSlice'

/** Watchers that read what screens of several features show of a listing. */
export const listingsWatchers: Watchers = [
  takeLatestOf(getListing, ({ payload }) => payload._id, getListingWorker),
  takeEvery(getListingReviews, getListingReviewsWorker),
  takeLatestOf(getPriceEstimate, ({ payload }) => payload.listingId, getPriceEstimateWorker),
]
