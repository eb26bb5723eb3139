import { readRefusal } from 'app/services/server/readRefusal'
import { BookingChangedError } from './BookingChangedError'
import {
  bookingRefusal,
  getProcessingBookingErrorMessage,
} from './getProcessingBookingErrorMessage'

/** Why a request about a booking was refused, or was not sent; an empty text when nobody says. */
export const readRefusalReason = (error: unknown) =>
  error instanceof BookingChangedError
    ? error.message
    : getProcessingBookingErrorMessage(readRefusal(bookingRefusal, error))
