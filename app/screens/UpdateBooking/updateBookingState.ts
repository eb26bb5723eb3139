import type { Watchers } from 'app/session/watchers'
import { updateBookingReducer } from './updateBookingSlice'

export const updateBookingReducers = {
  updateBooking: updateBookingReducer,
}

export const updateBookingWatchers: Watchers = []
