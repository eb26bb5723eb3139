import { call, put, select } from 'typed-redux-saga'
import { getCalendarAutoBlockingEnabled } from 'app/analytics/remoteConfig'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { plainDateText } from 'app/i18n/plainDateText'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import { ofBooking } from 'app/records/bookings/ofBooking'
import {
  AgreementChangedError,
  describeTerms,
  keepToAgreedSum,
} from 'app/records/bookings/agreedSum'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { bookingsApi } from 'app/records/bookings/bookingsRequests'
import {
  selectActiveBooking,
  selectActiveBookingId,
  selectActiveBookingStatus,
} from 'app/records/bookings/bookingsSelectors'
import {
  BookingIdentifiers,
  BookingStatus,
  ContractTypes,
} from 'app/records/bookings/bookingStates'
import { whileOpen } from 'app/services/state/whileOpen'
import { worker } from 'app/services/state/worker'
import { selectLastSelectedCard } from 'app/session/profileSelectors'
import type { RootState } from 'app/session/rootState'
import { ssoIdSelector } from 'app/session/userSelectors'
import { bookingDecision, sendDecision } from 'app/records/bookings/bookingDecision'
import { readRefundPolicy } from './cancellationWorkers'
import { closeBookingReview } from './reviewActions'
import { contractsApi } from 'app/records/bookings/contractsRequests'
import { DeclineReasonKeys } from './declineReasons'
import { selectWithdrawReason, selectWithdrawReasonText } from './manageBookingSelectors'
import {
  type acceptBookingRequest,
  type acceptBookingUpdateRequest,
  addReviewableBookingIds,
  type getContractSnapshot,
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
  resetWithdrawState,
  setBookingActionLoading,
  type updateScheduledPayment,
  updateScheduledPaymentFailure,
  updateScheduledPaymentSuccess,
  type withdrawBookingRequest,
  withdrawRequestFailure,
  withdrawRequestSuccess,
  type withdrawUpdateRequest,
} from './manageBookingSlice'
import { BookingDetailsSubject$ } from './manageBookingSubjects'
import { WithdrawReasons } from './reasons'
import { sendRefusal } from './sendRefusal'
import { sendWithdrawal } from './sendWithdrawal'

/** From this length on, in hours, an accepted request makes the host a candidate for rating the app. */
const LONG_BOOKING = 5

type OfBooking = { payload: { bookingId: string } }
const getNamedId = (_state: RootState, { payload }: OfBooking) => payload.bookingId
const getOpenId = (state: RootState) => selectActiveBookingId(state) ?? ''

const selectWithdrawal = (state: RootState) => {
  const reason = selectWithdrawReason(state)
  return {
    reason: reason === WithdrawReasons.Other ? selectWithdrawReasonText(state).value : reason,
  }
}

type Withdrawal = ReturnType<typeof withdrawBookingRequest | typeof withdrawUpdateRequest>

const withdrawal = (
  name: string,
  status: string,
  send: typeof contractsApi.withdrawBookingContractApi,
  textKey: string,
) =>
  bookingDecision<Withdrawal>(name, getNamedId, function* (_action, bookingId) {
    const body = yield* select(selectWithdrawal)
    const request = () => send(bookingId, body, Date.now())
    yield* sendWithdrawal(bookingId, status, request, resetWithdrawState.match, {
      succeed: withdrawRequestSuccess,
      fail: withdrawRequestFailure,
      textKey,
    })
  })

export const withdrawBookingWorker = withdrawal(
  'withdrawBookingWorker',
  BookingStatus.Withdrawn,
  contractsApi.withdrawBookingContractApi,
  'bookings.withdraw_update_booking.error.withdraw_booking',
)

/** The guest takes back a change that the host has not answered. */
export const withdrawUpdateWorker = withdrawal(
  'withdrawUpdateWorker',
  BookingStatus.Active,
  contractsApi.withdrawUpdateContractApi,
  'manage_booking.update_booking.error.withdraw_update',
)

type Acceptance = ReturnType<typeof acceptBookingRequest>['payload']

const getAcceptance = ({ requireSocialEventPolicyAgreement, policyAccepted }: Acceptance) =>
  requireSocialEventPolicyAgreement ? { host_social_events_policy_accepted: policyAccepted } : {}

/** The contracts of a request stand among the pending ones until there are others. */
const findTerms = ({ contracts, pending_contracts }: BookingBundle, isUpdate: boolean) =>
  findContract(isUpdate || !contracts?.length ? pending_contracts : contracts, ContractTypes.Master)

function* sendAcceptance(
  { bookingId, payout, terms }: Acceptance,
  isUpdate: boolean,
  send: () => Promise<unknown>,
) {
  yield* whileOpen(ofBooking(closeBookingReview, bookingId), function* (isOpen) {
    try {
      // The guest may have taken the request back, and sent another one.
      yield* keepToAgreedSum({
        shown: [payout, terms],
        ask: () => bookingsApi.getBookingApi(bookingId),
        read(booking) {
          const now = findTerms(booking, isUpdate)?.calculations?.host?.payout
          // Where nothing waits for an answer any more, the server says so.
          return now === undefined ? [payout, terms] : [now, describeTerms(booking)]
        },
      })
      yield* sendDecision(bookingId, BookingStatus.Active, send)
    } catch (error) {
      if (error instanceof AgreementChangedError) tellFailure(error.message)
      else if (isOpen()) BookingDetailsSubject$.next({ success: false, id: bookingId })
      else tellFailure()
      throw error
    }
  })
}

