import { takeEvery, takeLatest } from 'redux-saga/effects'
import { LANGUAGE_UPDATE_APP_LOCALE_ACTION } from 'app/screens/Auth/updateAppLocale'
import { getNuxStatus, setNuxViewed, nuxReducer } from './nuxSlice'
import {
  addNewCreditCardRequest,
  getCreditCardsRequest,
  getProfileCredits,
  getProfileListingsRequest,
  getProfileReferrals,
  getProfileRequest,
  getProfileReviews,
  getProfileSpacesRequest,
  getProfileSuccess,
  getProfileTransactRequest,
  getReferralDetailRequest,
  requestAccountDeletion,
  setProfileTermsAccepted,
  setPushPermissions,
  snoozeProfileReview,
  submitProfileReview,
  updateProfileRequest,
} from 'app/session/profilesSlice'
import { sessionEnded } from 'app/session/sessionEnded'
import type { Watchers } from 'app/session/watchers'
import {
  addNewCreditCardWorker,
  getProfileCreditCardsWorker,
  getProfileCreditsRequest,
} from './cardWorkers'
import { languageReducer, setPreferredLangRequest } from './languageSlice'
import {
  changeUserLangRequest,
  setLocaleAfterLogOut,
  setLocaleAfterSignUp,
} from './languageWorkers'
import {
  answerTermsWorker,
  deleteAccountWorker,
  getReferralDetailWorker,
  getReferralsWorker,
  getTermsWorker,
  savePushPermissionsWorker,
  uploadPushTokenWorker,
} from './profileSideWorkers'
import { updateProfileWorker } from './profileUpdateWorker'
import { getProfileTransactWorker, getProfileWorker } from './profileWorkers'
import { uploadPushTokenRequest } from 'app/session/push'
import { getProfileReviewsWorker, snoozeReviewWorker, submitReviewWorker } from './reviewWorkers'
import { getProfileListingsWorker, getProfileSpacesWorker } from './spaceWorkers'
import { getNuxStatusWorker, setNuxViewedWorker } from './tipWorkers'
import { userReducer, verifyProfile, verifyProfileCode } from 'app/session/userSlice'
import { checkCodeWorker, requestCodeWorker } from './verificationWorkers'

export const accountReducers = {
  user: userReducer,
  language: languageReducer,
  nux: nuxReducer,
}

export const profileWatchers: Watchers = [
  takeEvery(getProfileRequest, getProfileWorker),
  takeEvery(getProfileListingsRequest, getProfileListingsWorker),
  takeLatest(getProfileSpacesRequest, getProfileSpacesWorker),
  takeLatest(getProfileTransactRequest, () => getProfileTransactWorker(true)),
  takeEvery(updateProfileRequest, updateProfileWorker),
  takeLatest(getProfileCredits, getProfileCreditsRequest),
  takeLatest(getProfileReferrals, getReferralsWorker),
  takeLatest(getReferralDetailRequest, getReferralDetailWorker),
  takeEvery(getProfileSuccess, getTermsWorker),
  takeEvery(setProfileTermsAccepted, answerTermsWorker),
  takeEvery(requestAccountDeletion, deleteAccountWorker),
  takeLatest(uploadPushTokenRequest, uploadPushTokenWorker),
  takeEvery(setPushPermissions, savePushPermissionsWorker),
  takeEvery(getCreditCardsRequest, getProfileCreditCardsWorker),
  takeEvery(addNewCreditCardRequest, addNewCreditCardWorker),
  takeLatest(getProfileReviews, getProfileReviewsWorker),
  takeEvery(submitProfileReview, submitReviewWorker),
  takeEvery(snoozeProfileReview, snoozeReviewWorker),
  takeEvery(getNuxStatus, getNuxStatusWorker),
  takeEvery(setNuxViewed, setNuxViewedWorker),
]

export const verificationWatchers: Watchers = [
  takeLatest(verifyProfile, requestCodeWorker),
  takeLatest(verifyProfileCode, checkCodeWorker),
]

export const languageWatchers: Watchers = [
  takeLatest(setPreferredLangRequest, changeUserLangRequest),
  takeLatest(LANGUAGE_UPDATE_APP_LOCALE_ACTION, setLocaleAfterSignUp),
]

/** It waits for the end of a session, and so outlives it. */
export const localeAfterLogOutWatcher: Watchers = [takeLatest(sessionEnded, setLocaleAfterLogOut)]
