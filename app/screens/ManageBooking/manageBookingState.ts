import type { Watchers } from 'app/session/watchers'
import { manageBookingReducer } from './manageBookingSlice'

export const manageBookingReducers = {
  manageBooking: manageBookingReducer,
}

export const manageBookingWatchers: Watchers = []
