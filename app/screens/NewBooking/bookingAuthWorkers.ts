import { all, call, delay, select, type SagaGenerator } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { selectStripePublicKey } from 'app/records/bookingInProgress/quoteSelectors'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { sendDecision } from 'app/records/bookings/bookingDecision'
import { bookingMatches } from 'app/records/bookings/bookingMatches'
import type { BookingPredicate } from 'app/records/bookings/bookingPredicates'
import { bookingsApi } from 'app/records/bookings/bookingsRequests'
import { reportBookingError } from 'app/records/bookings/reportBookingError'
import { classifyError, isInternalServerError } from 'app/services/server/classifyError'
import { pollUntil } from 'app/services/state/pollUntil'
import { bookingContractsApi } from './bookingContractsRequests'
import { startPaymentService } from './payment/startPaymentService'
import {
  type BankAnswer,
  decidePayment,
  describePending,
  PAYMENT_REFUSED,
  PaymentPendingError,
} from './paymentOutcome'

const MAX_CHECKS = 10
const checks = { every: 3000, times: MAX_CHECKS }
const TIME_AFTER_CONFIRMATION = 1000

/** What the server has stored: a new booking, or a change or a payment of an existing one. */
type StoredRequest = {
  /** The name of a change in error reports. New bookings have none. */
  name?: string
  /** Whether the booking shows that the server has completed it. */
  isDone: BookingPredicate
  /** The country of the space, whose payment account is used. */
  country?: string
  /** The text key for a refused payment. */
  refusal?: TextKey
}

/**
 * Retries a request that gets no response. The phone may lose its connection while the guest is in the bank's app,
 * which says nothing about the payment.
 */
