import type { RootState } from 'app/session/rootState'
import { initialBooking } from './manageBookingSlice'

/** Returns the initial state if the store has none for the booking. */
export const selectManagedBooking = (state: RootState, bookingId: string) =>
  state.manageBooking[bookingId] ?? initialBooking
export const selectOutstandingBalance = (state: RootState, bookingId: string) =>
  selectManagedBooking(state, bookingId).outstandingBalance
