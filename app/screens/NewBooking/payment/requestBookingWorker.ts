import { call, put, select } from 'typed-redux-saga'
import { BookingSentConfirmed } from 'app/analytics/bookingEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized } from 'app/i18n/localized'
import {
  createBookingFailure,
  createBookingSuccessful,
  closeCheckout,
  processingBookingSuccessful,
  resetCheckout,
  type createBooking,
} from 'app/records/bookingInProgress/checkoutSlice'
import { clearCreateBookingFields } from 'app/records/bookingInProgress/clearCreateBookingFields'
import { resetInquiryState } from 'app/records/bookingInProgress/inquirySlice'
import { getHostMessageKey } from 'app/records/bookingInProgress/messageForms'
import { selectHasStartPassed } from 'app/records/bookingInProgress/newBookingSelectors'
import { aboutListing } from 'app/records/bookingInProgress/ofListing'
import { getBookingPricingNew } from 'app/records/bookingInProgress/reviewPricingSlice'
import { bookingsApi } from 'app/records/bookings/bookingsRequests'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import {
  type BookingProblem,
  TransactProblemSubject$,
} from 'app/screens/Account/TransactProblemSubject'
import { CheckoutNavigationSubject$ } from 'app/screens/NewBooking/checkout/CheckoutNavigationSubject'
import { beginSave } from 'app/services/forms/formWorker'
import { allowShowReferrals } from 'app/services/places/countryRules'
import { inQueueAcrossTabs } from 'app/services/state/inQueue'
import { whileOpen } from 'app/services/state/whileOpen'
import { worker } from 'app/services/state/worker'
import { selectUserCountry } from 'app/session/userSelectors'
import { retryUntilResponse, waitForAuthorisation } from './cardAuthorisation'
import {
  TermsChangedError,
  type Booking,
  checkAgreement,
  describeDuplicate,
  getAgreement,
  getPaymentLockKey,
  hasEarlierRequest,
  payAndStore,
  takeCheckoutSnapshot,
  findUnpaidRequest,
  CheckoutError,
} from './payBooking'

/** What has become of a booking once its card is no longer being checked. */
function* waitForOutcome(controlId: string, country?: string) {
  const answer = yield* call(waitForAuthorisation, controlId, country)
  if ('error' in answer) throw answer.error
  const message = localized('checkout_screen.error.booking')
  if (answer.outcome !== 'authorised') {
    reportFailure(answer.outcome === 'undecided' ? 'checkSca 1' : 'checkSca 2', new Error(message))
    return { refusal: { message, isFraudNoAuth: false } }
  }
  const { data: bundle } = yield* retryUntilResponse(() => bookingsApi.getBookingApi(controlId))
  const { details, contracts = [] } = bundle
  if (details?.obj_state !== 'NO_AUTH') return { details }
  const isFraudNoAuth = Boolean(contracts.find(({ master }) => master)?.metadata?.fc_rejection)
  const fraud = localized('checkout_screen.error.fraud_no_auth')
  return { refusal: { message: isFraudNoAuth ? fraud : message, isFraudNoAuth } }
}

type Details = {
  is_instant_booking?: boolean | null
  obj_state?: string | null
  booking_id?: string | null
  listing?: { listing_id?: string | null } | null
}

/** Leads on from the checkout, and empties it for the next booking. */
function* leaveCheckout(booking: Booking, details?: Details | null) {
  const listingId = booking.listing._id
  // An instant one is a request, too, where the hours were booked in the same second.
  const isRequest = details?.obj_state === BookingStatus.Requested
  const isDuplicate = isRequest && (yield* call(hasEarlierRequest, booking, details.booking_id))
  yield* put(processingBookingSuccessful({ listingId }))
  if (isDuplicate) {
    TransactProblemSubject$.next({ ...describeDuplicate(), listingId })
    CheckoutNavigationSubject$.next({ listingId, route: 'INBOX' })
  } else if (details?.is_instant_booking && !isRequest) {
    const bookingId = details.booking_id ?? ''
    CheckoutNavigationSubject$.next({ listingId, route: 'CREATE_INVITE', bookingId })
    yield* put(clearCreateBookingFields({ listingId }))
    yield* put(resetInquiryState({ listingId }))
  } else {
    const country = yield* select(selectUserCountry)
    const route = allowShowReferrals(country) ? 'REFERRALS' : 'ROOT'
    CheckoutNavigationSubject$.next({ listingId, route })
  }
  yield* put(resetCheckout({ listingId }))
  yield* put(createBookingSuccessful({ listingId }))
}

