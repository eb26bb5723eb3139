import { createAction } from '@reduxjs/toolkit'

/** A change of a booking that the server has stored, and whose outcome is polled. */
export type BookingAuthRequest = {
  controlId: string
  bookingType: 'guestUpdate' | 'customOffer'
}

/**
 * Polls until the bank has authorised the payment for the change.
 * @public
 */
export const checkCCState = createAction<BookingAuthRequest>('bookingAuth/checkCCState')

/**
 * Polls until the booking contains the change.
 * @public
 */
export const checkRequestStatus = createAction<BookingAuthRequest>('bookingAuth/checkRequestStatus')
