import { createAction } from '@reduxjs/toolkit'
import { fork, takeLatest, throttle } from 'redux-saga/effects'
import { put } from 'typed-redux-saga'
import {
  choosePlace,
  clearSearch,
  getAllFiltersRequest,
  getDefaultTimesByActivityRequest,
  getSearchIdle,
  getSearchRequest,
} from 'app/records/search/searchSlice'
import { saveLocation } from 'app/services/places/savedLocation'
import { cancelOn } from 'app/services/state/cancelOn'
import type { Watchers } from 'app/session/watchers'
import { getPlaces, type PlacesQuery } from './placesSlice'
import { searchListingsPricesRequest } from './searchListingsPricesSlice'
import * as workers from './searchWorkers'

/** Each of them makes the answer of a running search outdated. */
const newSearch = [getSearchIdle, clearSearch, getSearchRequest]

export const searchWatchers: Watchers = [
  throttle(500, getSearchRequest, cancelOn(newSearch, workers.getSearchRequestWorker)),
  takeLatest(getAllFiltersRequest, workers.getAllFiltersRequestWorker),
  fork(workers.followActivities),
]

/** Saves the place that the start itself chooses, too. */
export const savedPlaceWatcher: Watchers = [
  takeLatest(choosePlace, ({ payload }) => saveLocation(payload)),
]

export const defaultTimesWatchers: Watchers = [
  takeLatest(getDefaultTimesByActivityRequest, workers.getDefaultTimesByActivityRequestWorker),
]

/** Of all that is typed, what is looked up. */
const lookUpPlaces = createAction<PlacesQuery>('places/lookUpPlaces')

export const placesWatchers: Watchers = [
  throttle(1000, getPlaces, function* ({ payload }) {
    yield* put(lookUpPlaces(payload))
  }),
  takeLatest(lookUpPlaces, workers.getPlacesWorker),
]

export const searchListingsPricesWatchers: Watchers = [
  takeLatest(searchListingsPricesRequest, workers.searchListingsPricesWorker),
]
