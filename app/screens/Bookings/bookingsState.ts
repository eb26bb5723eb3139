import type { Watchers } from 'app/store/watchers'
import { bookingsReducer } from './bookingsSlice'
import { rsvpReducer } from './rsvpSlice'

export const bookingsReducers = {
  bookings: bookingsReducer,
  rsvps: rsvpReducer,
}

export const rsvpWatchers: Watchers = []

export const bookingsWatchers: Watchers = []
