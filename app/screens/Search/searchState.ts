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

/** Each of these makes the response of a pending search stale. */
const newSearch = [getSearchIdle, clearSearch, getSearchRequest]

export const searchWatchers: Watchers = [
  throttle(500, getSearchRequest, cancelOn(newSearch, workers.getSearchRequestWorker)),
  takeLatest(getAllFiltersRequest, workers.getAllFiltersRequestWorker),
  fork(workers.relocalizeSearch),
]

/** Runs from the start of the app, so that it also saves a place chosen during start-up. */
export const savedPlaceWatcher: Watchers = [
  takeLatest(choosePlace, ({ payload }) => saveLocation(payload)),
]

export const defaultTimesWatchers: Watchers = [
  takeLatest(getDefaultTimesByActivityRequest, workers.getDefaultTimesByActivityRequestWorker),
]

/** Dispatched for the throttled part of `getPlaces`, not for every keystroke. */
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
