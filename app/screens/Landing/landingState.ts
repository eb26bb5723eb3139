/*
 * Connects the home screen's actions to the sagas that answer them, in lists grouped by when or
 * for what they run. takeLatest cancels the running worker when its action comes again, while
 * takeEvery lets each one finish. The end of a session leads back into the same path as the start,
 * through initializeLandingScreen.
 */
import { fork, takeEvery, takeLatest } from 'redux-saga/effects'
import { call, put } from 'typed-redux-saga'
import { addRecentlyViewedListing } from 'app/records/listings/recentlyViewed'
import { searchMade } from 'app/records/search/searchMade'
import { onUserChanged } from 'app/screens/Auth/authSlice'
import { getEnvUserSettingsSuccess } from 'app/session/envSlice'
import { sessionEnded } from 'app/session/sessionEnded'
import { getUsersLocationSuccess } from 'app/session/userSlice'
import type { Watchers } from 'app/session/watchers'
import { getMiCImagesWorker } from './guestPhotosWorker'
import {
  getMiCImages,
  getNudges,
  getPopularListings,
  initializeLandingScreen,
  refreshNudges,
} from './landingSlice'
import { initializeLandingScreenWorker } from './landingStart'
import { getNudgesWorker } from './nudgesWorker'
import { getPopularListingsWorker, reloadInNewLanguage } from './popularListingsWorker'
import {
  addRecentlyViewedListingWorker,
  getInitialRecentlyViewedListings,
} from './recentlyViewedWorkers'
import { forgetRecentSearch, getInitialUseType, saveRecentSearch } from './recentSearchWorkers'
import { moveToUsersCity } from './usersCityWorker'

/**
 * Searches use takeEvery, so saving one isn't cancelled by the next.
 */
export const landingWatchers: Watchers = [
  takeLatest(addRecentlyViewedListing, addRecentlyViewedListingWorker),
  takeEvery(searchMade, saveRecentSearch),
  takeLatest(initializeLandingScreen, initializeLandingScreenWorker),
  takeLatest(getEnvUserSettingsSuccess, getInitialUseType),
  takeLatest(getMiCImages, getMiCImagesWorker),
  takeLatest(onUserChanged, getInitialRecentlyViewedListings),
]

/** The next user of the phone starts with the home screen of a new guest. */
function* reloadHomeWorker() {
  // The call blocks until the old search is forgotten. In the other order, getInitialUseType could
  // run for the next user while that search is still there.
  yield* call(forgetRecentSearch)
  yield* put(initializeLandingScreen())
}

/** These run from the start of the app, with or without a session. */
export const homeWatchers: Watchers = [
  takeEvery(sessionEnded, reloadHomeWorker),
  takeEvery(getUsersLocationSuccess, moveToUsersCity),
]

/**
 * The fork isn't tied to an action: it starts together with the list and runs beside it.
 */
export const popularListingsWatchers: Watchers = [
  takeLatest(getPopularListings, getPopularListingsWorker),
  fork(reloadInNewLanguage),
]

/**
 * Both actions share one takeLatest, so a refresh and a full load cancel each other. With a
 * watcher each, both could run at once and the older result could arrive last.
 */
export const nudgesWatchers: Watchers = [takeLatest([getNudges, refreshNudges], getNudgesWorker)]
