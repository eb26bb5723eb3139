import { createSelector } from '@reduxjs/toolkit'
import { IDLE } from 'app/basics/constants'
import { selectLastSelectedCard, selectSavedCard } from 'app/records/cards/cardsSlice'
import type { RootState } from 'app/session/rootState'
import { type BookingListType, findCalendar } from './bookingsSlice'

/** The last loaded value of a booking; null before the first response. */
export const selectBooking = (state: RootState, bookingId: string) =>
  state.bookingRecords[bookingId]?.state.value ?? null
export const selectBookingStatus = (state: RootState, bookingId: string) =>
  selectBooking(state, bookingId)?.details?.obj_state ?? ''
export const selectBookingLoadStatus = (state: RootState, bookingId: string) =>
  state.bookingRecords[bookingId]?.state.status ?? IDLE

/** The card that pays for a change of a booking, or for an offer. */
export function selectBookingCard(state: RootState, bookingId = '') {
  const card = state.bookingCards[bookingId]?.state
  return card ? selectSavedCard(state, card) : selectLastSelectedCard(state)
}

/** The booking that a screen was opened for last. */
export const selectActiveBookingId = (state: RootState) => state.bookings.activeBookingId

/** The booked times of a space, as far as they are loaded. */
export const selectCalendar = (state: RootState, spaceId: string) =>
  findCalendar(state.bookings, spaceId)

export const selectHostBookings = (state: RootState) => state.bookings.hostBookings

export const selectSortedBookings = createSelector(
  [(state: RootState, type: BookingListType) => state.bookings.lists[type].bookings],
  (bookings) => Object.values(bookings).sort((a, b) => (a.order ?? 0) - (b.order ?? 0)),
)

/** A booking as it was loaded by itself, or else as the lists of the Bookings tab contain it. */
export function selectKnownBooking(state: RootState, bookingId: string) {
  const { lists } = state.bookings
  return (
    selectBooking(state, bookingId) ??
    lists.upcoming.bookings[bookingId] ??
    lists.past.bookings[bookingId] ??
    null
  )
}

/** The country of the space: each country has its own account at the payment service. */
export const selectBookingCountry = (state: RootState, bookingId: string) =>
  selectKnownBooking(state, bookingId)?.details?.listing?.country
