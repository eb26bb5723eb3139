import { createAction } from '@reduxjs/toolkit'

/** A change of a booking that the server has stored, and that is to be followed to its end. */
export type BookingAuthRequest = {
  controlId: string
  bookingType: 'guestUpdate' | 'customOffer'
}

/**
 * Waits until the bank has authorised what the change costs.
 * @public
 */
export const checkCCState = createAction<BookingAuthRequest>('bookingAuth/checkCCState')

/**
 * Waits until the booking shows the change.
 * @public
 */
export const checkRequestStatus = createAction<BookingAuthRequest>('bookingAuth/checkRequestStatus')
