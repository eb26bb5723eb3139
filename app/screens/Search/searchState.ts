import { fork, takeLatest, throttle } from 'redux-saga/effects'
import type { Watchers } from 'app/session/watchers'
import { getPlaces, placesReducer } from './placesSlice'
import {
  searchListingsPricesReducer,
  searchListingsPricesRequest,
} from './searchListingsPricesSlice'
import { searchParamsForPricesReducer } from './searchParamsForPricesSlice'
import {
  getAllFiltersRequest,
  getDefaultTimesByActivityRequest,
  getSearchRequest,
  searchReducer,
} from './searchSlice'
import * as workers from './searchWorkers'

export const searchReducers = {
  search: searchReducer,
  searchListingsPrices: searchListingsPricesReducer,
  searchParamsForPrices: searchParamsForPricesReducer,
  places: placesReducer,
}

export const searchWatchers: Watchers = [
  throttle(500, getSearchRequest, workers.getSearchRequest),
  takeLatest(getAllFiltersRequest, workers.getAllFiltersRequest),
  fork(workers.followActivities),
]

export const defaultTimesWatchers: Watchers = [
  takeLatest(getDefaultTimesByActivityRequest, workers.getDefaultTimesByActivityRequestWorker),
]

export const placesWatchers: Watchers = [throttle(1000, getPlaces, workers.getPlaces)]

export const searchListingsPricesWatchers: Watchers = [
  takeLatest(searchListingsPricesRequest, workers.searchListingsPricesWorker),
]
