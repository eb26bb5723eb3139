/*
 * Turns a press on the checkout's button into a stored request, a confirmed payment and an outcome
 * for the guest. The state of the checkout is read once into one object, which then goes through
 * the duplicate check, the payment intent, the contract and the wait for the card. Problems worded
 * for the guest travel as ToldError, refusals of the card as plain values, and makeBooking turns
 * both into a failure in the store. Whether the checkout is still open is asked late, just before
 * the outcome would touch the screen.
 */
import { isAxiosError } from 'axios'
import { call, put, select } from 'typed-redux-saga'
import { BookingSentConfirmed } from 'app/analytics/bookingEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized } from 'app/i18n/localized'
import { getProfileTransactWorker } from 'app/screens/Account/profileWorkers'
import {
  type BookingProblem,
  TransactProblemSubject$,
} from 'app/screens/Account/transactProblemSubject'
import { bookingsApi } from 'app/screens/Bookings/bookingsRequests'
import { getProcessingBookingErrorMessage } from 'app/screens/Bookings/getProcessingBookingErrorMessage'
import { bookingContractsApi } from 'app/screens/Checkout/bookingContractsRequests'
import { createBookingDto, createIntentDto } from 'app/screens/Checkout/bookingPayloads'
import { waitForAuthorisation } from 'app/screens/Checkout/cardAuthorisation'
import { CheckoutNavigationSubject$ } from 'app/screens/Checkout/checkoutNavigationSubject'
import { selectActiveListing } from 'app/screens/Listing/listingSelectors'
import { resetInquiryState } from 'app/screens/Messages/inquirySlice'
import {
  createBookingFailure,
  createBookingSuccessful,
  processingBookingSuccessful,
  resetCheckout,
  type createBooking,
} from 'app/screens/NewBooking/checkoutSlice'
import { clearCreateBookingFields } from 'app/screens/NewBooking/clearCreateBookingFields'
import {
  selectAcceptAgreement,
  selectAlcoholConsumed,
  selectBookingUseMessage,
  selectInquiryDates,
  selectIsKlarnaPayMethod,
  selectNumOfGuests,
  selectPlanning,
  selectStripePaymentAnalytic,
} from 'app/screens/NewBooking/newBookingSelectors'
import {
  selectBookingInformation,
  selectCheckoutCreditsState,
  selectSelectedAddOns,
  selectSpaceRentalBooking,
} from 'app/screens/NewBooking/quoteSelectors'
import { allowShowReferrals } from 'app/services/places/countryRules'
import { inTurn } from 'app/services/state/inTurn'
import { joinPress } from 'app/services/state/pressWork'
import { whileOpen } from 'app/services/state/whileOpen'
import { selectUserCountry, ssoIdSelector } from 'app/session/userSelectors'
import { selectPaysPartNow } from './amountDue'
import {
  bookingDuplicationCheckRequest,
  CardRefusedError,
  confirmIntentRequest,
  createSetupIntentRequest,
} from './paymentRequests'
import { TrackBookingRequest } from './trackBookingRequest'

/** Everything is read once: whoever leaves the checkout meanwhile pays what was agreed. */
function* readBooking() {
  const quote = yield* select(selectBookingInformation)
  // Credits that exist but aren't applied are passed on as 0. The number of guests is made a
  // number in the same spirit: '4' becomes 4, and what can't be read as a number becomes 0.
  const credits = yield* select(selectCheckoutCreditsState)
  return {
    quote,
    start: (yield* select(selectSpaceRentalBooking))?.dts_start,
    ssoId: (yield* select(ssoIdSelector)) ?? '',
    listing: yield* select(selectActiveListing),
    isPaidWithCredits: credits.isProcessedWithFullCreditAmount,
    credits: credits.applyCredits ? credits.cvCredits : 0,
    paysPartNow: yield* select(selectPaysPartNow),
    isKlarnaSelected: yield* select(selectIsKlarnaPayMethod),
    paymentMethod: yield* select(selectStripePaymentAnalytic),
    schedule: yield* select(selectInquiryDates),
    guests: Number(yield* select(selectNumOfGuests)) || 0,
    hasAlcohol: yield* select(selectAlcoholConsumed),
    activity: yield* select(selectPlanning),
    message: yield* select(selectBookingUseMessage),
    addOns: yield* select(selectSelectedAddOns),
    hasAgreed: yield* select(selectAcceptAgreement),
  }
}

