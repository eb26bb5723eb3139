import { fork, takeLatest } from 'redux-saga/effects'
import type { Watchers } from 'app/store/watchers'
import { authReducer } from './authSlice'
import { authStepperReducer } from './authStepperSlice'
import { markSagaReadyWorker } from './readyWorker'
import { signInReducer, signInWithCorvantiaRequest } from './signInSlice'
import { loginWithCorvantia } from './signInWorkers'
import { signUpReducer, signUpWithCorvantiaRequest } from './signUpSlice'
import { signUpWithCorvantia } from './signUpWorkers'

export const authReducers = {
  auth: authReducer,
  signIn: signInReducer,
  signUp: signUpReducer,
  authStepper: authStepperReducer,
}

export const markSagaReady: Watchers = [fork(markSagaReadyWorker)]

export const signInWatchers: Watchers = [takeLatest(signInWithCorvantiaRequest, loginWithCorvantia)]

export const continueWithEmailWatcher: Watchers = []

export const signUpWatchers: Watchers = [
  takeLatest(signUpWithCorvantiaRequest, signUpWithCorvantia),
]
