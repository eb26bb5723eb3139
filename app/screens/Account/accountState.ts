/*
 * Connects the account's actions to the sagas that carry them out. The lists hold only effect
 * descriptions, so nothing listens until a store runs them, and a test can pick the groups it
 * needs. `takeEvery` lets the workers of repeated actions overlap, while `takeLatest` cancels the
 * one still running for the same watcher.
 */
import { takeEvery, takeLatest } from 'redux-saga/effects'
import { LANGUAGE_UPDATE_APP_LOCALE_ACTION } from 'app/screens/Auth/updateAppLocale'
import {
  getProfileRequest,
  getProfileTransactRequest,
  requestAccountDeletion,
  setPushPermissions,
  updateProfileRequest,
} from 'app/session/profilesSlice'
import { uploadPushTokenRequest } from 'app/session/push'
import { sessionEnded } from 'app/session/sessionEnded'
import { verifyProfile, verifyProfileCode } from 'app/session/userSlice'
import type { Watchers } from 'app/session/watchers'
import { deleteAccountWorker } from './help/deleteAccountWorker'
import { setPreferredLangRequest } from './languageSlice'
import {
  changeUserLangRequest,
  setLocaleAfterLogOut,
  setLocaleAfterSignUp,
} from './languageWorkers'
import { savePushPermissionsWorker, uploadPushTokenWorker } from './notifications/pushWorkers'
import { getNuxStatus, setNuxViewed } from './nuxSlice'
import { getNuxStatusWorker, setNuxViewedWorker } from './nuxWorkers'
import { updateProfileWorker } from './profileUpdateWorker'
import { getProfileTransactWorker, getProfileWorker } from './profileWorkers'
import {
  getOwedReviews,
  getProfileReviews,
  snoozeProfileReview,
  submitProfileReview,
} from './reviewsSlice'
import {
  getOwedReviewsWorker,
  getProfileReviewsWorker,
  snoozeReviewWorker,
  submitReviewWorker,
} from './reviewWorkers'
import { checkCodeWorker, requestCodeWorker } from './verificationWorkers'

/**
 * Profiles load with `takeEvery`, because requests for different users must all finish: with
 * `takeLatest`, opening another user's profile would cancel the load of the own one. The arrow
 * function passes `true` to its worker, which would otherwise get the action as its first
 * argument.
 */
export const profileWatchers: Watchers = [
  takeEvery(getProfileRequest, getProfileWorker),
  takeLatest(getProfileTransactRequest, () => getProfileTransactWorker(true)),
  takeEvery(updateProfileRequest, updateProfileWorker),
  takeEvery(requestAccountDeletion, deleteAccountWorker),
  takeLatest(uploadPushTokenRequest, uploadPushTokenWorker),
  takeEvery(setPushPermissions, savePushPermissionsWorker),
  takeLatest(getProfileReviews, getProfileReviewsWorker),
  takeLatest(getOwedReviews, getOwedReviewsWorker),
  takeEvery(submitProfileReview, submitReviewWorker),
  takeEvery(snoozeProfileReview, snoozeReviewWorker),
  takeEvery(getNuxStatus, getNuxStatusWorker),
  takeEvery(setNuxViewed, setNuxViewedWorker),
]

/**
 * A newer request or check cancels the worker of the older one, so only the latest goes on to
 * report a result.
 */
export const verificationWatchers: Watchers = [
  takeLatest(verifyProfile, requestCodeWorker),
  takeLatest(verifyProfileCode, checkCodeWorker),
]

/**
 * Of two quick choices only the last worker finishes. The two watchers are independent and don't
 * cancel each other.
 */
export const languageWatchers: Watchers = [
  takeLatest(setPreferredLangRequest, changeUserLangRequest),
  takeLatest(LANGUAGE_UPDATE_APP_LOCALE_ACTION, setLocaleAfterSignUp),
]

/** A group of its own: it runs when a session ends, which cancels the watchers of the features. */
export const localeAfterLogOutWatcher: Watchers = [takeLatest(sessionEnded, setLocaleAfterLogOut)]
