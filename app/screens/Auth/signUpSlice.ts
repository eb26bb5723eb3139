import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { SUCCESS } from 'app/services/values/constants'
import { begin, fail, idle, leave, noAttempt } from './attemptStatus'
import type { AuthProviderName } from './authProvider'
import { signInSuccess } from './signInSlice'

/** What a provider told about the new user; the stepper starts from it. */
type SignedUpUser = {
  username?: string
  provider?: AuthProviderName
  provider_id?: string
  token?: string
}

export const signUpSlice = createSlice({
  name: 'signUp',
  initialState: noAttempt,
  reducers: {
    signUpSuccess(state, _action: PayloadAction<SignedUpUser>) {
      state.status = SUCCESS
    },
    signUpFailure: fail,
    leaveSignUp: leave,
    signUpWithAppleRequest: begin,
    signUpWithGoogleRequest: begin,
    signUpWithFacebookRequest: begin,
    signUpWithCorvantiaRequest: begin,
  },
  // Signing up with an existing account ends as a sign-in.
  extraReducers: (builder) => builder.addCase(signInSuccess, idle),
})

export const {
  leaveSignUp,
  signUpFailure,
  signUpSuccess,
  signUpWithAppleRequest,
  signUpWithCorvantiaRequest,
  signUpWithFacebookRequest,
  signUpWithGoogleRequest,
} = signUpSlice.actions

export const signUpReducer = signUpSlice.reducer
