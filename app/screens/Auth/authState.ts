import type { Watchers } from 'app/store/watchers'
import { emptyReducer } from 'app/services/emptyReducer'

export const authReducers = {
  auth: emptyReducer,
  signIn: emptyReducer,
  signUp: emptyReducer,
  authStepper: emptyReducer,
}

export const markSagaReady: Watchers = []

export const signInWatchers: Watchers = []

export const continueWithEmailWatcher: Watchers = []

export const signUpWatchers: Watchers = []
