import { parseClientError } from 'app/services/server/parseErrorBody'
import { BookingChangedError } from './BookingChangedError'
import { bookingError, getProcessingBookingErrorMessage } from './getProcessingBookingErrorMessage'

/** Why a request about a booking was refused, or was not sent; an empty text when nobody says. */
export const getBookingErrorReason = (error: unknown) =>
  error instanceof BookingChangedError
    ? error.message
    : getProcessingBookingErrorMessage(parseClientError(bookingError, error))