const NOT_SENT = 'checkout_screen.errors.failed_to_book_request'

/** A failure with what the guest is told of it, if they aren't told already. */
class ToldError extends Error {
  /**
   * Null keeps makeBooking from showing a problem, though the failure is still reported and
   * stored. The default below applies to undefined alone, so an explicit null stays null, while a
   * lone message becomes { message }.
   */
  problem: BookingProblem | null
  constructor(message: string, problem: BookingProblem | null = { message }) {
    super(message)
    this.problem = problem
  }
}

/**
 * Taken from what the generator returns, not from what it yields, so a field added to readBooking
 * reaches the later steps without a second declaration.
 */
type Booking =
  ReturnType<typeof readBooking> extends Generator<unknown, infer Result> ? Result : never

/** A request that is sent twice, because its answer was slow or lost, is made once. */
function* refuseDuplicate({ ssoId, listing, start }: Booking) {
  // The duplicate check needs a start. This is a plain Error, so the guest sees the general text
  // while the store and the report get this message.
  if (!start) throw new Error(localized(NOT_SENT))
  const duplicate = yield* call(bookingDuplicationCheckRequest, {
    guestId: ssoId,
    listingId: listing._id,
    dtsStart: start,
  })
  if (!duplicate) return
  const text = (key: string) => localized(`screens.checkout.errors.booking_duplicated.${key}`)
  const goToInbox = () => CheckoutNavigationSubject$.next({ route: 'INBOX' })
  const buttons = [
    { text: text('button.got_it') },
    { text: text('button.go_inbox'), onPress: goToInbox },
  ]
  // The guest sees these localized texts and buttons; the fixed message of the error goes to the
  // report and the store.
  const problem = { title: text('title'), message: text('description'), buttons }
  throw new ToldError('Your booking has been submitted!', problem)
}

/**
 * Follows the parameter of the function that words the error, so the server's answer is typed in
 * one place.
 */
type Refusal = Parameters<typeof getProcessingBookingErrorMessage>[0]

/**
 * The pair ['missing', ['Pending Reviews to Complete']] gives true. With the same text as a bare
 * string instead of a list it gives false, and so does an answer without errors.
 */
const hasPendingReviewError = (errors: [name: unknown, message: unknown][] = []) =>
  errors.some(
    ([name, missing]) =>
      name === 'missing' &&
      Array.isArray(missing) &&
      missing.includes('Pending Reviews to Complete'),
  )

/** Stores the request as a contract, and gives its id. */
function* storeRequest(booking: Booking, deviceId: string, cardId: string, intentId?: string) {
  const { ssoId, listing, paysPartNow } = booking
  try {
    const body = createBookingDto({
      schedule: booking.schedule,
      paymentMethodId: cardId,
      guest_payment_cv_credit_amount: booking.credits,
      ssoId,
      ownerId: listing.ownerId,
      listingId: listing._id,
      alcohol_consumed: booking.hasAlcohol,
      space_id: listing.parentSpaceId,
      number_of_guests: booking.guests,
      booking_use_message: booking.message,
      activity: booking.activity,
      addOns: booking.addOns,
      fc_token: deviceId,
      guest_social_events_policy_accepted: booking.hasAgreed,
    })
    // The named fields come after the spread body and win over fields of the same name in it.
    // Without an intent, as when credits pay for everything, payment_intent_id is left out
    // altogether rather than sent empty.
    const { data } = yield* call(bookingContractsApi.createBookingApi, {
      ...body,
      type: 'REQUEST' as const,
      guest_sso_id: ssoId,
      host_sso_id: listing.ownerId,
      split_payment_checkout: paysPartNow,
      ...(intentId && { payment_intent_id: intentId }),
    })
    // Thrown inside the try, so the catch below turns it into a ToldError like a failed request.
    if (!data) throw new Error(localized(NOT_SENT))
    TrackBookingRequest({
      bookingData: data,
      paymentMethod: booking.paymentMethod,
      splitPaymentCheckout: paysPartNow,
      guestSsoId: ssoId,
      listing,
      alcoholConsumed: booking.hasAlcohol,
      activity: booking.activity,
      numberOfGuests: booking.guests,
    })
    return data.master?.control_id ?? ''
  } catch (error) {
    // Only an Axios error can carry the server's answer, and one that got no response has none
    // either. If no message can be made of it, the general text for an unsent request is used.
    const answer = isAxiosError<Refusal>(error) ? error.response?.data : undefined
    const message = getProcessingBookingErrorMessage(answer) || localized(NOT_SENT)
    if (!hasPendingReviewError(answer?.body?.errors)) throw new ToldError(message)
    // What keeps the guest from booking is loaded anew, and then told.
    yield* call(getProfileTransactWorker, true)
    throw new ToldError(message, null)
  }
}

