import { call, delay, select } from 'typed-redux-saga'
import { selectStripePublicKey } from 'app/records/bookingInProgress/quoteSelectors'
import { bookingContractsApi } from 'app/screens/NewBooking/bookingContractsRequests'
import { classifyError } from 'app/services/server/classifyError'
import { pollUntil } from 'app/services/state/pollUntil'
import { startPaymentService } from './startPaymentService'

const MAX_CHECKS = 10
const checks = { every: 3000, times: MAX_CHECKS }
const TIME_AFTER_CONFIRMATION = 1000

/**
 * Retries a request that gets no response. The phone may lose its connection while the guest is in the bank's app,
 * which says nothing about the payment.
 */
export function* retryUntilResponse<Result>(request: () => Promise<Result>) {
  let lastError: unknown
  const outcome = yield* pollUntil(checks, function* () {
    try {
      return { result: yield* call(request) }
    } catch (error) {
      if (classifyError(error) !== 'outcomeUnknown') throw error
      lastError = error
      return null
    }
  })
  if (!outcome) throw lastError
  return outcome.result
}

/** Lets the guest confirm the payment (3-D Secure), if the bank still requires it. False if they haven't. */
function* confirmPayment(controlId: string, country?: string) {
  const { data: action } = yield* retryUntilResponse(() =>
    bookingContractsApi.getBookingClientActionData(controlId),
  )
  if (!action?.client_action_required) return true
  const secret = action.client_action_client_secret
  if (!secret) return false
  const payments = yield* call(startPaymentService, yield* select(selectStripePublicKey, country))
  const { paymentIntent } = yield* call(payments.confirmCardPayment, secret)
  return Boolean(paymentIntent)
}

/** Polls until the bank has decided about the payment, or requires the guest to confirm it. */
function* waitForBank(controlId: string) {
  const decision = yield* pollUntil(checks, function* (run) {
    const { data: pending } = yield* retryUntilResponse(() =>
      bookingContractsApi.checkForPendingCCAuth(controlId),
    )
    if (pending?.count === 0 && pending.client_action_required === false) return 'authorised'
    if (!pending?.count || run === MAX_CHECKS) return 'undecided'
    return pending.client_action_required ? 'asksGuest' : null
  })
  return decision ?? 'undecided'
}

/**
 * Waits until the bank has authorised the payment for a booking. `country` is that of the space, whose payment
 * account is used. The outcome is "unconfirmed" if the guest should have confirmed the payment, but hasn't. Throws if
 * polling fails.
 */
export function* waitForAuthorisation(controlId: string, country?: string) {
  while (true) {
    const outcome = yield* waitForBank(controlId)
    if (outcome !== 'asksGuest') return { outcome }
    try {
      if (!(yield* call(confirmPayment, controlId, country)))
        return { outcome: 'unconfirmed' as const }
    } catch (error) {
      return { outcome: 'unconfirmed' as const, error }
    }
    yield* delay(TIME_AFTER_CONFIRMATION)
  }
}
