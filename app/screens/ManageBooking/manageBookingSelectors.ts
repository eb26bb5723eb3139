import type { RootState } from 'app/session/rootState'
import { initialBooking } from './manageBookingSlice'

/** What is being done with a booking, and what is known of its payments. */
export const selectManagedBooking = (state: RootState, bookingId: string) =>
  state.manageBooking[bookingId] ?? initialBooking
export const selectOutstandingBalance = (state: RootState, bookingId: string) =>
  selectManagedBooking(state, bookingId).outstandingBalance
