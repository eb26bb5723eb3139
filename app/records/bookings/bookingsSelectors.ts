import { createSelector } from '@reduxjs/toolkit'
import { FAILURE, IDLE } from 'app/services/values/constants'
import type { RootState } from 'app/session/rootState'
import { type BookingListType, findCalendar } from './bookingsSlice'

const selectRecord = (state: RootState, bookingId: string | null) =>
  bookingId === null ? undefined : state.bookings.records[bookingId]

/** What was read last of a booking; null before the first answer. */
export const selectBooking = (state: RootState, bookingId: string) =>
  selectRecord(state, bookingId)?.booking ?? null
export const selectBookingStatus = (state: RootState, bookingId: string) =>
  selectBooking(state, bookingId)?.details?.obj_state ?? ''
export const selectBookingLoadStatus = (state: RootState, bookingId: string) =>
  selectRecord(state, bookingId)?.status ?? IDLE
/** Whether the last load of this booking has failed. */
export const selectHasBookingFailed = (state: RootState, bookingId: string) =>
  selectBookingLoadStatus(state, bookingId) === FAILURE

export const selectActiveBooking = (state: RootState) =>
  selectRecord(state, state.bookings.activeBookingId)?.booking ?? null
/** The booking that was last asked for. The one before it is open until the answer comes. */
export const selectAskedBookingId = (state: RootState) => state.bookings.askedBookingId
export const selectGetActiveBookingStatus = (state: RootState) =>
  selectBookingLoadStatus(state, selectAskedBookingId(state) ?? '')

const selectDetails = (state: RootState) => selectActiveBooking(state)?.details
export const selectActiveBookingStatus = (state: RootState) => selectDetails(state)?.obj_state ?? ''
export const selectActiveBookingId = (state: RootState) => selectDetails(state)?.booking_id ?? null
export const selectActiveBookingListing = (state: RootState) =>
  selectDetails(state)?.listing ?? null

/** When a space is taken, as far as that is known. */
export const selectCalendar = (state: RootState, spaceId: string) =>
  findCalendar(state.bookings, spaceId)

export const selectHostBookings = (state: RootState) => state.bookings.hostBookings

export const selectSortedBookings = createSelector(
  [(state: RootState, type: BookingListType) => state.bookings.lists[type].bookings],
  (bookings) => Object.values(bookings).sort((a, b) => (a.order ?? 0) - (b.order ?? 0)),
)

/** What is known of a booking: as it was read by itself, or as the Bookings tab lists it. */
export function selectKnownBooking(state: RootState, bookingId: string) {
  const { lists } = state.bookings
  return (
    selectBooking(state, bookingId) ??
    lists.upcoming.bookings[bookingId] ??
    lists.past.bookings[bookingId] ??
    null
  )
}
