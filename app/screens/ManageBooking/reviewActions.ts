import { createAction } from '@reduxjs/toolkit'
import type { Decline } from './manageBookingSlice'

/** The user has left the screen on which a booking is accepted, perhaps while the request is pending. */
export const closeBookingReview = createAction<{ bookingId: string }>(
  'manageBooking/closeBookingReview',
)

/** The guest declines a host's change, or an invitation to book. Handled by the CustomOffer feature. */
export const declineOfferRequest = createAction<Decline>('customOffer/declineOfferRequest')