/** Begins the payment, stores the request, and then confirms what is paid now. */
function* payAndStore(booking: Booking, deviceId: string, cardId: string) {
  // With credits covering the full amount there is no intent to create or confirm, and the card
  // goes into the contract under the id it came with.
  if (booking.isPaidWithCredits) return yield* call(storeRequest, booking, deviceId, cardId)
  const { ssoId } = booking
  const body = createIntentDto({
    bookingInformation: booking.quote,
    paymentMethodId: cardId,
    splitPaymentCheckout: booking.paysPartNow,
    listing: booking.listing,
    isKlarnaSelected: booking.isKlarnaSelected,
  })
  // Always throws, so a promise with .catch(tell) either keeps its own result or fails with a
  // ToldError. Only a refused card brings a title.
  const tell = (error: Error) => {
    const title = error instanceof CardRefusedError ? error.title : undefined
    throw new ToldError(error.message, { title, message: error.message })
  }
  const begin = () => createSetupIntentRequest(ssoId, body).catch(tell)
  // From here on the contract uses the payment method id that this answer gives, not the cardId
  // passed in.
  const { id, paymentMethodId } = yield* call(begin)
  // The order matters: the contract carries the id of the intent, so the intent comes first, and a
  // request that can't be stored throws before anything is confirmed.
  const controlId = yield* call(storeRequest, booking, deviceId, paymentMethodId, id)
  // Taken from the body that created the intent, so the amount confirmed is the amount it was
  // begun with.
  const { amount, country } = body
  yield* call(() => confirmIntentRequest(ssoId, id, { amount, country }).catch(tell))
  return controlId
}

/** What has become of a booking once its card is no longer being checked. */
function* waitForOutcome(controlId: string) {
  const answer = yield* call(waitForAuthorisation, controlId)
  // Thrown rather than returned as a refusal, so makeBooking reports it and, unless it is a
  // ToldError, shows the general text.
  if ('error' in answer) throw answer.error
  const message = localized('checkout_screen.error.booking')
  // Reported here because a returned refusal doesn't pass through the catch of makeBooking, which
  // reports the thrown errors.
  if (answer.outcome !== 'authorised') {
    reportFailure(answer.outcome === 'undecided' ? 'checkSca 1' : 'checkSca 2', new Error(message))
    return { refusal: { message, isFraudNoAuth: false } }
  }
  // An authorised answer isn't the last word: the booking is read as well, and a state of NO_AUTH
  // still makes it a refusal.
  const { data: bundle } = yield* call(bookingsApi.getBookingApi, controlId)
  const { details, contracts = [] } = bundle
  if (details?.obj_state !== 'NO_AUTH') return { details }
  // Looks at the first contract that has a master. Any truthy fc_rejection there picks the fraud
  // text; otherwise the guest gets the general one.
  const isFraudNoAuth = Boolean(contracts.find(({ master }) => master)?.metadata?.fc_rejection)
  const fraud = localized('checkout_screen.error.fraud_no_auth')
  return { refusal: { message: isFraudNoAuth ? fraud : message, isFraudNoAuth } }
}

