/*
 * Runs the side effects of changing an existing booking: loading the free times of a day, pricing
 * a change, and submitting it or paying an outstanding balance. A submission enters through
 * requestBookingUpdateWorker, which picks one of two wrappers. Both end in sendUpdate, which hands
 * a price check, a send and a completion test to sendPayment, waits for the result and returns an
 * outcome for the wrapper to show. The price check builds its request with the same function as
 * the quote on screen, so the sums that it compares answer the same question. State changes are
 * dispatched per bookingId.
 */
import { call, put, select } from 'typed-redux-saga'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { nowIn } from 'app/i18n/dates'
import { localized } from 'app/i18n/localized'
import { aboutBooking } from 'app/records/bookings/aboutBooking'
import { getReviewsDatesAddOnsFromActiveBooking } from 'app/records/bookings/activeBookingTerms'
import { assertTermsUnchanged } from 'app/records/bookings/agreedTerms'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { BookingChangedError } from 'app/records/bookings/BookingChangedError'
import { reloadBooking } from 'app/records/bookings/bookingDecision'
import { bookingMatches } from 'app/records/bookings/bookingMatches'
import { toContractItems } from 'app/records/bookings/bookingPayloads'
import { hasReplaced, isIn, type BookingPredicate } from 'app/records/bookings/bookingPredicates'
import { convertReviewDatesToSchedule, getSchedule } from 'app/records/bookings/bookingSchedule'
import { bookingsApi } from 'app/records/bookings/bookingsRequests'
import { selectBooking, selectBookingCountry } from 'app/records/bookings/bookingsSelectors'
import { setActiveBookingLoading } from 'app/records/bookings/bookingsSlice'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import { contractsApi } from 'app/records/bookings/contractsRequests'
import { fetchSelectedDayTimes } from 'app/records/bookings/fetchDayTimes'
import { reportBookingError } from 'app/records/bookings/reportBookingError'
import { requestForForm } from 'app/records/bookings/requestOnBooking'
import { selectListing, selectListingTimeZone } from 'app/records/listings/listingSelectors'
import { getOutstandingBalanceSuccess } from 'app/screens/ManageBooking/manageBookingSlice'
import {
  checkCCStateInterval,
  checkRequestUpdateStatusInterval,
  sendPayment,
} from 'app/screens/NewBooking/bookingAuthWorkers'
import { PaymentPendingError } from 'app/screens/NewBooking/paymentOutcome'
import { formWorker, type Rebase } from 'app/services/forms/formWorker'
import { InvalidResponseError } from 'app/services/server/parseOrThrow'
import { cancelOn } from 'app/services/state/cancelOn'
import { inQueueAcrossTabs } from 'app/services/state/inQueue'
import { whileOpen } from 'app/services/state/whileOpen'
import { quietWorker, worker } from 'app/services/state/worker'
import { envSelector } from 'app/session/envSelectors'
import { ssoIdSelector } from 'app/session/userSelectors'
import { getUpdateSums, isPriced } from './reviewPricing'
import { getChangeKey, selectBookingChange } from './updateBookingSelectors'
import {
  getAvailableTimesForDayRequestFailure,
  getAvailableTimesForDayRequestSuccess,
  getUpdateBookingPricingFailure,
  getUpdateBookingPricingIdle,
  getUpdateBookingPricingSuccess,
  requestBookingUpdateFailure,
  requestBookingUpdateSuccess,
  resetGuestUpdate,
  resetUpdateError,
  type getAvailableTimesForDayRequest,
  type getUpdateBookingPricing,
  type ChangeQuoteQuery,
  type requestBookingUpdate,
  type UpdateSubmission,
} from './updateBookingSlice'

