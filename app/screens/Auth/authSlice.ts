import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { FAILURE, IDLE, LOADING, SUCCESS } from 'app/basics/constants'
import type { Session } from 'app/services/session/session'
import { startWorker } from 'app/services/state/requestReducers'
import type { RequestStatus } from 'app/services/state/requestStatus'
import type { AuthProviderName } from './authProvider'
import { getPasswordProblem, isValidEmail } from './authRules'
import { signInSuccess } from './signInSlice'
import { signUpSuccess } from './signUpSlice'

type AuthState = {
  /** The creation of the account at the stepper's e-mail step. */
  continueWithEmail: { status: RequestStatus }
  continueWithGoogleOneTap: { status: RequestStatus }
  /** The stored session has been restored at start-up. */
  authReady: boolean
  /** Signed in: there is a session with an access token. */
  isAuthorized: boolean
  /** The feature watchers are running. */
  isSagaReady: boolean
  /** The access token has been checked at start-up. */
  tokenResolved: boolean
  /** Counts the sessions that have ended since the start. Used as a key, it remounts what the user had open. */
  endedSessions: number
  email: { value: string; isValid: boolean }
  password: { value: string; isValid: boolean; errorMessage: string }
  unsubscribeEmail: boolean
  /** A sign-out has begun, and may wait for what the user has sent. */
  isLoggingOut: boolean
}

/** The data of the stepper's e-mail step, with which the account is created. */
type ConfirmedEmail = {
  email: string
  provider?: AuthProviderName
  providerId?: string
  token?: string
}

const emptyForm = {
  email: { value: '', isValid: false },
  password: { value: '', isValid: false, errorMessage: '' },
  unsubscribeEmail: false,
}

const initialState: AuthState = {
  continueWithEmail: { status: IDLE },
  continueWithGoogleOneTap: { status: IDLE },
  authReady: false,
  isAuthorized: false,
  isSagaReady: false,
  tokenResolved: false,
  endedSessions: 0,
  isLoggingOut: false,
  ...emptyForm,
}

const finishOneTap = (state: AuthState) => {
  state.continueWithGoogleOneTap = { status: SUCCESS }
}

const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    logoutRequest(state) {
      state.isLoggingOut = true
    },
    /** The user has signed in again before it was finished. */
    logoutInterrupted(state) {
      state.isLoggingOut = false
    },
    /** Carries the stepper's provider data to the worker. */
    continueWithEmailRequest(state, _action: PayloadAction<ConfirmedEmail>) {
      state.continueWithEmail = { status: LOADING }
    },
    continueWithEmailSuccess(state) {
      state.continueWithEmail = { status: SUCCESS }
    },
    continueWithEmailFailure(state, _action: PayloadAction<string | undefined>) {
      state.continueWithEmail = { status: FAILURE }
    },
    continueWithGoogleOneTapRequest(state) {
      state.continueWithGoogleOneTap = { status: LOADING }
    },
    continueWithGoogleOneTapFailure(state) {
      state.continueWithGoogleOneTap = { status: FAILURE }
    },
    setSession(state, { payload }: PayloadAction<Session | undefined>) {
      state.isAuthorized = Boolean(payload?.accessToken)
      // A renewed session is still the one that the user is signing out of.
      state.isLoggingOut &&= state.isAuthorized
    },
    setAuthReady(state, { payload }: PayloadAction<boolean>) {
      state.authReady = payload
    },
    changeEmail(state, { payload }: PayloadAction<string>) {
      // Phones add a space after an address that they suggest.
      const value = payload.trim()
      state.email = { value, isValid: isValidEmail(value) }
    },
    changePassword(state, { payload }: PayloadAction<string>) {
      const errorMessage = getPasswordProblem(payload)
      state.password = { value: payload, isValid: !errorMessage, errorMessage }
    },
    toggleUnsubscribeEmail(state) {
      state.unsubscribeEmail = !state.unsubscribeEmail
    },
    clearAuthFields(state) {
      Object.assign(state, emptyForm)
    },
    /** A user has signed in: the session workers load their data. */
    onUserChanged: startWorker<{
      session?: Pick<Session, 'ssoid' | 'accessToken'> | null
    }>(),
    sagaReady(state) {
      state.isSagaReady = true
    },
    refreshUser: startWorker(),
    /** The user may have signed in in another tab of the browser. */
    joinTabsRequest: startWorker(),
    setTokenResolved(state, _action: PayloadAction<boolean | undefined>) {
      state.tokenResolved = true
    },
  },
  extraReducers: (builder) =>
    builder.addCase(signInSuccess, finishOneTap).addCase(signUpSuccess, finishOneTap),
})

export const {
  changeEmail,
  changePassword,
  clearAuthFields,
  continueWithEmailFailure,
  continueWithEmailRequest,
  continueWithEmailSuccess,
  continueWithGoogleOneTapFailure,
  continueWithGoogleOneTapRequest,
  joinTabsRequest,
  logoutInterrupted,
  logoutRequest,
  onUserChanged,
  refreshUser,
  sagaReady,
  setAuthReady,
  setSession,
  setTokenResolved,
  toggleUnsubscribeEmail,
} = authSlice.actions

export const authReducer = authSlice.reducer
