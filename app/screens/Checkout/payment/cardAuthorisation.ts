/*
 * Asks the server again and again about a pending card check until it is decided, the guest's
 * confirmation fails or the checks run out. A round ends the wait, pauses, or has the guest
 * confirm and starts the count afresh. Once nothing is pending, the booking itself is read to
 * learn how the check ended. Refusals are returned as values, while errors thrown by the requests
 * pass through to the caller.
 */
import { call, delay } from 'typed-redux-saga'
import { localized } from 'app/i18n/localized'
import { confirmCardPayment } from 'app/platform/payments/cardConfirmation'
import { bookingsApi } from 'app/screens/Bookings/bookingsRequests'
import { bookingContractsApi } from 'app/screens/Checkout/bookingContractsRequests'

/**
 * Ten checks in a row have nine pauses of 3000 ms between them, so the wait gives up after 27
 * seconds plus the time the requests take.
 */
const MOST_CHECKS = 10
const TIME_BETWEEN_CHECKS = 3000
const TIME_AFTER_CONFIRMATION = 1000

type Refusal = {
  isAuthorised: false
  message: string
  isFraudNoAuth?: boolean
  /** Where it is reported; the bank's own refusal is no fault. */
  location?: string
}

const refusal = (location?: string): Refusal => ({
  isAuthorised: false,
  message: localized('checkout_screen.error.booking'),
  location,
})

/** What has become of a booking whose card is no longer being checked. */
function* readOutcome(controlId: string) {
  const { data: bundle } = yield* call(bookingsApi.getBookingApi, controlId)
  const { details, contracts = [] } = bundle
  // Any state but NO_AUTH counts as authorised, even when the details are missing.
  if (details?.obj_state !== 'NO_AUTH') return { isAuthorised: true as const, details }
  const metadata = contracts.find(({ master }) => master)?.metadata
  if (!metadata?.fc_rejection) return refusal()
  const message = localized('checkout_screen.error.fraud_no_auth')
  return { isAuthorised: false as const, message, isFraudNoAuth: true }
}

/** Waits until the bank has decided. The guest may have to confirm the payment meanwhile. */
export function* waitForAuthorisation(controlId: string) {
  let checks = 0
  while (true) {
    checks++
    const { data: pending } = yield* call(bookingContractsApi.checkForPendingCCAuth, controlId)
    // The flag has to be exactly false: a count of 0 without it falls through to the refusal
    // below.
    if (pending?.count === 0 && pending.client_action_required === false) {
      return yield* call(readOutcome, controlId)
    }
    if (!pending?.count || checks === MOST_CHECKS) return refusal('checkSca 1')
    if (!pending.client_action_required) {
      yield* delay(TIME_BETWEEN_CHECKS)
      continue
    }
    const { data: action } = yield* call(bookingContractsApi.getBookingClientActionData, controlId)
    if (action?.client_action_required) {
      const secret = action.client_action_client_secret
      const answer = secret ? yield* call(confirmCardPayment, secret) : null
      if (!answer?.paymentIntent) return refusal('checkSca 2')
    }
    yield* delay(TIME_AFTER_CONFIRMATION)
    // Time the guest spends confirming doesn't use up the ten checks.
    checks = 0
  }
}