/** The free times of a day. The booking's own times count as free. */
export const getAvailableTimesForDayRequestWorker = quietWorker(
  'getAvailableTimesForDayRequestWorker',
  function* ({ payload }: ReturnType<typeof getAvailableTimesForDayRequest>) {
    const { bookingId, selectedTimeIndex: timeIndex, listingId, suggestedHours } = payload
    const { isFSV, fsvMinimumHours: minimumHours = 0 } = payload
    const now = +nowIn(yield* select(selectListingTimeZone, listingId))
    // A selector is handed over instead of a value, so that the chosen hours can be read when it
    // is called and not now: the guest can turn the wheels while the times are loading.
    const { startTimes, endTimes, startIndex, chosenHours } = yield* fetchSelectedDayTimes(
      { ...payload, timeIndex, excludeBookingIds: bookingId },
      { isFSV, minimumHours, suggestedHours, now },
      (state) => selectBookingChange(state, bookingId).chosenHours,
    )
    // Without a free start the index falls back to 0.
    yield* put(
      getAvailableTimesForDayRequestSuccess({
        bookingId,
        startTimesData: startTimes,
        endTimesData: endTimes,
        firstAvailableIndex: startIndex ?? 0,
        chosenHours,
      }),
    )
  },
  (_message, { payload: { bookingId } }) => getAvailableTimesForDayRequestFailure({ bookingId }),
)

/**
 * Shared by quoteChange and checkPrice, so the price that is shown and the one that is checked
 * before sending are asked for with the same fields. The guest is the signed-in user, and the host
 * and space come from the listing of the booking in the store. Only the schedule, guests, add-ons,
 * alcohol and credit come from the request.
 */
function* createQuoteBody(request: ChangeQuoteQuery) {
  const ssoId = (yield* select(ssoIdSelector)) ?? ''
  const booking = yield* select(selectBooking, request.bookingId)
  const listingId = booking?.details?.listing?.listing_id ?? ''
  const { _id, ownerId, parentSpaceId } = yield* select(selectListing, listingId)
  const { google } = yield* select(envSelector)
  const info = {
    booking_id: request.bookingId,
    host_id: ownerId,
    guest_id: ssoId,
    number_of_guests: request.numOfGuests,
    schedule: getSchedule(request.schedule),
    listing_id: _id,
    space_id: parentSpaceId,
    ga_client_id: google?.google_analytics_token ?? '',
    alcohol_consumed: request.alcoholConsumed,
  }
  return {
    items: toContractItems(info, request.addOns),
    guest_sso_id: ssoId,
    host_sso_id: ownerId,
    guest_payment_cv_credit_amount: request.cvCreditAmount ?? 0,
  }
}

type QuoteRequest = ReturnType<typeof getUpdateBookingPricing>

/**
 * Fetches the price of the booking after the change. Cancelled when the guest leaves, so that a stale price can't
 * appear in the next change.
 */
export const getUpdateBookingPricingWorker = (action: QuoteRequest) =>
  cancelOn(aboutBooking(resetGuestUpdate, action.payload.bookingId), quoteChange)(action)

/**
 * Ends in exactly one success or failure action once the request has been made, unless it is
 * cancelled first.
 */
function* quoteChange({ payload }: QuoteRequest) {
  const { bookingId } = payload
  // Goes out before the request, so the result of an earlier quote isn't taken for the one being
  // fetched.
  yield* put(getUpdateBookingPricingIdle({ bookingId }))
  const body = yield* createQuoteBody(payload)
  try {
    // The key is the one that changeBooking gives its form, which ties the quote to the same
    // change.
    const { data } = yield* requestForForm(getChangeKey(bookingId), bookingId, () =>
      contractsApi.getUpdateBookingPricingApi(bookingId, body),
    )
    // A response can arrive without sums. Throwing takes it to the catch below like a failed
    // request, so this worker doesn't report success for a quote that has no price.
    if (!isPriced(data.pending)) throw new Error('The quote lacks its sums')
    yield* put(getUpdateBookingPricingSuccess({ bookingId, ...data }))
  } catch (error) {
    const message = reportBookingError('getUpdateBookingPricing', error)
    yield* put(getUpdateBookingPricingFailure({ bookingId, message }))
  }
}

