import { createSlice } from '@reduxjs/toolkit'
import { SUCCESS } from 'app/services/values/constants'
import { begin, fail, idle, LOGOUT_REQUEST, noAttempt } from './attemptStatus'

export const signInSlice = createSlice({
  name: 'signIn',
  initialState: noAttempt,
  reducers: {
    signInSuccess(state) {
      state.status = SUCCESS
    },
    signInFailure: fail,
    signInWithAppleRequest: begin,
    signInWithGoogleRequest: begin,
    signInWithFacebookRequest: begin,
    signInWithCorvantiaRequest: begin,
  },
  extraReducers: (builder) => builder.addCase(LOGOUT_REQUEST, idle),
})

export const {
  signInFailure,
  signInSuccess,
  signInWithAppleRequest,
  signInWithCorvantiaRequest,
  signInWithFacebookRequest,
  signInWithGoogleRequest,
} = signInSlice.actions

export const signInReducer = signInSlice.reducer
