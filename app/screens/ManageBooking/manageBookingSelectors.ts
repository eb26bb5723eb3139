import type { RootState } from 'app/session/rootState'
import { findManagedBooking } from './manageBookingSlice'

/** What is being done with a booking, and what is known of its payments. */
export const selectManagedBooking = (state: RootState, bookingId: string) =>
  findManagedBooking(state.manageBooking, bookingId)
export const selectContractSnapshot = (state: RootState, bookingId: string) =>
  selectManagedBooking(state, bookingId).contractSnapshot
export const selectOutstandingBalance = (state: RootState, bookingId: string) =>
  selectManagedBooking(state, bookingId).outstandingBalance

export const selectChosenAddOn = (state: RootState) => state.manageBooking.chosenAddOn
export const selectReviewableBookingIds = (state: RootState) =>
  state.manageBooking.reviewableBookingIds
export const selectAppReviewed = (state: RootState) => state.manageBooking.isAppRated
