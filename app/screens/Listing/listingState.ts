import { takeEvery, takeLatest } from 'redux-saga/effects'
import type { Watchers } from 'app/store/watchers'
import {
  getListing,
  getListingReviews,
  getPriceEstimate,
  listingsReducer,
  setRwgToken,
} from './listingsSlice'
import {
  getListingReviewsWorker,
  getListingWorker,
  getPriceEstimateWorker,
  handleRwgToken,
} from './listingWorkers'
import { recommendedListingsReducer } from './recommendedListingsSlice'

export const listingReducers = {
  listings: listingsReducer,
  recommendedListings: recommendedListingsReducer,
}

export const listingsWatchers: Watchers = [
  takeLatest(getPriceEstimate, getPriceEstimateWorker),
  takeEvery(getListing, getListingWorker),
  takeLatest(getListingReviews, getListingReviewsWorker),
  takeLatest(setRwgToken, handleRwgToken),
]
