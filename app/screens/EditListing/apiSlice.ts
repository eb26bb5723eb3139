/*
 * Tracks whether a save is running and which message it left.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** The save in progress, and why the last one failed. */
export const APISlice = createSlice({
  name: 'edit_listing/api',
  initialState: { isLoading: false, message: '' },
  reducers: {
    startLoading(state) {
      state.isLoading = true
    },
    // Loading and message are independent: a message outlasts the end of the save until it is
    // replaced or clearMessage is dispatched.
    finishLoading(state) {
      state.isLoading = false
    },
    setMessage(state, { payload }: PayloadAction<string>) {
      state.message = payload
    },
    clearMessage(state) {
      state.message = ''
    },
  },
})

export const { startLoading, finishLoading, setMessage, clearMessage } = APISlice.actions