function* finish(booking: Booking, details: Details | null | undefined, isOpen: boolean) {
  try {
    if (isOpen) yield* call(leaveCheckout, booking, details)
    NotifyUser(localized('complete.notification.booking'))
    BookingSentConfirmed(details?.listing?.listing_id ?? '')
  } catch (error) {
    // The booking is made, whatever goes wrong here.
    reportFailure('handleBookingSuccessWorker', error)
  }
}

type Press = Pick<ReturnType<typeof createBooking>['payload'], 'fc_token' | 'paymentMethodId'>

/**
 * Whoever leaves the checkout meanwhile still books, but the outcome leaves the next one alone. Gives why it
 * was refused, which an open checkout tells itself.
 */
function* makeBooking(
  listingId: string,
  { fc_token, paymentMethodId }: Press,
  isOpen: () => boolean,
) {
  let agreement: ReturnType<typeof getAgreement> | null = null
  function* refuse(errorMessage: string, problem: BookingProblem | null, isFraudNoAuth = false) {
    const isReported = isOpen()
    if (isReported) {
      // The checkout has been told already what a guest lacks.
      if (problem) TransactProblemSubject$.next({ ...problem, listingId })
      yield* put(createBookingFailure({ listingId, errorMessage, isFraudNoAuth, agreement }))
    }
    return { error: problem?.message ?? errorMessage, isReported }
  }
  try {
    if (yield* select(selectHasStartPassed, listingId)) {
      throw new CheckoutError(localized('components.date_and_time.error.start_time_in_past'))
    }
    const booking = yield* call(takeCheckoutSnapshot, listingId)
    agreement = getAgreement(booking)
    // Whoever went back and pays again is only asked to once the first payment has failed.
    const { refusal, details } = yield* inQueueAcrossTabs(getPaymentLockKey(booking), function* () {
      const previous = yield* call(findUnpaidRequest, booking)
      yield* call(checkAgreement, booking, isOpen)
      const controlId = yield* call(payAndStore, booking, fc_token, paymentMethodId, previous)
      return yield* call(waitForOutcome, controlId, booking.listing.country)
    })
    if (refusal) {
      const { message, isFraudNoAuth } = refusal
      return yield* refuse(message, { message }, isFraudNoAuth)
    }
    yield* call(finish, booking, details, isOpen())
    return {}
  } catch (error) {
    const { message } = error as Error
    if (error instanceof TermsChangedError) agreement = null
    const report = new Error(`Checkout screen error: ${message}`)
    const unexpected = { message: reportFailure('requestBooking', report) }
    const outcome = yield* refuse(
      message,
      error instanceof CheckoutError ? error.problem : unexpected,
    )
    // The price may be what has changed.
    if (outcome.isReported) yield* put(getBookingPricingNew({ listingId }))
    return outcome
  }
}

/** From the press on the checkout's button to a booking whose card is authorised. */
export const requestBookingWorker = worker(
  'requestBooking',
  function* ({ payload }: ReturnType<typeof createBooking>) {
    const { listingId } = payload
    // The message stays with the rest of the booking until the listing is left: it may be the next one's.
    const { end } = yield* beginSave(getHostMessageKey(listingId))
    const left = aboutListing(listingId, closeCheckout, resetCheckout)
    yield* end(yield* whileOpen(left, (isOpen) => makeBooking(listingId, payload, isOpen)))
  },
)
