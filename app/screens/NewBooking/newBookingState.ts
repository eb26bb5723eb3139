import type { Middleware } from '@reduxjs/toolkit'
import { emptyReducer } from 'app/services/emptyReducer'

export const newBookingReducers = {
  createBooking: emptyReducer,
}

/** They see each action on its way to the store. */
export const newBookingListeners: Middleware[] = []