function* retryUntilResponse<Result>(request: () => Promise<Result>) {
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

const fetchClientAction = (bookingId: string) =>
  retryUntilResponse(() => bookingContractsApi.getBookingClientActionData(bookingId))

/** Whether the bank still waits for the guest to confirm the payment (3-D Secure). */
function* needsConfirmation(bookingId: string) {
  const { data: action } = yield* fetchClientAction(bookingId)
  return action?.client_action_required === true
}

/** Lets the guest confirm the payment, if the bank still requires it. */
function* confirmPayment(bookingId: string, country?: string) {
  const { data: action } = yield* fetchClientAction(bookingId)
  if (!action?.client_action_required) return { isConfirmed: true }
  const secret = action.client_action_client_secret
  if (!secret) return { isConfirmed: false }
  try {
    const payments = yield* call(startPaymentService, yield* select(selectStripePublicKey, country))
    const { paymentIntent } = yield* call(payments.confirmCardPayment, secret)
    return { isConfirmed: Boolean(paymentIntent) }
  } catch (error) {
    return { isConfirmed: false, error }
  }
}

/** Polls until the bank has decided about the payment, or requires the guest to confirm it. */
function* pollBank(bookingId: string) {
  const answer = yield* pollUntil(checks, function* (run) {
    const { data: pending } = yield* retryUntilResponse(() =>
      bookingContractsApi.checkForPendingCCAuth(bookingId),
    )
    if (pending?.count === 0) return pending.client_action_required === false ? 'agreed' : 'refused'
    if (!pending?.count || run === MAX_CHECKS) return 'undecided'
    return pending.client_action_required ? 'asksGuest' : null
  })
  return answer ?? 'undecided'
}

type Bank = {
  answer: BankAnswer
  error?: unknown
  /** The guest was asked to confirm the payment, and hasn't. */
  isUnconfirmed?: boolean
}

/** Waits for the bank's answer. The guest may have to confirm the payment. */
function* waitForBank(bookingId: string, country?: string): SagaGenerator<Bank> {
  try {
    while (true) {
      const answer = yield* pollBank(bookingId)
      if (answer !== 'asksGuest') return { answer }
      const { isConfirmed, error } = yield* call(confirmPayment, bookingId, country)
      // The bank's window may have closed, or lost its connection, after the bank has agreed.
      if (!isConfirmed && (yield* call(needsConfirmation, bookingId))) {
        return { answer: 'refused', error, isUnconfirmed: true }
      }
      yield* delay(TIME_AFTER_CONFIRMATION)
    }
  } catch (error) {
    return { answer: 'undecided', error }
  }
}

function getLocation(isUnconfirmed = false, name?: string) {
  if (!name) return isUnconfirmed ? 'checkSca 2' : 'checkSca 1'
  return isUnconfirmed ? `${name}.handleClientActionRequest` : `checkSca ${name}`
}

const fetchBooking = async (bookingId: string) => (await bookingsApi.getBookingApi(bookingId)).data

/**
 * Waits for the outcome of a payment, and asks the server for the booking before it says anything. `message` is for the
 * guest, and undefined if the payment is made. Every payment for a booking ends here.
 */
export function* checkCCStateInterval(bookingId: string, request: StoredRequest) {
  const { name, isDone, country, refusal = PAYMENT_REFUSED } = request
  const { answer, error, isUnconfirmed } = yield* call(waitForBank, bookingId, country)
  let booking: BookingBundle | undefined
  try {
    const fetch = () => fetchBooking(bookingId)
    // The guest has waited long enough for an undecided payment.
    booking = yield* answer === 'undecided' ? call(fetch) : retryUntilResponse(fetch)
  } catch {
    // Then the outcome is unknown.
  }
  const outcome = decidePayment(answer, booking, isDone)
  if (outcome === 'made') return { outcome, booking, message: undefined }
  const message = outcome === 'refused' ? localized(refusal) : describePending()
  // A declined card is no failure of the app.
  if (answer !== 'agreed') {
    reportFailure(getLocation(isUnconfirmed, name), error ?? new Error(message))
  }
  return { outcome, booking, message }
}

/** Whether the bank is still deciding about a payment for the booking. Until then nobody pays for it again. */
export async function isPaymentPending(bookingId: string) {
  try {
    const { data: pending } = await bookingContractsApi.checkForPendingCCAuth(bookingId)
    // A payment that the guest hasn't confirmed isn't made. The next one replaces it.
    return Boolean(pending?.count) && !pending?.client_action_required
  } catch (error) {
    if (classifyError(error) === 'outcomeUnknown' && !isInternalServerError(error)) throw error
    // The server knows no payment.
    return false
  }
}

type BookingRequest<Result> = {
  /** What the guest pays now. */
  due: number
  isDone: BookingPredicate
  /** Throws if the guest has seen another price or other terms. */
  check: () => SagaGenerator<void>
  send: () => Promise<Result>
}

/**
 * Sends a request that may charge the guest for an existing booking. Throws a `PaymentPendingError` while another payment
 * for it is pending, or if the response is lost: the server may still carry it out. Returns null if the response is lost
 * but the payment has arrived: the bank may be asking the guest.
 */
export function* sendPayment<Result>(
  bookingId: string,
  { due, isDone, check, send }: BookingRequest<Result>,
) {
  const isCharged = due > 0
  // In parallel, because the guest is waiting.
  const [isPending] = yield* all([isCharged && call(isPaymentPending, bookingId), call(check)])
  if (isPending) throw new PaymentPendingError()
  try {
    return yield* sendDecision(bookingId, isDone, send)
  } catch (error) {
    if (!isCharged || classifyError(error) !== 'outcomeUnknown') throw error
    const findPayment = () => bookingContractsApi.checkForPendingCCAuth(bookingId)
    const payment = yield* call(() => findPayment().catch(() => null))
    if (payment?.data?.count) return null
    throw new PaymentPendingError({ cause: error })
  }
}

/** Polls until the server has completed a change for which nothing is due now. */
export function* checkRequestUpdateStatusInterval(
  bookingId: string,
  { name, isDone }: StoredRequest,
) {
  try {
    const isComplete = yield* pollUntil({ every: 2000, times: 10 }, function* () {
      return isDone(yield* call(fetchBooking, bookingId))
    })
    if (isComplete) return {}
    return { message: localized('checkout_screen.errors.unable_to_process_request') }
  } catch (error) {
    const message = reportBookingError(`${name}.checkRequestUpdateStatus`, error)
    // If only the polling has failed, the booking shows whether the change is complete.
    const isComplete = yield* call(() => bookingMatches(bookingId, isDone).catch(() => false))
    return isComplete ? {} : { message }
  }
}
