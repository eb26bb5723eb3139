import { takeEvery, takeLatest } from 'redux-saga/effects'
import { LANGUAGE_UPDATE_APP_LOCALE_ACTION } from 'app/screens/Auth/updateAppLocale'
import {
  getCreditCardsRequest,
  getProfileCredits,
  getProfileListingsRequest,
  getProfileReferrals,
  getProfileRequest,
  getProfileSpacesRequest,
  getProfileSuccess,
  getProfileTransactRequest,
  getReferralDetailRequest,
  requestAccountDeletion,
  setProfileTermsAccepted,
  setPushPermissions,
  updateProfileRequest,
} from 'app/session/profilesSlice'
import { sessionEnded } from 'app/session/sessionEnded'
import type { Watchers } from 'app/session/watchers'
import { getProfileCreditCardsWorker, getProfileCreditsRequest } from './cardWorkers'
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
import { uploadPushTokenRequest } from './push'
import { getProfileListingsWorker, getProfileSpacesWorker } from './spaceWorkers'
import { userReducer, verifyProfile, verifyProfileCode } from './userSlice'
import { checkCodeWorker, requestCodeWorker } from './verificationWorkers'

export const accountReducers = {
  user: userReducer,
  language: languageReducer,
}

export const profileWatchers: Watchers = [
  takeEvery(getProfileRequest, getProfileWorker),
  takeEvery(getProfileListingsRequest, getProfileListingsWorker),
  takeLatest(getProfileSpacesRequest, getProfileSpacesWorker),
  takeLatest(getProfileTransactRequest, () => getProfileTransactWorker(true)),
  takeLatest(updateProfileRequest, updateProfileWorker),
  takeLatest(getProfileCredits, getProfileCreditsRequest),
  takeLatest(getProfileReferrals, getReferralsWorker),
  takeLatest(getReferralDetailRequest, getReferralDetailWorker),
  takeEvery(getProfileSuccess, getTermsWorker),
  takeEvery(setProfileTermsAccepted, answerTermsWorker),
  takeEvery(requestAccountDeletion, deleteAccountWorker),
  takeLatest(uploadPushTokenRequest, uploadPushTokenWorker),
  takeEvery(setPushPermissions, savePushPermissionsWorker),
  takeEvery(getCreditCardsRequest, getProfileCreditCardsWorker),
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
