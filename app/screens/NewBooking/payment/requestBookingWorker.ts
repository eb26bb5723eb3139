import { call, put, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { aboutListing } from 'app/records/bookingInProgress/aboutListing'
import {
  closeCheckout,
  createBookingFailure,
  resetCheckout,
  type createBooking,
} from 'app/records/bookingInProgress/checkoutSlice'
import { getHostMessageKey } from 'app/records/bookingInProgress/messageForms'
import { selectHasStartPassed } from 'app/records/bookingInProgress/newBookingSelectors'
import { getBookingPricingNew } from 'app/records/bookingInProgress/reviewPricingSlice'
import {
  type BookingProblem,
  TransactProblemSubject$,
} from 'app/screens/Account/TransactProblemSubject'
import { beginSave } from 'app/services/forms/formWorker'
import { inQueueAcrossTabs } from 'app/services/state/inQueue'
import { whileOpen } from 'app/services/state/whileOpen'
import { worker } from 'app/services/state/worker'
import { checkAgreement, getAgreement, TermsChangedError } from './checkAgreement'
import { CheckoutError } from './CheckoutError'
import { findUnpaidRequest, getPaymentLockKey } from './duplicateRequests'
import { finishCheckout } from './finishCheckout'
import { payAndStore } from './payAndStore'
import { takeCheckoutSnapshot } from './takeCheckoutSnapshot'
import { waitForBooking } from './waitForBooking'

type Payment = Pick<ReturnType<typeof createBooking>['payload'], 'fc_token' | 'paymentMethodId'>

/**
 * The payment flow. Each step has a file of its own:
 *
 * 1. `takeCheckoutSnapshot` copies what the guest pays for, so that later edits don't affect it.
 * 2. `findUnpaidRequest` makes sure that the guest hasn't booked these hours already.
 * 3. `checkAgreement` makes sure that price and terms are still those that were displayed.
 * 4. `payAndStore` starts the payment, stores the request (`storeRequest`) and confirms the payment.
 * 5. `waitForBooking` waits for the bank, which may ask the guest to confirm (`checkCCStateInterval`).
 * 6. `finishCheckout` opens the next screen.
 *
 * Steps 2 to 5 hold a mutex: if the guest goes back and pays again, the second payment waits for the outcome of the
 * first. The payment continues if the guest leaves the checkout, but then its outcome doesn't affect the next one.
 * Returns the error, if there is one, and whether an open checkout has shown it (`isReported`).
 */
function* bookAndPay(
  listingId: string,
  { fc_token, paymentMethodId }: Payment,
  isOpen: () => boolean,
) {
  let agreement: ReturnType<typeof getAgreement> | null = null
  function* fail(errorMessage: string, problem: BookingProblem | null, isFraudNoAuth = false) {
    const isReported = isOpen()
    if (isReported) {
      // Without a problem the guest has seen a dialog already.
      if (problem) TransactProblemSubject$.next({ ...problem, listingId })
      yield* put(createBookingFailure({ listingId, errorMessage, isFraudNoAuth, agreement }))
    }
    return { error: problem?.message ?? errorMessage, isReported }
  }
  try {
    if (yield* select(selectHasStartPassed, listingId)) {
      throw new CheckoutError(localized('components.date_and_time.error.start_time_in_past'))
    }
    const snapshot = yield* call(takeCheckoutSnapshot, listingId)
    agreement = getAgreement(snapshot)
    const { problem, isFraudNoAuth, details } = yield* inQueueAcrossTabs(
      getPaymentLockKey(snapshot),
      function* () {
        const previous = yield* call(findUnpaidRequest, snapshot)
        yield* call(checkAgreement, snapshot, isOpen)
        const stored = yield* call(payAndStore, snapshot, fc_token, paymentMethodId, previous)
        return yield* call(waitForBooking, stored, snapshot)
      },
    )
    if (problem) return yield* fail(problem.message, problem, isFraudNoAuth)
    yield* call(finishCheckout, snapshot, details, isOpen())
    return {}
  } catch (error) {
    const { message } = error as Error
    if (error instanceof TermsChangedError) agreement = null
    const report = new Error(`Checkout screen error: ${message}`)
    const unexpected = { message: reportFailure('requestBooking', report) }
    const outcome = yield* fail(
      message,
      error instanceof CheckoutError ? error.problem : unexpected,
    )
    // A changed price may have caused the error.
    if (outcome.isReported) yield* put(getBookingPricingNew({ listingId }))
    return outcome
  }
}

/** Books and pays, from the tap on the checkout's button to an authorised card. */
export const requestBookingWorker = worker(
  'requestBooking',
  function* ({ payload }: ReturnType<typeof createBooking>) {
    const { listingId } = payload
    // The message to the host stays in its form until the guest leaves the listing: the next booking may use it.
    const { end } = yield* beginSave(getHostMessageKey(listingId))
    const left = aboutListing(listingId, closeCheckout, resetCheckout)
    yield* end(yield* whileOpen(left, (isOpen) => bookAndPay(listingId, payload, isOpen)))
  },
)
