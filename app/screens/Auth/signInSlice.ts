import { createSlice } from '@reduxjs/toolkit'
import { IDLE, LOADING, SUCCESS } from 'app/services/values/constants'
import { begin, fail, noAttempt } from './attemptStatus'

export const signInSlice = createSlice({
  name: 'signIn',
  initialState: noAttempt,
  reducers: {
    signInSuccess(state) {
      state.status = SUCCESS
    },
    signInFailure: fail,
    /** Nobody waits for the answer any more. */
    leaveSignIn(state) {
      if (state.status === LOADING) state.status = IDLE
    },
    signInWithAppleRequest: begin,
    signInWithGoogleRequest: begin,
    signInWithFacebookRequest: begin,
    signInWithCorvantiaRequest: begin,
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