/**
 * The items carry controlId as their booking_id, the same id that sendUpdate passes to the API. A
 * submission holds review dates, which must be converted to a schedule first, whereas a quote
 * request already holds one.
 */
const createUpdateBody = (submission: UpdateSubmission) => ({
  items: toContractItems(
    {
      alcohol_consumed: submission.alcohol_consumed,
      schedule: getSchedule(convertReviewDatesToSchedule(submission.schedule)),
      booking_id: submission.controlId,
      number_of_guests: submission.number_of_guests,
    },
    submission.addOns,
  ),
  guest_payment_card_id: submission.guest_payment_card_id,
  guest_payment_customer_id: submission.guest_payment_customer_id,
  guest_payment_cv_credit_amount: submission.guest_payment_cv_credit_amount,
  guest_sso_id: submission.guest_id,
  host_sso_id: submission.host_id,
  fc_token: submission.fc_token,
})

/** Throws unless the change, or the outstanding balance, still costs what the guest has seen. */
function* checkPrice(submission: UpdateSubmission, isOpen: () => boolean) {
  // agreedSums are the amounts from the guest's screen. Merging a submission with the refetched
  // booking leaves them as they were, so they can be compared with a new quote for the merged
  // change.
  const { bookingId, agreedSums: shown, settlingPayment } = submission
  // A settlement has no change to quote: its only sum is the outstanding balance, compared as a
  // list of one.
  if (settlingPayment) {
    return yield* assertTermsUnchanged({
      shown,
      refetch: () => contractsApi.getOutstandingBalance(bookingId),
      read: ({ outstanding_balance }) => [outstanding_balance],
      show: (response) => getOutstandingBalanceSuccess({ bookingId, ...response }),
      isOpen,
    })
  }
  // Built from the submission as it will be sent. For a change, that is the merged one, so the
  // price covers whatever the merge has brought in.
  const body = yield* createQuoteBody({
    bookingId,
    schedule: convertReviewDatesToSchedule(submission.schedule),
    numOfGuests: submission.number_of_guests,
    addOns: submission.addOns,
    alcoholConsumed: submission.alcohol_consumed,
    cvCreditAmount: submission.guest_payment_cv_credit_amount,
  })
  yield* assertTermsUnchanged({
    shown,
    bookingId,
    refetch: () => contractsApi.getUpdateBookingPricingApi(bookingId, body),
    // A quote that lacks its sums is read as one undefined sum and not as an empty list, so there
    // is still a value to hold against the agreed ones.
    read: ({ pending }) => (isPriced(pending) ? getUpdateSums(pending) : [undefined]),
    show: (response) => getUpdateBookingPricingSuccess({ bookingId, ...response }),
    isOpen,
  })
}

/**
 * The signal that ends whileOpen in both submission paths. It is bound to one booking, so a reset
 * for another booking doesn't count as leaving this one.
 */
const isResetOf = (bookingId: string) => aboutBooking(resetGuestUpdate, bookingId)

/** Whether the balance is paid. The event may have taken place. */
const isSettled = isIn(BookingStatus.Active, BookingStatus.Executed)

/** The change waits for the host, or was applied at once: `before` is the booking without it. */
const hasChanged =
  (before: BookingBundle | null): BookingPredicate =>
  (booking) =>
    isIn(BookingStatus.GuestUpdateRequested)(booking) || hasReplaced(before)(booking)

/**
 * No reason means success, so an empty object is the good outcome. Only settlePayment reads
 * isUndecided; changeBooking passes on the reason alone.
 */
type UpdateOutcome = {
  /** Why it has failed, for the guest. */
  reason?: string
  /** The bank is still deciding, or the response was lost: the guest shouldn't pay again yet. */
  isUndecided?: boolean
}

