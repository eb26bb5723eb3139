import { fork, takeLatest, throttle } from 'redux-saga/effects'
import { saveLocation } from 'app/services/places/savedLocation'
import type { Watchers } from 'app/session/watchers'
import { getPlaces, placesReducer } from './placesSlice'
import {
  searchListingsPricesReducer,
  searchListingsPricesRequest,
} from './searchListingsPricesSlice'
import { searchParamsForPricesReducer } from './searchParamsForPricesSlice'
import {
  choosePlace,
  getAllFiltersRequest,
  getDefaultTimesByActivityRequest,
  getSearchRequest,
  searchReducer,
} from 'app/records/search/searchSlice'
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

/** It keeps what the start itself chooses, too. */
export const savedPlaceWatcher: Watchers = [
  takeLatest(choosePlace, ({ payload }) => saveLocation(payload)),
]

export const defaultTimesWatchers: Watchers = [
  takeLatest(getDefaultTimesByActivityRequest, workers.getDefaultTimesByActivityRequestWorker),
]

export const placesWatchers: Watchers = [throttle(1000, getPlaces, workers.getPlaces)]

export const searchListingsPricesWatchers: Watchers = [
  takeLatest(searchListingsPricesRequest, workers.searchListingsPricesWorker),
]
