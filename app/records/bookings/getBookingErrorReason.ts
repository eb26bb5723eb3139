import { parseClientError } from 'app/services/server/parseErrorBody'
import { BookingChangedError } from './BookingChangedError'
import { bookingError, getProcessingBookingErrorMessage } from './getProcessingBookingErrorMessage'

/** Why a request about a booking was rejected, or wasn't sent; empty if there is no reason. */
export const getBookingErrorReason = (error: unknown) =>
  error instanceof BookingChangedError
    ? error.message
    : getProcessingBookingErrorMessage(parseClientError(bookingError, error))
