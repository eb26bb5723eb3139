import { fork } from 'redux-saga/effects'
import type { Watchers } from 'app/store/watchers'
import { authReducer } from './authSlice'
import { authStepperReducer } from './authStepperSlice'
import { markSagaReadyWorker } from './readyWorker'
import { signInReducer } from './signInSlice'
import { signUpReducer } from './signUpSlice'

export const authReducers = {
  auth: authReducer,
  signIn: signInReducer,
  signUp: signUpReducer,
  authStepper: authStepperReducer,
}

export const markSagaReady: Watchers = [fork(markSagaReadyWorker)]

export const signInWatchers: Watchers = []

export const continueWithEmailWatcher: Watchers = []

export const signUpWatchers: Watchers = []
