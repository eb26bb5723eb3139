import { call, put, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { localizedWithArgs } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { aboutBooking } from 'app/records/bookings/aboutBooking'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import { assertTermsUnchanged } from 'app/records/bookings/agreedTerms'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { BookingChangedError } from 'app/records/bookings/BookingChangedError'
import {
  assertSamePending,
  bookingDecision,
  bookingForm,
  reloadBooking,
  sendDecision,
} from 'app/records/bookings/bookingDecision'
import { bookingMatches } from 'app/records/bookings/bookingMatches'
import {
  hasAccepted,
  hasDropped,
  isIn,
  type BookingPredicate,
} from 'app/records/bookings/bookingPredicates'
import { bookingsApi } from 'app/records/bookings/bookingsRequests'
import { selectBooking, selectBookingCard } from 'app/records/bookings/bookingsSelectors'
import {
  BookingIdentifiers,
  BookingStatus,
  ContractTypes,
} from 'app/records/bookings/bookingStates'
import { contractsApi } from 'app/records/bookings/contractsRequests'
import { describeTerms } from 'app/records/bookings/describeTerms'
import { getBookingErrorReason } from 'app/records/bookings/getBookingErrorReason'
import type { updateGuestBillingForOfferReview } from 'app/records/fees/feesSlice'
import { isUnpaid } from 'app/screens/NewBooking/paymentOutcome'
import type { FormName } from 'app/services/forms/formTitles'
import { whileOpen } from 'app/services/state/whileOpen'
import { quietWorker, worker } from 'app/services/state/worker'
import { addReviewableBookingIds } from 'app/session/appRatingSlice'
import { ssoIdSelector } from 'app/session/userSelectors'
import { getRefundPolicy } from './cancellationWorkers'
import {
  type acceptBookingRequest,
  type acceptBookingUpdateRequest,
  getContractSnapshot,
  getContractSnapshotFailure,
  getContractSnapshotSuccess,
  type getOutstandingBalance,
  getOutstandingBalanceFailure,
  getOutstandingBalanceSuccess,
  type getPaymentHistory,
  getPaymentHistoryFailure,
  getPaymentHistorySuccess,
  type hostDeclineBookingRequest,
  type hostDeclineUpdateRequest,
  resetSchedulePaymentUpdate,
  setBookingActionLoading,
  type updateScheduledPayment,
  updateScheduledPaymentFailure,
  updateScheduledPaymentSuccess,
  type withdrawBookingRequest,
  type withdrawUpdateRequest,
} from './manageBookingSlice'
import { BookingDetailsSubject$ } from './manageBookingSubjects'
import { closeBookingReview } from './reviewActions'

/** In hours. A host who accepts a request of at least this length is a candidate for rating the app. */
const LONG_BOOKING = 5

type Withdrawal = ReturnType<typeof withdrawBookingRequest | typeof withdrawUpdateRequest>

const createWithdrawalWorker = (
  name: string,
  form: FormName,
  getPredicate: (booking: BookingBundle | null) => BookingPredicate,
  send: typeof contractsApi.withdrawBookingContractApi,
  failure: TextKey,
) =>
  bookingForm<Withdrawal>(
    name,
    form,
    function* ({ payload: { bookingId, reason } }) {
      const isDone = getPredicate(yield* select(selectBooking, bookingId))
      yield* sendDecision(bookingId, isDone, () => send(bookingId, { reason }))
    },
    failure,
  )

export const withdrawBookingWorker = createWithdrawalWorker(
  'withdrawBookingWorker',
  'withdrawal',
  () => isIn(BookingStatus.Withdrawn),
  contractsApi.withdrawBookingContractApi,
  'bookings.withdraw_update_booking.error.withdraw_booking',
)

/** The guest withdraws a pending change. */
export const withdrawUpdateWorker = createWithdrawalWorker(
  'withdrawUpdateWorker',
  'updateWithdrawal',
  hasDropped,
  contractsApi.withdrawUpdateContractApi,
  'manage_booking.update_booking.error.withdraw_update',
)

type Acceptance = ReturnType<typeof acceptBookingRequest>['payload']

const createAcceptanceBody = ({ requireSocialEventPolicyAgreement, policyAccepted }: Acceptance) =>
  requireSocialEventPolicyAgreement ? { host_social_events_policy_accepted: policyAccepted } : {}

/** A request that hasn't been accepted yet may have only pending contracts. */
const findTerms = ({ contracts, pending_contracts }: BookingBundle, isUpdate: boolean) =>
  findContract(isUpdate || !contracts?.length ? pending_contracts : contracts, ContractTypes.Master)

/** Returns whether the acceptance has succeeded. If not, the user has already seen the reason. */
function* sendAcceptance(
  location: string,
  { bookingId, payout, terms }: Acceptance,
  isUpdate: boolean,
  send: () => Promise<unknown>,
) {
  const booking = yield* select(selectBooking, bookingId)
  const isDone = isUpdate ? hasAccepted(booking) : isIn(BookingStatus.Active)
  return yield* whileOpen(aboutBooking(closeBookingReview, bookingId), function* (isOpen) {
    try {
      // The guest may have withdrawn the request, and sent another one.
      yield* assertTermsUnchanged({
        shown: [payout, terms],
        refetch: () => bookingsApi.getBookingApi(bookingId),
        read(booking) {
          const currentPayout = findTerms(booking, isUpdate)?.calculations?.host?.payout
          // Without a payout nothing is pending any more: the server will reject the acceptance, and say why.
          return currentPayout === undefined
            ? [payout, terms]
            : [currentPayout, describeTerms(booking)]
        },
      })
      yield* sendDecision(bookingId, isDone, send)
      // The guest's card is charged now, and may be refused.
      if (yield* call(() => bookingMatches(bookingId, isUnpaid).catch(() => false))) {
        const name = booking?.details?.guest?.name?.first ?? ''
        const text = localizedWithArgs('manage_booking.host_status.payment_refused', name)
        throw new BookingChangedError(text)
      }
      return true
    } catch (error) {
      reportFailure(location, error)
      const message = getBookingErrorReason(error)
      if (isOpen()) BookingDetailsSubject$.next({ success: false, id: bookingId, message })
      else showErrorToast(message || undefined)
      return false
    }
  })
}

export const acceptBookingWorker = bookingDecision<ReturnType<typeof acceptBookingRequest>>(
  'acceptBookingWorker',
  function* ({ payload }) {
    const { bookingId } = payload
    const booking = yield* select(selectBooking, bookingId)
    const { obj_state, view_as, list_price } = booking?.details ?? {}
    const body = createAcceptanceBody(payload)
    const send = () => contractsApi.acceptBookingContractApi(bookingId, body)
    if (!(yield* sendAcceptance('acceptBookingWorker', payload, false, send))) return
    if (
      obj_state === BookingStatus.Requested &&
      view_as === BookingIdentifiers.HOST &&
      (list_price?.duration ?? 0) >= LONG_BOOKING
    ) {
      yield* put(addReviewableBookingIds(bookingId))
    }
    BookingDetailsSubject$.next({ success: true, id: bookingId })
  },
)

export const acceptBookingUpdateWorker = bookingDecision<
  ReturnType<typeof acceptBookingUpdateRequest>
>('acceptBookingUpdateWorker', function* ({ payload }) {
  const { bookingId } = payload
  const body = createAcceptanceBody(payload)
  const send = () => contractsApi.acceptBookingUpdateContractApi(bookingId, body)
  if (!(yield* sendAcceptance('acceptBookingUpdateWorker', payload, true, send))) return
  BookingDetailsSubject$.next({ success: true, id: bookingId })
})

export const declineBookingWorker = bookingForm<ReturnType<typeof hostDeclineBookingRequest>>(
  'declineBookingWorker',
  'decline',
  function* ({ payload: { bookingId, key, reason, seen } }) {
    yield* assertSamePending(bookingId, seen)
    yield* sendDecision(bookingId, isIn(BookingStatus.Declined), () => {
      const body = { canonical_reason: key, reason }
      return contractsApi.declineBookingContractApi(bookingId, body)
    })
  },
)

export const declineBookingUpdateWorker = bookingForm<ReturnType<typeof hostDeclineUpdateRequest>>(
  'declineBookingUpdateWorker',
  'decline',
  function* ({ payload: { bookingId, reason, seen } }) {
    yield* assertSamePending(bookingId, seen)
    const isDone = hasDropped(yield* select(selectBooking, bookingId))
    yield* sendDecision(bookingId, isDone, () =>
      contractsApi.declineBookingUpdateContractApi(bookingId, { reason }),
    )
  },
)

export const getContractSnapshotWorker = quietWorker(
  'getContractSnapshotWorker',
  function* ({ payload: { bookingId } }: ReturnType<typeof getContractSnapshot>) {
    yield* put(setBookingActionLoading({ bookingId, isLoading: true }))
    try {
      const { data } = yield* call(contractsApi.getContractSnapshot, bookingId)
      const { credit_amount = 0, refund_amount } = data.payment_changes ?? {}
      const creditOnlyRefund = credit_amount > 0 && !refund_amount
      const policy = getRefundPolicy(data.contracts)
      yield* put(getContractSnapshotSuccess({ bookingId, data, ...policy, creditOnlyRefund }))
      // The snapshot is stored before this check, because some screens can do without the amounts.
      const master = findContract(data.contracts, ContractTypes.Master)
      if (!master?.calculations) throw new Error('The answer lacks the sums')
    } finally {
      yield* put(setBookingActionLoading({ bookingId, isLoading: false }))
    }
  },
  (message, { payload: { bookingId } }) => getContractSnapshotFailure({ bookingId, message }),
)

/** Recalculates the price of the host's offer for the guest's new billing address. */
export const updateGuestBillingForOfferReviewWorker = worker(
  'updateGuestBillingForOfferReviewWorker',
  function* ({ payload: { bookingId } }: ReturnType<typeof updateGuestBillingForOfferReview>) {
    yield* put(setBookingActionLoading({ bookingId, isLoading: true }))
    try {
      yield* call(contractsApi.updateGuestBillingForOfferReview, bookingId)
      yield* put(getContractSnapshot({ bookingId }))
      // The snapshot contains the price difference of a change, the booking its new total.
      yield* reloadBooking(bookingId)
    } catch (error) {
      yield* put(setBookingActionLoading({ bookingId, isLoading: false }))
      throw error
    }
  },
)

export const getPaymentHistoryWorker = quietWorker(
  'getPaymentHistoryWorker',
  function* ({ payload: { bookingId } }: ReturnType<typeof getPaymentHistory>) {
    const userId = yield* select(ssoIdSelector)
    const { data } = yield* call(contractsApi.getPaymentHistory, bookingId, userId ?? '')
    yield* put(getPaymentHistorySuccess({ bookingId, payments: data.objects }))
  },
  (message, { payload: { bookingId } }) => getPaymentHistoryFailure({ bookingId, message }),
)

export const getOutstandingBalanceWorker = quietWorker(
  'getOutstandingBalanceWorker',
  function* ({ payload: { bookingId } }: ReturnType<typeof getOutstandingBalance>) {
    const { data } = yield* call(contractsApi.getOutstandingBalance, bookingId)
    yield* put(getOutstandingBalanceSuccess({ bookingId, ...data }))
  },
  (message) => getOutstandingBalanceFailure(message),
)

/** Changes the card for the second payment of a booking. */
export const updateScheduledPaymentWorker = quietWorker(
  'updateScheduledPaymentWorker',
  function* ({ payload: { bookingId } }: ReturnType<typeof updateScheduledPayment>) {
    const card = yield* select(selectBookingCard, bookingId)
    // A request without a card would remove the current one from the payment.
    if (!card?.id) return yield* put(updateScheduledPaymentFailure({ bookingId }))
    const body = {
      guest_payment_card_id: card.id,
      guest_payment_customer_id: card.customer ?? null,
    }
    // An outcome after the screen has closed must not affect its next visit.
    yield* whileOpen(aboutBooking(resetSchedulePaymentUpdate, bookingId), function* (isOpen) {
      try {
        yield* call(contractsApi.updateScheduledPaymentMethod, bookingId, body)
        if (isOpen()) yield* put(updateScheduledPaymentSuccess({ bookingId }))
      } catch (error) {
        if (isOpen()) yield* put(updateScheduledPaymentFailure({ bookingId }))
        else showErrorToast()
        throw error
      }
    })
  },
)
