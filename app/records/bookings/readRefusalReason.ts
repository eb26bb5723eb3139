import { readRefusal } from 'app/services/server/readRefusal'
import {
  bookingRefusal,
  getProcessingBookingErrorMessage,
} from './getProcessingBookingErrorMessage'

/** Why the server has refused a request about a booking; an empty text when it doesn't say. */
export const readRefusalReason = (error: unknown) =>
  getProcessingBookingErrorMessage(readRefusal(bookingRefusal, error))
