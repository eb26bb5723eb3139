import type { Watchers } from 'app/session/watchers'
import { bookingAuthReducer } from './bookingAuthSlice'
import { feesReducer } from './feesSlice'

export const checkoutReducers = {
  fees: feesReducer,
  bookingAuth: bookingAuthReducer,
}

export const identityVerificationSaga: Watchers = []

export const createBookingWatchers: Watchers = []

export const billingSaga: Watchers = []

export const bookingAuthSaga: Watchers = []
