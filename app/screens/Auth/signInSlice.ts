import { createSlice } from '@reduxjs/toolkit'
import { SUCCESS } from 'app/services/values/constants'
import { begin, fail, leave, noAttempt } from './attemptStatus'

export const signInSlice = createSlice({
  name: 'signIn',
  initialState: noAttempt,
  reducers: {
    signInSuccess(state) {
      state.status = SUCCESS
    },
    signInFailure: fail,
    leaveSignIn: leave,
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
