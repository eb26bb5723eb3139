import { call, delay, select } from 'typed-redux-saga'
import { selectStripePublicKey } from 'app/records/bookingInProgress/quoteSelectors'
import { bookingContractsApi } from 'app/screens/NewBooking/bookingContractsRequests'
import { classifyError } from 'app/services/server/classifyError'
import { pollUntil } from 'app/services/state/pollUntil'
import { paymentsAt } from './paymentsAt'

const MAX_CHECKS = 10
const checks = { every: 3000, times: MAX_CHECKS }
const TIME_AFTER_CONFIRMATION = 1000

/**
 * Asks again as long as no answer comes: the payment is made or not, whatever becomes of the connection
 * of a phone whose guest is in the bank's app.
 */
export function* retryUntilResponse<Answer>(ask: () => Promise<Answer>) {
  let failure: unknown
  const answered = yield* pollUntil(checks, function* () {
    try {
      return { answer: yield* call(ask) }
    } catch (error) {
      if (classifyError(error) !== 'outcomeUnknown') throw error
      failure = error
      return null
    }
  })
  if (!answered) throw failure
  return answered.answer
}

/** Lets the guest confirm the payment, where the bank still asks for that. */
function* answerBank(controlId: string, country?: string) {
  const { data: action } = yield* retryUntilResponse(() =>
    bookingContractsApi.getBookingClientActionData(controlId),
  )
  if (!action?.client_action_required) return true
  const secret = action.client_action_client_secret
  if (!secret) return false
  const payments = yield* call(paymentsAt, yield* select(selectStripePublicKey, country))
  const { paymentIntent } = yield* call(payments.confirmCardPayment, secret)
  return Boolean(paymentIntent)
}

/** The bank's word on the payment: it may still ask the guest to confirm. */
function* waitForBank(controlId: string) {
  const word = yield* pollUntil(checks, function* (run) {
    const { data: pending } = yield* retryUntilResponse(() =>
      bookingContractsApi.checkForPendingCCAuth(controlId),
    )
    if (pending?.count === 0 && pending.client_action_required === false) return 'authorised'
    if (!pending?.count || run === MAX_CHECKS) return 'undecided'
    return pending.client_action_required ? 'asksGuest' : null
  })
  return word ?? 'undecided'
}

/**
 * Waits until the bank has authorised what a booking costs, in the country of its space. A payment about
 * which it asked the guest in vain is "unconfirmed". A look at the booking that is refused is thrown.
 */
export function* waitForAuthorisation(controlId: string, country?: string) {
  while (true) {
    const outcome = yield* waitForBank(controlId)
    if (outcome !== 'asksGuest') return { outcome }
    try {
      if (!(yield* call(answerBank, controlId, country))) return { outcome: 'unconfirmed' as const }
    } catch (error) {
      return { outcome: 'unconfirmed' as const, error }
    }
    yield* delay(TIME_AFTER_CONFIRMATION)
  }
}
