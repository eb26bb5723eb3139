import type { Action } from '@reduxjs/toolkit'

type BookingPayloadAction = Action & { payload: { bookingId: string } }

/** Matches an action when it is about this booking. */
export const aboutBooking =
  (creator: { match: (action: Action) => action is BookingPayloadAction }, bookingId: string) =>
  (action: Action) =>
    creator.match(action) && action.payload.bookingId === bookingId
