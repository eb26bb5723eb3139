/*
 * Connects actions to the workers that handle them, as lists of redux-saga effects grouped by
 * feature. The effects are only descriptions: nothing listens until a saga runs them, and a store
 * can be started with just some of the lists. With takeLatest, a new action cancels the worker
 * that still runs for the previous one, while takeEvery lets such workers run side by side.
 */
import { fork, takeEvery, takeLatest } from 'redux-saga/effects'
import { getProfileSuccess } from 'app/session/profilesSlice'
import { sessionEnded } from 'app/session/sessionEnded'
import type { Watchers } from 'app/session/watchers'
import { continueWithEmailRequest, continueWithGoogleOneTapRequest } from './authSlice'
import { changeReferralId } from './authStepperSlice'
import { clearFollowedReferral } from './followedReferral'
import { markSagaReadyWorker } from './readyWorker'
import { getProfileReferrals, getReferralDetailRequest } from './referralsSlice'
import {
  getReferralDetailWorker,
  getReferralsWorker,
  storeReferralWorker,
} from './referralsWorkers'
import {
  loginWithApple,
  loginWithCorvantia,
  loginWithFacebook,
  loginWithGoogle,
  loginWithGoogleOneTap,
} from './signIn/signInWorkers'
import {
  signInWithAppleRequest,
  signInWithCorvantiaRequest,
  signInWithFacebookRequest,
  signInWithGoogleRequest,
} from './signInSlice'
import { continueWithEmailSaga } from './signUp/continueWithEmailWorker'
import {
  signUpWithApple,
  signUpWithCorvantia,
  signUpWithFacebook,
  signUpWithGoogle,
} from './signUp/signUpWorkers'
import {
  signUpWithAppleRequest,
  signUpWithCorvantiaRequest,
  signUpWithFacebookRequest,
  signUpWithGoogleRequest,
} from './signUpSlice'
import { setProfileTermsAccepted } from './termsSlice'
import { answerTermsWorker, getTermsWorker } from './termsWorkers'

export const referralsWatchers: Watchers = [
  takeLatest(getProfileReferrals, getReferralsWorker),
  takeLatest(getReferralDetailRequest, getReferralDetailWorker),
]

/**
 * A second answer or loaded profile must not cancel the work for the first, hence takeEvery.
 */
export const termsWatchers: Watchers = [
  takeEvery(getProfileSuccess, getTermsWorker),
  takeEvery(setProfileTermsAccepted, answerTermsWorker),
]

/**
 * Unlike the watchers, this runs once at the start and waits for no action.
 */
export const markSagaReady: Watchers = [fork(markSagaReadyWorker)]

/**
 * Each request has its own takeLatest, so a second Google request cancels the first one, but not a
 * pending Apple request.
 */
export const signInWatchers: Watchers = [
  takeLatest(signInWithCorvantiaRequest, loginWithCorvantia),
  takeLatest(signInWithAppleRequest, loginWithApple),
  takeLatest(signInWithFacebookRequest, loginWithFacebook),
  takeLatest(signInWithGoogleRequest, loginWithGoogle),
  takeLatest(continueWithGoogleOneTapRequest, loginWithGoogleOneTap),
]

export const continueWithEmailWatcher: Watchers = [
  takeLatest(continueWithEmailRequest, continueWithEmailSaga),
]

/**
 * The last two entries maintain the stored referral, so a store that is started without this list
 * neither saves nor clears it.
 */
export const signUpWatchers: Watchers = [
  takeLatest(signUpWithCorvantiaRequest, signUpWithCorvantia),
  takeLatest(signUpWithFacebookRequest, signUpWithFacebook),
  takeLatest(signUpWithAppleRequest, signUpWithApple),
  takeLatest(signUpWithGoogleRequest, signUpWithGoogle),
  takeEvery(changeReferralId, storeReferralWorker),
  takeEvery(sessionEnded, clearFollowedReferral),
]
