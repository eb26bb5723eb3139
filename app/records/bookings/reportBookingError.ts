import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { BookingChangedError } from './BookingChangedError'
import { getBookingErrorReason } from './getBookingErrorReason'

/** Reports a failed request about a booking, and returns the error message for the user. */
export function reportBookingError(location: string, error: unknown) {
  const reason = getBookingErrorReason(error)
  if (!(error instanceof BookingChangedError)) {
    reportFailure(location, reason ? new Error(reason) : error)
  }
  return reason || localized('checkout_screen.errors.unable_to_process_request')
}
