import { call, delay } from 'typed-redux-saga'
import { payments } from 'app/platform/payments/paymentService'
import { isRefused } from 'app/screens/Bookings/hasReached'
import { bookingContractsApi } from './bookingContractsRequests'

const MOST_CHECKS = 10
const TIME_BETWEEN_CHECKS = 3000
const TIME_AFTER_CONFIRMATION = 1000

/**
 * Asks again as long as no answer comes: the payment is made or not, whatever becomes of the connection
 * of a phone whose guest is in the bank's app.
 */
export function* askUntilAnswered<Answer>(ask: () => Promise<Answer>) {
  for (let asked = 1; ; asked++) {
    try {
      return yield* call(ask)
    } catch (error) {
      if (isRefused(error) || asked === MOST_CHECKS) throw error
      yield* delay(TIME_BETWEEN_CHECKS)
    }
  }
}

/** Lets the guest confirm the payment, where the bank still asks for that. */
function* answerBank(controlId: string) {
  const { data: action } = yield* askUntilAnswered(() =>
    bookingContractsApi.getBookingClientActionData(controlId),
  )
  if (!action?.client_action_required) return true
  const secret = action.client_action_client_secret
  const answer = secret ? yield* call(payments().confirmCardPayment, secret) : null
  return Boolean(answer?.paymentIntent)
}

/**
 * Waits until the bank has authorised what a booking costs. A payment about which it asked the guest
 * in vain is "unconfirmed". A look at the booking that is refused is thrown.
 */
export function* waitForAuthorisation(controlId: string) {
  let checks = 0
  while (true) {
    checks++
    const { data: pending } = yield* askUntilAnswered(() =>
      bookingContractsApi.checkForPendingCCAuth(controlId),
    )
    if (pending?.count === 0 && pending.client_action_required === false) {
      return { outcome: 'authorised' as const }
    }
    if (!pending?.count || checks === MOST_CHECKS) return { outcome: 'undecided' as const }
    if (!pending.client_action_required) {
      yield* delay(TIME_BETWEEN_CHECKS)
      continue
    }
    try {
      if (!(yield* call(answerBank, controlId))) return { outcome: 'unconfirmed' as const }
    } catch (error) {
      return { outcome: 'unconfirmed' as const, error }
    }
    yield* delay(TIME_AFTER_CONFIRMATION)
    checks = 0
  }
}
