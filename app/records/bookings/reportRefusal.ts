import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { AgreementChangedError } from './agreedSum'
import { readRefusalReason } from './readRefusalReason'

/** Reports a failed request about a booking, and returns what its user is told of it. */
export function reportRefusal(location: string, error: unknown) {
  // The guard has done its work, which is no failure.
  if (error instanceof AgreementChangedError) return error.message
  const reason = readRefusalReason(error)
  reportFailure(location, reason ? new Error(reason) : error)
  return reason || localized('checkout_screen.errors.unable_to_process_request')
}
