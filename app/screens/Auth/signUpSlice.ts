/*
 * Holds the status of a sign-up in Redux, using the auth status helpers for its initial state and
 * nearly all its transitions. The provider requests share startAuth as their reducer. A sign-in
 * that succeeds also closes a running sign-up, because signInSuccess from the other slice is
 * handled here too.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { SUCCESS } from 'app/basics/constants'
import type { AuthProviderName } from './authProvider'
import { startAuth, failAuth, finishAuth, abandonAuth, initialAuth } from './authStatus'
import { signInSuccess } from './signInSlice'

/** The provider's data about the new user: initial values for the stepper. */
type SignedUpUser = {
  username?: string
  provider?: AuthProviderName
  provider_id?: string
  token?: string
}

const signUpSlice = createSlice({
  name: 'signUp',
  initialState: initialAuth,
  reducers: {
    // Only the status changes. The payload is typed for other handlers of the action and isn't
    // kept in this state.
    signUpSuccess(state, _action: PayloadAction<SignedUpUser>) {
      state.status = SUCCESS
    },
    signUpFailure: failAuth,
    leaveSignUp: abandonAuth,
    signUpWithAppleRequest: startAuth,
    signUpWithGoogleRequest: startAuth,
    signUpWithFacebookRequest: startAuth,
    signUpWithCorvantiaRequest: startAuth,
  },
  // Signing up with an existing account ends as a sign-in.
  extraReducers: (builder) => builder.addCase(signInSuccess, finishAuth),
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
