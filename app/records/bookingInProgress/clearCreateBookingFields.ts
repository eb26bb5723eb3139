import { createAction } from '@reduxjs/toolkit'

const CLEAR_CREATE_BOOKING_FIELDS_ACTION = 'CREATE_BOOKING/CLEAR_FIELDS'

/** Resets the booking in progress, each slice in its own way. */
export const clearCreateBookingFields = createAction<{ listingId: string }>(
  CLEAR_CREATE_BOOKING_FIELDS_ACTION,
)
