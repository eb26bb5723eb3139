import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { SUCCESS } from 'app/basics/constants'
import { beginAttempt, failAttempt, endAttempt, leaveAttempt, noAttempt } from './attemptStatus'
import type { AuthProviderName } from './authProvider'
import { signInSuccess } from './signInSlice'

/** What a provider told about the new user; the stepper starts from it. */
type SignedUpUser = {
  username?: string
  provider?: AuthProviderName
  provider_id?: string
  token?: string
}

const signUpSlice = createSlice({
  name: 'signUp',
  initialState: noAttempt,
  reducers: {
    signUpSuccess(state, _action: PayloadAction<SignedUpUser>) {
      state.status = SUCCESS
    },
    signUpFailure: failAttempt,
    leaveSignUp: leaveAttempt,
    signUpWithAppleRequest: beginAttempt,
    signUpWithGoogleRequest: beginAttempt,
    signUpWithFacebookRequest: beginAttempt,
    signUpWithCorvantiaRequest: beginAttempt,
  },
  // Signing up with an existing account ends as a sign-in.
  extraReducers: (builder) => builder.addCase(signInSuccess, endAttempt),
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
