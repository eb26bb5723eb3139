import { takeEvery } from 'redux-saga/effects'
import { takeLatestById } from 'app/services/state/takeLatestById'
import type { Watchers } from 'app/session/watchers'
import { getListing, getListingReviews } from './listingsSlice'
import {
  getListingReviewsWorker,
  getListingWorker,
  getPriceEstimateWorker,
} from './listingsWorkers'
import { getPriceEstimate } from './priceEstimateSlice'

/** Watchers that load the data of listings for several features. */
export const listingsWatchers: Watchers = [
  takeLatestById(getListing, ({ payload }) => payload._id, getListingWorker),
  takeEvery(getListingReviews, getListingReviewsWorker),
  takeLatestById(getPriceEstimate, ({ payload }) => payload.listingId, getPriceEstimateWorker),
]
