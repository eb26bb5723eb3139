/*
 * Waits for the card's authorisation first, and loads the booking only once that has succeeded.
 * Failures that the guest should read are returned as `error`, while an error from the wait itself
 * is thrown to the caller.
 */
import { call } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { bookingsApi } from 'app/records/bookings/bookingsRequests'
import { retryUntilResponse, waitForAuthorisation } from './cardAuthorisation'

/** Waits until the bank has decided about the card. Returns the booking's details, or an error for the guest. */
export function* waitForOutcome(controlId: string, country?: string) {
  const authorisation = yield* call(waitForAuthorisation, controlId, country)
  if ('error' in authorisation) throw authorisation.error
  const { outcome } = authorisation
  const message = localized('checkout_screen.error.booking')
  // A refusal and a missing decision give the guest the same message; only the location in the
  // report tells them apart.
  if (outcome !== 'authorised') {
    reportFailure(outcome === 'undecided' ? 'checkSca 1' : 'checkSca 2', new Error(message))
    return { error: { message, isFraudNoAuth: false } }
  }
  const { data: bundle } = yield* retryUntilResponse(() => bookingsApi.getBookingApi(controlId))
  const { details, contracts = [] } = bundle
  // An authorised card isn't enough: the booking can still be in `NO_AUTH`, and then the master
  // contract's `fc_rejection` selects the fraud message.
  if (details?.obj_state !== 'NO_AUTH') return { details }
  const isFraudNoAuth = Boolean(contracts.find(({ master }) => master)?.metadata?.fc_rejection)
  const fraud = localized('checkout_screen.error.fraud_no_auth')
  return { error: { message: isFraudNoAuth ? fraud : message, isFraudNoAuth } }
}
