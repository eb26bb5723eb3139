import { call, put, select } from 'typed-redux-saga'
import { BookingSentConfirmed } from 'app/analytics/bookingEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized } from 'app/i18n/localized'
import {
  type BookingProblem,
  TransactProblemSubject$,
} from 'app/screens/Account/TransactProblemSubject'
import { bookingsApi } from 'app/records/bookings/bookingsRequests'
import { askUntilAnswered, waitForAuthorisation } from './cardAuthorisation'
import { CheckoutNavigationSubject$ } from 'app/screens/NewBooking/checkout/CheckoutNavigationSubject'
import { resetInquiryState } from 'app/screens/NewBooking/inquirySlice'
import {
  createBookingFailure,
  createBookingSuccessful,
  closeCheckout,
  processingBookingSuccessful,
  resetCheckout,
  type createBooking,
} from 'app/screens/NewBooking/checkoutSlice'
import { getHostMessageKey } from 'app/screens/NewBooking/hostWords'
import { aboutListing } from 'app/screens/NewBooking/ofListing'
import { selectHasStartPassed } from 'app/screens/NewBooking/newBookingSelectors'
import { clearCreateBookingFields } from 'app/screens/NewBooking/clearCreateBookingFields'
import { getBookingPricingNew } from 'app/screens/NewBooking/reviewPricingSlice'
import { formRefused, formSent, formStored, selectForm } from 'app/services/forms/formsSlice'
import { tellOfForm } from 'app/services/forms/tellOfForm'
import { allowShowReferrals } from 'app/services/places/countryRules'
import { inTurnOfTabs } from 'app/services/state/inTurn'
import { whileOpen } from 'app/services/state/whileOpen'
import { worker } from 'app/services/state/worker'
import { selectUserCountry } from 'app/session/userSelectors'
import {
  checkAgreement,
  getTurn,
  payAndStore,
  readBooking,
  refuseDuplicate,
  ToldError,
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
  const { data: bundle } = yield* askUntilAnswered(() => bookingsApi.getBookingApi(controlId))
  const { details, contracts = [] } = bundle
  if (details?.obj_state !== 'NO_AUTH') return { details }
  const isFraudNoAuth = Boolean(contracts.find(({ master }) => master)?.metadata?.fc_rejection)
  const fraud = localized('checkout_screen.error.fraud_no_auth')
  return { refusal: { message: isFraudNoAuth ? fraud : message, isFraudNoAuth } }
}

type Details = {
  is_instant_booking?: boolean | null
  booking_id?: string | null
  listing?: { listing_id?: string | null } | null
}

/** Leads on from the checkout, and empties it for the next booking. */
function* leaveCheckout(listingId: string, details?: Details | null) {
  yield* put(processingBookingSuccessful({ listingId }))
  if (details?.is_instant_booking) {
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

function* finish(listingId: string, details: Details | null | undefined, isOpen: boolean) {
  try {
    if (isOpen) yield* call(leaveCheckout, listingId, details)
    NotifyUser(localized('complete.notification.booking'))
    BookingSentConfirmed(details?.listing?.listing_id ?? '')
  } catch (error) {
    // The booking is made, whatever goes wrong here.
    reportFailure('handleBookingSuccessWorker', error)
  }
}

/** In the checkout, or in passing to whoever has left it. */
function tell(listingId: string, problem: BookingProblem, isOpen: boolean) {
  if (isOpen) {
    TransactProblemSubject$.next({ ...problem, listingId })
  } else {
    const reason = problem.message ?? localized('common.exceptions.something_went_wrong')
    tellOfForm(getHostMessageKey(listingId), reason)
  }
}

type Press = Pick<ReturnType<typeof createBooking>['payload'], 'fc_token' | 'paymentMethodId'>

/**
 * Whoever leaves the checkout meanwhile still books, but the outcome leaves the next one alone. Gives why it
 * was refused.
 */
function* makeBooking(
  listingId: string,
  { fc_token, paymentMethodId }: Press,
  isOpen: () => boolean,
) {
  try {
    if (yield* select(selectHasStartPassed, listingId)) {
      throw new ToldError(localized('components.date_and_time.error.start_time_in_past'))
    }
    const booking = yield* call(readBooking, listingId)
    // Whoever went back and pays again is only asked to once the first payment has failed.
    const { refusal, details } = yield* inTurnOfTabs(getTurn(booking), function* () {
      const stored = yield* call(refuseDuplicate, booking)
      yield* call(checkAgreement, booking, isOpen)
      const controlId = yield* call(payAndStore, booking, fc_token, paymentMethodId, stored)
      return yield* call(waitForOutcome, controlId, booking.listing.country)
    })
    if (!refusal) {
      yield* call(finish, listingId, details, isOpen())
      return ''
    }
    const { message, isFraudNoAuth } = refusal
    tell(listingId, { message }, isOpen())
    if (isOpen()) {
      yield* put(createBookingFailure({ listingId, errorMessage: message, isFraudNoAuth }))
    }
    return message
  } catch (error) {
    const errorMessage = (error as Error).message
    reportFailure('requestBooking', new Error(`Checkout screen error: ${errorMessage}`))
    const unexpected = { message: localized('common.exceptions.something_went_wrong') }
    const problem = error instanceof ToldError ? error.problem : unexpected
    // What a guest lacks is told by the checkout alone.
    if (problem || !isOpen()) tell(listingId, problem ?? { message: errorMessage }, isOpen())
    if (isOpen()) {
      yield* put(createBookingFailure({ listingId, errorMessage }))
      // The price may be what has changed.
      yield* put(getBookingPricingNew({ listingId }))
    }
    return errorMessage
  }
}

/** From the press on the checkout's button to a booking whose card is authorised. */
export const requestBookingWorker = worker(
  'requestBooking',
  function* ({ payload }: ReturnType<typeof createBooking>) {
    const { listingId } = payload
    const key = getHostMessageKey(listingId)
    const { words, visit } = yield* select(selectForm, key)
    yield* put(formSent({ key }))
    const refusal = yield* whileOpen(
      aboutListing(listingId, closeCheckout, resetCheckout),
      (isOpen) => makeBooking(listingId, payload, isOpen),
    )
    // The message stays with the rest of the booking until the listing is left: it may be the next one's.
    const outcome = refusal
      ? formRefused({ key, message: refusal, visit, words })
      : formStored({ key, words: {}, visit })
    yield* put(outcome)
  },
)