/** Sends a change, or pays the outstanding balance, and waits until the server or the bank has processed it. */
function* sendUpdate(
  payload: UpdateSubmission,
  isOpen: () => boolean,
  before: BookingBundle | null = null,
): Generator<unknown, UpdateOutcome, unknown> {
  const { bookingId, controlId, settlingPayment, remaining_sp_payment_required } = payload
  // The name picks the API method and also labels the error report: a failed settlement is
  // reported as "updateFailedPaymentMethodWorker".
  const operation = settlingPayment ? 'updateFailedPaymentMethod' : 'guestUpdateBookingApi'
  // One test of completion serves the payment, the polling and the check after a lost response, so
  // they can't disagree about what counts as done. `before` matters only for a change.
  const isDone = settlingPayment ? isSettled : hasChanged(before)
  const country = yield* select(selectBookingCountry, bookingId)
  try {
    const body = createUpdateBody(payload)
    // With agreedSums of [900, 40], due is 40; an empty list gives 0.
    const response = yield* sendPayment(bookingId, {
      // The last of the sums is due now: the balance, or what a change costs.
      due: payload.agreedSums.at(-1) ?? 0,
      isDone,
      check: () => checkPrice(payload, isOpen),
      send: () => contractsApi[operation](controlId, body),
    })
    // Here true means that there is nothing left to wait for, so both kinds of polling are
    // skipped.
    if (response === true) return {}
    const dueNow = response?.data.pending?.master?.calculations?.update_difference?.due_now ?? 0
    // Decides what to wait for. A missing response counts as charged, because nothing shows that
    // the change was free. A change with due_now 0, no remaining payment and no settlement waits
    // for the request's status; with due_now 40 it waits for the card.
    const isCharged = !response || dueNow > 0 || remaining_sp_payment_required || settlingPayment
    const change = { name: 'requestBookingUpdateWorker', isDone, country }
    // Continues after the guest has left the screen: the bank may still require authentication.
    if (!isCharged) {
      return { reason: (yield* checkRequestUpdateStatusInterval(bookingId, change)).message }
    }
    // Unlike the status check above, the card check can end undecided, which must be passed on so
    // that the guest isn't invited to pay twice.
    const { message, outcome } = yield* checkCCStateInterval(bookingId, change)
    return { reason: message, isUndecided: outcome === 'undecided' }
  } catch (error) {
    // An earlier payment may have arrived after its response was lost.
    const mayBePaid = settlingPayment && error instanceof BookingChangedError
    // Example: a payment went through but its response was lost, and the guest pays again. The
    // price check then finds a different balance, yet the booking is already Active, so this is a
    // success. If the booking can't be checked, that counts as not paid and the first error is
    // reported.
    if (mayBePaid && (yield* call(() => bookingMatches(bookingId, isDone).catch(() => false)))) {
      return {}
    }
    // Called for every error that gets here, including those whose reason is then replaced by the
    // general text: a response that couldn't be parsed has no message meant for the guest.
    const reason = reportBookingError(`${operation}Worker`, error)
    const isInvalidResponse = error instanceof InvalidResponseError
    const requestFailedMessage = localized('checkout_screen.errors.failed_to_book_request')
    return {
      reason: isInvalidResponse ? requestFailedMessage : reason,
      isUndecided: error instanceof PaymentPendingError,
    }
  } finally {
    // Runs after success, failure and cancellation alike, and before the caller receives the
    // outcome, so the booking has been reloaded by the time that the outcome is shown.
    yield* reloadBooking(bookingId)
  }
}

