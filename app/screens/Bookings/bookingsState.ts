import type { Watchers } from 'app/store/watchers'
import { emptyReducer } from 'app/services/emptyReducer'

export const bookingsReducers = {
  bookings: emptyReducer,
  rsvps: emptyReducer,
}

export const rsvpWatchers: Watchers = []

export const bookingsWatchers: Watchers = []
