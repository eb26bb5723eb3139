import { call, select } from 'typed-redux-saga'
import { localized, textsUnder } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import type { DialogButton } from 'app/platform/views/dialogButton'
import {
  selectAcceptAgreement,
  selectAcceptedRules,
  selectAlcoholConsumed,
  selectBookingUseMessage,
  selectChosenWayToPay,
  selectFormerAgreement,
  selectInquiryDates,
  selectNumOfGuests,
  selectPlanning,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { getAmountDue } from 'app/records/bookingInProgress/payment/amountDue'
import { waysToPay } from 'app/records/bookingInProgress/payment/waysToPay'
import {
  selectBookingInformation,
  selectCheckoutCreditsState,
  selectPaysPartNow,
  selectSelectedAddOns,
  selectSpaceRentalBooking,
} from 'app/records/bookingInProgress/quoteSelectors'
import { getBookingPricingSuccess } from 'app/records/bookingInProgress/reviewPricingSlice'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import { assertTermsUnchanged } from 'app/records/bookings/agreedTerms'
import { BookingChangedError } from 'app/records/bookings/BookingChangedError'
import { bookingMatches } from 'app/records/bookings/bookingMatches'
import { isIn } from 'app/records/bookings/bookingPredicates'
import { BookingObjectStates, ContractTypes } from 'app/records/bookings/bookingStates'
import {
  bookingError,
  getProcessingBookingErrorMessage,
} from 'app/records/bookings/getProcessingBookingErrorMessage'
import { reportBookingError } from 'app/records/bookings/reportBookingError'
import { selectBillingSaves } from 'app/records/fees/feesSelectors'
import { describeRules } from 'app/records/listings/hostRules'
import { selectListing } from 'app/records/listings/listingSelectors'
import { getListingSuccess } from 'app/records/listings/listingsSlice'
import { prepareListing } from 'app/records/listings/listingsWorkers'
import type { BookingInformation } from 'app/records/prices/bookingInformation'
import { getProfileTransactWorker } from 'app/screens/Account/profileWorkers'
import type { BookingProblem } from 'app/screens/Account/TransactProblemSubject'
import { bookingContractsApi } from 'app/screens/NewBooking/bookingContractsRequests'
import { CheckoutNavigationSubject$ } from 'app/screens/NewBooking/checkout/CheckoutNavigationSubject'
import { prepareQuote } from 'app/screens/NewBooking/price/quoteWorkers'
import { addOnce } from 'app/services/server/addOnce'
import { parseClientError } from 'app/services/server/parseErrorBody'
import { undefinedOnTimeout } from 'app/services/server/sendOnce'
import { pollUntil } from 'app/services/state/pollUntil'
import { ssoIdSelector } from 'app/session/userSelectors'
import {
  bookingDuplicationCheckRequest,
  CardDeclinedError,
  confirmIntentRequest,
  createBookingDto,
  createIntentDto,
  createSetupIntentRequest,
} from './paymentRequests'
import { selectStripePaymentAnalytic } from './paymentSelectors'
import { TrackBookingRequest } from './trackBookingRequest'

const HOST_RULES = 'screens.listing.host_rules.title'

/** What the guest agrees to besides the sum. */
function getTerms({ children }: BookingInformation, rules: string) {
  const { booking, is_instant_booking, risk } =
    findContract(children, ContractTypes.SpaceRental)?.meta ?? {}
  const hasEventPolicy = risk?.guest_social_events_policy_agreement_required ?? false
  return {
    'screens.checkout.cancellation_policy.title': booking?.cancellation_policy?.id,
    [HOST_RULES]: `${rules} ${hasEventPolicy}`,
    'components.list_item.label.instant_book': is_instant_booking ?? false,
  }
}

/** Everything is read once: whoever leaves the checkout meanwhile pays what was agreed. */
export function* takeCheckoutSnapshot(listingId: string) {
  const quote = yield* select(selectBookingInformation, listingId)
  const credits = yield* select(selectCheckoutCreditsState, listingId)
  const listing = yield* select(selectListing, listingId)
  const rules = (yield* select(selectAcceptedRules, listingId)) || describeRules(listing)
  return {
    quote,
    terms: getTerms(quote, rules),
    askForQuote: yield* prepareQuote(listingId),
    askForListing: yield* prepareListing(listingId),
    start: (yield* select(selectSpaceRentalBooking, listingId))?.dts_start,
    ssoId: (yield* select(ssoIdSelector)) ?? '',
    listing,
    // The credits that the price on the screen counts.
    credits: credits.applyCredits ? (credits.processedCredits ?? credits.cvCredits) : 0,
    paysPartNow: yield* select(selectPaysPartNow, listingId),
    paymentMethodType: waysToPay[yield* select(selectChosenWayToPay, listingId)].paymentMethodType,
    paymentMethod: yield* select(selectStripePaymentAnalytic, listingId),
    schedule: yield* select(selectInquiryDates, listingId),
    guests: Number(yield* select(selectNumOfGuests, listingId)) || 0,
    hasAlcohol: yield* select(selectAlcoholConsumed, listingId),
    activity: yield* select(selectPlanning, listingId),
    message: yield* select(selectBookingUseMessage, listingId),
    addOns: yield* select(selectSelectedAddOns, listingId),
    hasAgreed: yield* select(selectAcceptAgreement, listingId),
    billingSaves: yield* select(selectBillingSaves),
    formerAgreement: yield* select(selectFormerAgreement, listingId),
  }
}

const NOT_SENT = 'checkout_screen.errors.failed_to_book_request'

/** A failure with what the guest is told of it, if they aren't told already. */
export class CheckoutError extends Error {
  problem: BookingProblem | null
  constructor(message: string, problem: BookingProblem | null = { message }) {
    super(message)
    this.problem = problem
  }
}

export type Booking =
  ReturnType<typeof takeCheckoutSnapshot> extends Generator<unknown, infer Result> ? Result : never

/** The id of a request for the same space and time that the server has stored. */
async function findStored({ ssoId, listing, start }: Booking) {
  if (!start) throw new Error(localized(NOT_SENT))
  return bookingDuplicationCheckRequest({
    guestId: ssoId,
    listingId: listing._id,
    dtsStart: start,
  })
}

/** What is booked, by which the payments of a guest are told apart. */
export const getPaymentLockKey = ({ ssoId, listing, start }: Booking) =>
  `${ssoId} ${listing._id} ${start}`

const duplicateText = textsUnder('screens.checkout.errors.booking_duplicated')

/** What tells the guest of another request for the same hours. The inbox has it. */
export const describeDuplicate = () => ({
  title: duplicateText('title'),
  message: duplicateText('description'),
})

/**
 * Two devices may pay for the same hours in the same second. Only the server could prevent that. Nobody who has
 * paid waits long for this answer.
 */
export async function hasEarlierRequest(booking: Booking, controlId?: string | null) {
  const first = await undefinedOnTimeout(findStored(booking)).catch(() => null)
  return Boolean(first) && first !== controlId
}

/**
 * Nobody pays twice for the same hours. A request whose payment never came, as after a lost answer or a reload,
 * holds nothing: another one takes its place. Gives its id.
 */
export function* findUnpaidRequest(booking: Booking) {
  const stored = yield* call(findStored, booking)
  if (!stored || (yield* call(bookingMatches, stored, isIn(BookingObjectStates.NoAuth))))
    return stored
  const listingId = booking.listing._id
  const goToInbox = () => CheckoutNavigationSubject$.next({ listingId, route: 'INBOX' })
  const buttons = [
    { text: duplicateText('button.got_it') },
    { text: duplicateText('button.go_inbox'), onPress: goToInbox },
  ]
  throw new CheckoutError('Your booking has been submitted!', { ...describeDuplicate(), buttons })
}

const getSums = (quote: BookingInformation, paysPartNow: boolean) => {
  const { now, later } = getAmountDue(quote, paysPartNow)
  return [now, later]
}

/** What the guest agrees to by the press that books. */
export const getAgreement = (booking: Booking) => {
  const { quote, terms, paysPartNow, schedule, guests, addOns, credits, billingSaves } = booking
  const counts = addOns.map(({ _id, count }) => [_id, count])
  return {
    choice: JSON.stringify([schedule, guests, counts, credits > 0, paysPartNow, billingSaves]),
    shown: [...getSums(quote, paysPartNow), terms],
  }
}

/** The price or the terms have changed, and the guest is told so: what they agreed to is over. */
export class TermsChangedError extends CheckoutError {}

/** What is paid for is what was shown: the host may have changed a price or a rule since. */
export function* checkAgreement(booking: Booking, isOpen: () => boolean) {
  const { terms, askForQuote, askForListing, paysPartNow, formerAgreement } = booking
  const listingId = booking.listing._id
  const { choice, shown } = getAgreement(booking)
  const buttons: DialogButton[] = []
  try {
    yield* assertTermsUnchanged({
      shown,
      agreedBefore: formerAgreement?.choice === choice ? formerAgreement.shown : undefined,
      async ask() {
        const [{ data: quote }, listing] = await Promise.all([askForQuote(), askForListing()])
        return { data: { quote, listing, rules: describeRules(listing) } }
      },
      read: ({ quote, rules }) => [...getSums(quote, paysPartNow), getTerms(quote, rules)],
      show({ quote, listing, rules }) {
        // The checkout doesn't show the rules: they are read, and accepted, where they stand.
        if (getTerms(quote, rules)[HOST_RULES] !== terms[HOST_RULES]) {
          const onPress = () => Navigate('HostRulesScreen', { listingId })
          buttons.push({ text: localized('common.actions.alerts.ok'), onPress })
        }
        return [getBookingPricingSuccess({ listingId, data: quote }), getListingSuccess(listing)]
      },
      isOpen,
    })
  } catch (error) {
    const message = reportBookingError('checkAgreement', error)
    if (!(error instanceof BookingChangedError)) throw new CheckoutError(message)
    throw new TermsChangedError(message, { title: error.title, message, buttons })
  }
}

const hasPendingReviewError = (errors: unknown[][] = []) =>
  errors.some(
    ([name, missing]) =>
      name === 'missing' &&
      Array.isArray(missing) &&
      missing.includes('Pending Reviews to Complete'),
  )

/** Stores the request as a contract, and gives its id. */
function* storeRequest(
  booking: Booking,
  deviceId: string,
  cardId: string,
  previous: string | null,
  intentId?: string,
) {
  const { listing, quote } = booking
  try {
    const body = createBookingDto(booking, cardId, deviceId)
    const sent = { ...body, ...(intentId && { payment_intent_id: intentId }) }
    const send = () => bookingContractsApi.createBookingApi(sent)
    async function read() {
      const id = await findStored(booking)
      // The stored booking costs what was quoted.
      return id ? [{ id, data: { ...quote, master: { ...quote.master, control_id: id } } }] : []
    }
    // Each payment has a request of its own, and nobody books the same hours twice, in whatever words.
    const key = `booking/${intentId ?? listing._id}` as const
    const { data } = yield* call(() => addOnce(key, {}, { send, read, held: [previous] }))
    TrackBookingRequest(data, booking)
    return data.master?.control_id ?? ''
  } catch (error) {
    const answer = parseClientError(bookingError, error)
    const message = getProcessingBookingErrorMessage(answer) || localized(NOT_SENT)
    if (!hasPendingReviewError(answer?.body?.errors)) throw new CheckoutError(message)
    // What keeps the guest from booking is loaded anew, and then told.
    yield* call(getProfileTransactWorker, true, listing._id)
    const reason = localized('utils.transactability.exceptions.reviews_pending.description')
    throw new CheckoutError(reason, null)
  }
}

/**
 * Begins the payment, stores the request, and then confirms what is paid now. `former` is the unpaid request
 * whose place it takes.
 */
export function* payAndStore(
  booking: Booking,
  deviceId: string,
  cardId: string,
  previous: string | null,
) {
  const { ssoId, quote, paysPartNow } = booking
  if (getAmountDue(quote, paysPartNow).now === 0) {
    return yield* call(storeRequest, booking, deviceId, cardId, previous)
  }
  const body = createIntentDto(booking, cardId)
  const tell = (error: Error) => {
    const title = error instanceof CardDeclinedError ? error.title : undefined
    throw new CheckoutError(error.message, { title, message: error.message })
  }
  const { id, paymentMethodId } = yield* call(() =>
    createSetupIntentRequest(ssoId, body).catch(tell),
  )
  const controlId = yield* call(storeRequest, booking, deviceId, paymentMethodId, previous, id)
  const { amount, country } = body
  const confirm = () => confirmIntentRequest(ssoId, id, { amount, country })
  // A payment is taken once, however often it is confirmed. After a lost answer a refusal may mean just that:
  // then the booking shows whether it is paid.
  yield* pollUntil({ every: 2000, times: 5 }, (run) =>
    call(() => confirm().catch(run === 1 ? tell : () => true)),
  )
  return controlId
}