export const acceptBookingWorker = bookingDecision<ReturnType<typeof acceptBookingRequest>>(
  'acceptBookingWorker',
  getNamedId,
  function* ({ payload }, bookingId) {
    const status = yield* select(selectActiveBookingStatus)
    const { view_as, list_price } = (yield* select(selectActiveBooking))?.details ?? {}
    const body = getAcceptance(payload)
    yield* sendAcceptance(payload, false, () =>
      contractsApi.acceptBookingContractApi(bookingId, plainDateText(), body),
    )
    if (
      status === BookingStatus.Requested &&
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
>('acceptBookingUpdateWorker', getNamedId, function* ({ payload }, bookingId) {
  const body = getAcceptance(payload)
  yield* sendAcceptance(payload, true, () =>
    contractsApi.acceptBookingUpdateContractApi(bookingId, plainDateText(), body),
  )
  BookingDetailsSubject$.next({ success: true, id: bookingId })
})

export const declineBookingWorker = bookingDecision<ReturnType<typeof hostDeclineBookingRequest>>(
  'declineBookingWorker',
  getOpenId,
  function* ({ payload: { key, reason } }, bookingId) {
    const body = { canonical_reason: key, reason }
    yield* sendRefusal(
      bookingId,
      BookingStatus.Declined,
      () => contractsApi.declineBookingContractApi(bookingId, plainDateText(), body),
      () => key === DeclineReasonKeys.SpaceNotAvailable && getCalendarAutoBlockingEnabled(),
    )
  },
)

export const declineBookingUpdateWorker = bookingDecision<
  ReturnType<typeof hostDeclineUpdateRequest>
>('declineBookingUpdateWorker', getOpenId, function* ({ payload: { reason } }, bookingId) {
  yield* sendRefusal(bookingId, BookingStatus.Active, () =>
    contractsApi.declineBookingUpdateContractApi(bookingId, plainDateText(), { reason }),
  )
})

const NO_BOOKING = 'No Booking Id'

export const getContractSnapshotWorker = worker(
  'getContractSnapshotWorker',
  function* (_action: ReturnType<typeof getContractSnapshot>) {
    const bookingId = yield* select(selectActiveBookingId)
    if (!bookingId) return yield* put(getContractSnapshotFailure(NO_BOOKING))
    yield* put(setBookingActionLoading(true))
    try {
      const { data } = yield* call(contractsApi.getContractSnapshot, bookingId, plainDateText())
      const { credit_amount = 0, refund_amount } = data.payment_changes ?? {}
      const answer = {
        data,
        ...readRefundPolicy(data.contracts),
        creditOnlyRefund: credit_amount > 0 && !refund_amount,
      }
      yield* put(getContractSnapshotSuccess(answer, bookingId))
    } finally {
      yield* put(setBookingActionLoading(false))
    }
  },
  getContractSnapshotFailure,
)

export const getPaymentHistoryWorker = worker(
  'getPaymentHistoryWorker',
  function* (_action: ReturnType<typeof getPaymentHistory>) {
    const bookingId = yield* select(selectActiveBookingId)
    const userId = yield* select(ssoIdSelector)
    if (!bookingId) return yield* put(getPaymentHistoryFailure(NO_BOOKING))
    const { data } = yield* call(contractsApi.getPaymentHistory, bookingId, userId ?? '')
    yield* put(getPaymentHistorySuccess(data.objects, bookingId))
  },
  getPaymentHistoryFailure,
)

export const getOutstandingBalanceWorker = worker(
  'getOutstandingBalanceWorker',
  function* ({ payload: bookingId }: ReturnType<typeof getOutstandingBalance>) {
    if (!bookingId) return yield* put(getOutstandingBalanceFailure())
    const { data } = yield* call(contractsApi.getOutstandingBalance, bookingId, plainDateText())
    yield* put(getOutstandingBalanceSuccess(data, bookingId))
  },
  (message) => getOutstandingBalanceFailure(message),
)

/** Lets another card pay the second part of a booking. */
export const updateScheduledPaymentWorker = worker(
  'updateScheduledPaymentWorker',
  function* ({ payload: bookingId }: ReturnType<typeof updateScheduledPayment>) {
    const card = yield* select(selectLastSelectedCard)
    // Without one the payment would lose the card that it has.
    if (!bookingId || !card?.id) return yield* put(updateScheduledPaymentFailure())
    const body = {
      guest_payment_card_id: card.id,
      guest_payment_customer_id: card.customer ?? null,
    }
    // An outcome that comes after its screen has closed is nothing to the next one.
    yield* whileOpen(resetSchedulePaymentUpdate.match, function* (isOpen) {
      try {
        yield* call(contractsApi.updateScheduledPaymentMethod, bookingId, plainDateText(), body)
        if (isOpen()) yield* put(updateScheduledPaymentSuccess())
      } catch (error) {
        if (isOpen()) yield* put(updateScheduledPaymentFailure())
        throw error
      }
    })
  },
)
