import type { Watchers } from 'app/store/watchers'
import { emptyReducer } from 'app/services/emptyReducer'

export const checkoutReducers = {
  fees: emptyReducer,
  bookingAuth: emptyReducer,
}

export const identityVerificationSaga: Watchers = []

export const createBookingWatchers: Watchers = []

export const billingSaga: Watchers = []

export const bookingAuthSaga: Watchers = []
