import type { Watchers } from 'app/store/watchers'
import { emptyReducer } from 'app/services/emptyReducer'

export const updateBookingReducers = {
  updateBooking: emptyReducer,
}

export const updateBookingWatchers: Watchers = []
