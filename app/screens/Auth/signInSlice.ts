/*
 * Holds the status of the sign-in in progress. The four request actions share one reducer, so the
 * state doesn't tell which provider was chosen; only the action type does.
 */
import { createSlice } from '@reduxjs/toolkit'
import { SUCCESS } from 'app/basics/constants'
import { startAuth, failAuth, abandonAuth, initialAuth } from './authStatus'

const signInSlice = createSlice({
  name: 'signIn',
  initialState: initialAuth,
  reducers: {
    // Assigning to the draft is fine here, as Redux Toolkit turns it into a new state.
    signInSuccess(state) {
      state.status = SUCCESS
    },
    signInFailure: failAuth,
    leaveSignIn: abandonAuth,
    signInWithAppleRequest: startAuth,
    signInWithGoogleRequest: startAuth,
    signInWithFacebookRequest: startAuth,
    signInWithCorvantiaRequest: startAuth,
  },
})

export const {
  leaveSignIn,
  signInFailure,
  signInSuccess,
  signInWithAppleRequest,
  signInWithCorvantiaRequest,
  signInWithFacebookRequest,
  signInWithGoogleRequest,
} = signInSlice.actions

export const signInReducer = signInSlice.reducer
