import { takeEvery, takeLatest } from 'redux-saga/effects'
import { takeLatestOf } from 'app/services/state/takeLatestOf'
import type { Watchers } from 'app/session/watchers'
import {
  getListing,
  getListingReviews,
  getPriceEstimate,
  listingsReducer,
  setRwgToken,
} from 'app/records/listings/listingsSlice'
import {
  getListingReviewsWorker,
  getListingWorker,
  getPriceEstimateWorker,
  handleRwgToken,
} from './listingWorkers'
import {
  getRecommendedListingsRequest,
  recommendedListingsReducer,
} from './recommendedListingsSlice'
import { getRecommendedListings } from './similar/recommendedListingsWorkers'

export const listingReducers = {
  listings: listingsReducer,
  recommendedListings: recommendedListingsReducer,
}

export const listingsWatchers: Watchers = [
  takeLatestOf(getPriceEstimate, ({ payload }) => payload.listingId, getPriceEstimateWorker),
  takeEvery(getListing, getListingWorker),
  takeEvery(getListingReviews, getListingReviewsWorker),
  takeLatest(setRwgToken, handleRwgToken),
  takeLatestOf(
    getRecommendedListingsRequest,
    ({ payload }) => payload.listingId,
    getRecommendedListings,
  ),
]