/** Refetches the booking, and merges the guest's changes into it (three-way merge). */
function* rebaseSubmission(submission: UpdateSubmission, rebase: Rebase) {
  // Asked of the server and not read from the store, because the merge has to start from what the
  // booking is now: the host may have changed it since the guest opened the screen.
  const { data: booking } = yield* call(bookingsApi.getBookingApi, submission.bookingId)
  // The menu that comes with full service is no add-on, and wasn't part of the quote's request.
  const contracts = booking.contracts?.filter(({ meta }) => meta?.type !== 'included')
  // The filtered contracts are used for this reading only. The booking that is returned below
  // keeps all of its contracts.
  const { dates, addOns } = getReviewsDatesAddOnsFromActiveBooking({ ...booking, contracts })
  const { attendees = 1, alcohol_consumed = false } = booking.details ?? {}
  // Add-ons go into the merge as counts by id, so [{ _id: 'a', count: 2 }] becomes { a: 2 }. That
  // way each add-on is merged on its own and the order of the list plays no part.
  const change = rebase({
    reviewDates: dates,
    numOfGuests: attendees,
    alcoholConsumed: alcohol_consumed,
    counts: Object.fromEntries(addOns.map(({ _id, count }) => [_id, count])),
  })
  // A count of 0 is kept if the booking has the add-on, because it expresses a removal, and
  // dropped otherwise. If the booking has two of a, and the guest sets both a and b to 0, then a
  // is sent with 0 and b is left out.
  const rebased = {
    ...submission,
    schedule: change.reviewDates,
    number_of_guests: change.numOfGuests,
    alcohol_consumed: change.alcoholConsumed,
    addOns: Object.entries(change.counts)
      .map(([_id, count]) => ({ _id, count }))
      .filter(({ _id, count }) => count > 0 || addOns.some((addOn) => addOn._id === _id)),
  }
  // The booking is returned too, since sendUpdate needs the state before the change to recognise
  // that it was replaced.
  return { booking, rebased }
}

type Update = ReturnType<typeof requestBookingUpdate>

/**
 * The merge comes first, so that the price check, the request body and the comparison with the old
 * booking all rest on the same fetched booking. The returned reason tells formWorker whether the
 * change has failed; undefined means that it hasn't.
 */
const changeBooking = formWorker<Update>(
  'requestBookingUpdateWorker',
  ({ payload }) => getChangeKey(payload.bookingId),
  function* ({ payload }, rebase) {
    const { reason } = yield* whileOpen(isResetOf(payload.bookingId), function* (isOpen) {
      const { booking, rebased } = yield* rebaseSubmission(payload, rebase)
      return yield* sendUpdate(rebased, isOpen, booking)
    })
    return reason
  },
)

/** Only the screen that has sent the payment gets its outcome, not one that was opened later. */
const settlePayment = worker<Update>('settlePayment', function* ({ payload }) {
  const { bookingId } = payload
  // Set before joining the queue, so it also covers the time spent waiting for a settlement in
  // another tab.
  yield* put(setActiveBookingLoading({ bookingId }))
  yield* whileOpen(isResetOf(bookingId), function* (isOpen) {
    // In a queue: a guest who goes back and pays again finds the balance paid.
    const { isUndecided, reason } = yield* inQueueAcrossTabs(`settlement/${bookingId}`, () =>
      sendUpdate(payload, isOpen),
    )
    // The toast appears even if the guest has left the screen, because a failed payment concerns
    // them anywhere. The actions after the next check change the screen's state, so they are only
    // for a screen that is still open.
    if (reason) showErrorToast(reason)
    if (!isOpen()) return
    if (!reason) return yield* put(requestBookingUpdateSuccess({ bookingId }))
    // While the bank is deciding, the screen opens the conversation, which shows the state of the booking. Otherwise the
    // guest can use another card here.
    if (isUndecided) yield* put(requestBookingUpdateFailure({ bookingId, message: reason }))
    else yield* put(resetUpdateError({ bookingId }))
  })
})

/**
 * Both kinds of submission share one action, and settlingPayment separates them. A change is
 * merged and reported through the form; a settlement has nothing to merge, queues by booking and
 * dispatches its own results.
 */
export const requestBookingUpdateWorker = (action: Update) =>
  (action.payload.settlingPayment ? settlePayment : changeBooking)(action)
