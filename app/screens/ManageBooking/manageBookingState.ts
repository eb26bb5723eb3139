import type { Watchers } from 'app/store/watchers'
import { emptyReducer } from 'app/services/emptyReducer'

export const manageBookingReducers = {
  manageBooking: emptyReducer,
}

export const manageBookingWatchers: Watchers = []