/**
 * What is read after a success. The fields may be absent or null, so a missing is_instant_booking
 * takes the same way as false, and missing ids become empty strings.
 */
type Details = {
  is_instant_booking?: boolean | null
  booking_id?: string | null
  listing?: { listing_id?: string | null } | null
}

/** Leads on from the checkout, and empties it for the next booking. */
function* leaveCheckout(details?: Details | null) {
  yield* put(processingBookingSuccessful())
  // An instant booking leads to the invitation with its id, and the fields of the booking and the
  // inquiry are cleared too. Otherwise the guest's country decides between the referrals and the
  // root, and those fields are left as they are.
  if (details?.is_instant_booking) {
    const bookingId = details.booking_id ?? ''
    CheckoutNavigationSubject$.next({ route: 'CREATE_INVITE', bookingId })
    yield* put(clearCreateBookingFields())
    yield* put(resetInquiryState())
  } else {
    const country = yield* select(selectUserCountry)
    const route = allowShowReferrals(country) ? 'REFERRALS' : 'ROOT'
    CheckoutNavigationSubject$.next({ route })
  }
  yield* put(resetCheckout())
  yield* put(createBookingSuccessful())
}

function* finish(details: Details | null | undefined, isOpen: boolean) {
  try {
    // Leaving depends on the checkout being open; the notification and the analytics event below
    // come either way, since the booking exists.
    if (isOpen) yield* call(leaveCheckout, details)
    NotifyUser(localized('complete.notification.booking'))
    BookingSentConfirmed(details?.listing?.listing_id ?? '')
  } catch (error) {
    // The booking is made, whatever goes wrong here.
    reportFailure('handleBookingSuccessWorker', error)
  }
}

type Press = ReturnType<typeof createBooking>['payload']

/** Whoever leaves the checkout meanwhile still books, but the outcome leaves the next one alone. */
function* makeBooking({ fc_token, paymentMethodId }: Press, isOpen: () => boolean) {
  try {
    const booking = yield* call(readBooking)
    const { ssoId, listing, start } = booking
    // Whoever went back and pays again is only asked to once the first payment has failed.
    const { refusal, details } = yield* inTurn(`${ssoId} ${listing._id} ${start}`, function* () {
      // Has to run inside the turn. Asked before it, the check could come while the first press
      // hasn't stored its request yet, and would find nothing.
      yield* call(refuseDuplicate, booking)
      const controlId = yield* call(payAndStore, booking, fc_token, paymentMethodId)
      return yield* call(waitForOutcome, controlId)
    })
    if (!refusal) {
      // isOpen() is evaluated before finish starts, so the resetCheckout that leaveCheckout puts
      // can't change the answer halfway.
      yield* call(finish, details, isOpen())
    } else if (isOpen()) {
      // When the checkout has been left, a refusal is neither shown nor stored.
      const { message, isFraudNoAuth } = refusal
      TransactProblemSubject$.next({ message })
      yield* put(createBookingFailure({ errorMessage: message, isFraudNoAuth }))
    }
  } catch (error) {
    const errorMessage = (error as Error).message
    // Comes before the check of isOpen, so a failure is reported even when no one is left in the
    // checkout to be told.
    reportFailure('requestBooking', new Error(`Checkout screen error: ${errorMessage}`))
    if (!isOpen()) return
    const unexpected = { message: localized('common.exceptions.something_went_wrong') }
    // A ToldError brings its own problem, which may be null; any other error shows the general
    // text, so its raw message reaches the store but not this notice.
    const problem = error instanceof ToldError ? error.problem : unexpected
    if (problem) TransactProblemSubject$.next(problem)
    yield* put(createBookingFailure({ errorMessage }))
  }
}

/** From the press on the checkout's button to a booking whose card is authorised. */
export function* requestBookingWorker({ payload }: ReturnType<typeof createBooking>) {
  const endPress = joinPress()
  try {
    yield* whileOpen(resetCheckout, (isOpen) => makeBooking(payload, isOpen))
  } finally {
    // In a finally block, so the press also ends when the booking fails or the saga is cancelled.
    endPress()
  }
}
