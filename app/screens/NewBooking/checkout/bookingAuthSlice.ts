import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { BookingAuthKind } from 'app/screens/NewBooking/bookingAuthType'

/** A booking whose card authorisation or new state is being waited for. */
export type BookingAuthRequest = {
  controlId: string
  /** A booking request of the checkout is waited for by its own worker. */
  bookingType: Exclude<BookingAuthKind, 'bookingRequest'>
}

const initialState = {}

/** Holds nothing: its actions start the waiting. */
export const bookingAuthSlice = createSlice({
  name: 'bookingAuth',
  initialState,
  reducers: {
    checkCCState(_state, _action: PayloadAction<BookingAuthRequest>) {},
    checkRequestStatus(_state, _action: PayloadAction<BookingAuthRequest>) {},
    resetBookingAuth: () => initialState,
  },
})

export const { checkCCState, checkRequestStatus, resetBookingAuth } = bookingAuthSlice.actions

export const bookingAuthReducer = bookingAuthSlice.reducer
