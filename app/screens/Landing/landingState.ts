import { takeLatest } from 'redux-saga/effects'
import { put } from 'typed-redux-saga'
import { logoutRequest } from 'app/screens/Auth/authSlice'
import { getEnvUserSettingsSuccess } from 'app/session/envSlice'
import type { Watchers } from 'app/session/watchers'
import { getMiCImagesWorker } from './guestPhotosWorker'
import {
  addRecentlyViewedListing,
  getMiCImages,
  getNudges,
  getNudgesSuccess,
  getPopularListings,
  getRecommendedListingsForIDSuccess,
  initializeLandingScreen,
  landingReducer,
  setNudgeSearch,
  setRecentlyViewedListings,
} from './landingSlice'
import { initializeLandingScreenWorker } from './landingStart'
import { getNudgesWorker } from './nudgesWorker'
import { getPopularListings as getPopularListingsWorker } from './popularListingsWorker'
import { addRecentlyViewedListing as addRecentlyViewedListingWorker } from './recentlyViewedWorkers'
import { getInitialUseType } from './recentSearchWorkers'

export const landingReducers = {
  landing: landingReducer,
}

/** The next user of the phone must not see what this one looked at. */
function* forgetGuest() {
  yield* put(setRecentlyViewedListings([]))
  yield* put(getRecommendedListingsForIDSuccess([]))
  yield* put(setNudgeSearch(undefined))
  yield* put(getNudgesSuccess({ mic: undefined }))
}

export const landingWatchers: Watchers = [
  takeLatest(addRecentlyViewedListing, addRecentlyViewedListingWorker),
  takeLatest(initializeLandingScreen, initializeLandingScreenWorker),
  takeLatest(getEnvUserSettingsSuccess, getInitialUseType),
  takeLatest(getMiCImages, getMiCImagesWorker),
  takeLatest(logoutRequest, forgetGuest),
]

export const popularListingsWatchers: Watchers = [
  takeLatest(getPopularListings, getPopularListingsWorker),
]

export const nudgesWatchers: Watchers = [takeLatest(getNudges, getNudgesWorker)]
