import type { Watchers } from 'app/store/watchers'
import { manageBookingReducer } from './manageBookingSlice'

export const manageBookingReducers = {
  manageBooking: manageBookingReducer,
}

export const manageBookingWatchers: Watchers = []
