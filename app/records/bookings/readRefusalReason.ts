import { localized } from 'app/i18n/localized'
import { readRefusal } from 'app/services/server/readRefusal'
import {
  bookingRefusal,
  getProcessingBookingErrorMessage,
} from './getProcessingBookingErrorMessage'

/** Why a decision on a booking was refused: somebody was quicker, or another booking has the time. */
export const readRefusalReason = (error: unknown) =>
  getProcessingBookingErrorMessage(readRefusal(bookingRefusal, error)) ||
  localized('common.exceptions.something_went_wrong')
