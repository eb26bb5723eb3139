import { createAction } from '@reduxjs/toolkit'

/** The screen in which a booking is accepted was left, perhaps while the answer is on its way. */
export const closeBookingReview = createAction<{ bookingId: string }>(
  'manageBooking/closeBookingReview',
)

/** The guest declines a host's change, or an invitation to book. The feature of the offers does that. */
export const declineOfferRequest = createAction<{ bookingId: string; reason: string }>(
  'customOffer/declineOfferRequest',
)
