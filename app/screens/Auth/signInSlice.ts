import { createSlice } from '@reduxjs/toolkit'
import { SUCCESS } from 'app/basics/constants'
import { beginAttempt, failAttempt, leaveAttempt, noAttempt } from './attemptStatus'

const signInSlice = createSlice({
  name: 'signIn',
  initialState: noAttempt,
  reducers: {
    signInSuccess(state) {
      state.status = SUCCESS
    },
    signInFailure: failAttempt,
    leaveSignIn: leaveAttempt,
    signInWithAppleRequest: beginAttempt,
    signInWithGoogleRequest: beginAttempt,
    signInWithFacebookRequest: beginAttempt,
    signInWithCorvantiaRequest: beginAttempt,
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
