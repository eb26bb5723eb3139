import type { Watchers } from 'app/store/watchers'
import { updateBookingReducer } from './updateBookingSlice'

export const updateBookingReducers = {
  updateBooking: updateBookingReducer,
}

export const updateBookingWatchers: Watchers = []
