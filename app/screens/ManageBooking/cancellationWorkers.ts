import { call, put, select } from 'typed-redux-saga'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { findContract } from 'app/records/bookings/activeBookingTerms'
import { keepToAgreedSum, AgreementChangedError } from 'app/records/bookings/agreedSum'
import type { BookingSide } from 'app/records/bookings/bookingBundle'
import { BookingIdentifiers, ContractTypes } from 'app/records/bookings/bookingStates'
import { isCancelledBy } from 'app/records/bookings/decisionProofs'
import { whileOpen } from 'app/services/state/whileOpen'
import { worker } from 'app/services/state/worker'
import type { RequestStatus } from 'app/services/state/requestStatus'
import { COUNTRY_US, FAILURE, IDLE, SUCCESS } from 'app/services/values/constants'
import type { BookingContract } from 'app/records/bookings/bookingContract'
import { bookingDecision, sendDecision } from 'app/records/bookings/bookingDecision'
import { type CancelQuoteAnswer, contractsApi } from 'app/records/bookings/contractsRequests'
import { ofBooking } from 'app/records/bookings/ofBooking'
import { selectManagedBooking } from './manageBookingSelectors'
import {
  clearGuestCancelReason,
  type guestCancelBookingRequest,
  type guestCancelQuoteRequest,
  guestCancelQuoteSuccess,
  type hostCancelBookingRequest,
  setBookingActionLoading,
  setGuestCancelBookingStatus,
  setGuestCancelBookingType,
  setOnlyStandardRefundAllowed,
} from './manageBookingSlice'
import { GuestCancelReasons } from './reasons'
import { RefundTypes } from './refunds'

const sendCancellation = (bookingId: string, side: BookingSide, body: object) =>
  sendDecision(bookingId, isCancelledBy(side), () =>
    contractsApi.cancelBookingContractApi(bookingId, side.toLowerCase(), body, Date.now()),
  )

export const hostCancelBookingWorker = bookingDecision<ReturnType<typeof hostCancelBookingRequest>>(
  'hostCancelBookingWorker',
  function* ({ payload: { bookingId } }) {
    const written = yield* select(selectManagedBooking, bookingId)
    const body = {
      reason: written.hostCancelReasonText.value,
      private_reason: written.hostCancelReason,
    }
    try {
      yield* sendCancellation(bookingId, BookingIdentifiers.HOST, body)
    } catch (error) {
      // The host has left the form, and would take the booking for cancelled.
      tellFailure()
      throw error
    }
  },
)

const findRental = (contracts: BookingContract[] | undefined) =>
  findContract(contracts, ContractTypes.SpaceRental)

/** By which policy a booking is or was cancelled, and how much of it comes back. */
export function readRefundPolicy(contracts: BookingContract[] | undefined) {
  const { refund_percentage, cancellation_policy } =
    findRental(contracts)?.meta?.cancel_details ?? {}
  return {
    refundPercentage: refund_percentage ?? '',
    cancellationPolicyName: cancellation_policy?.name ?? '',
  }
}

/** How a guest who cancels can be paid back, by the first quote. */
function getOfferedRefund({ contracts, payment_changes }: CancelQuoteAnswer) {
  const { refund_amount: refund = 0, credit_payment_amount: paidInCredits = 0 } =
    payment_changes ?? {}
  const { cancel_details, listing } = findRental(contracts)?.meta ?? {}
  if (cancel_details?.cancel_charge_multiplier === 1) return RefundTypes.StandardRefund
  if (paidInCredits && !refund) return RefundTypes.CreditRefund
  return !paidInCredits && refund && listing?.country === COUNTRY_US
    ? RefundTypes.RefundOptions
    : RefundTypes.StandardRefund
}

const toRefundQuote = ({ contracts, ...answer }: CancelQuoteAnswer) => ({
  incentiveCreditEligible: answer.incentive_credit_eligible ?? false,
  refundMasterContract: findContract(contracts, ContractTypes.Master) ?? null,
  refundSpaceRentalContract: findRental(contracts) ?? null,
  guestCancelPaymentChanges: answer.payment_changes ?? null,
  ...readRefundPolicy(contracts),
})

const getRefund = (master?: BookingContract | null) =>
  master?.calculations?.update_difference?.refundable?.total ?? 0

export const guestCancelQuoteWorker = worker(
  'guestCancelQuoteWorker',
  function* ({ payload: { bookingId } }: ReturnType<typeof guestCancelQuoteRequest>) {
    yield* put(setBookingActionLoading({ bookingId, isLoading: true }))
    try {
      const { guestCancelBookingType: chosen } = yield* select(selectManagedBooking, bookingId)
      const { data } = yield* call(
        contractsApi.guestCancelQuoteApi,
        bookingId,
        {
          reason: '',
          private_reason: '',
          ...(chosen && { credits_requested: chosen === RefundTypes.CreditRefund }),
        },
        Date.now(),
      )
      if (!chosen) {
        const type = getOfferedRefund(data)
        const isOnly = type === RefundTypes.StandardRefund
        yield* put(setOnlyStandardRefundAllowed({ bookingId, isOnly }))
        yield* put(setGuestCancelBookingType({ bookingId, type }))
      }
      yield* put(guestCancelQuoteSuccess({ bookingId, quote: toRefundQuote(data) }))
    } finally {
      yield* put(setBookingActionLoading({ bookingId, isLoading: false }))
    }
  },
)

export const guestCancelBookingWorker = bookingDecision<
  ReturnType<typeof guestCancelBookingRequest>
>('guestCancelBookingWorker', function* ({ payload: { bookingId } }) {
  const written = yield* select(selectManagedBooking, bookingId)
  const { guestCancelReason: reason, guestCancelReasonText: ownReason } = written
  const credits_requested = written.guestCancelBookingType === RefundTypes.CreditRefund
  const body = {
    reason: written.guestCancelMessage.value,
    private_reason: reason === GuestCancelReasons.Other ? ownReason.value : reason,
    credits_requested,
  }
  const noReason = { reason: '', private_reason: '', credits_requested }
  const tell = (status: RequestStatus) => setGuestCancelBookingStatus({ bookingId, status })
  yield* whileOpen(ofBooking(clearGuestCancelReason, bookingId), function* (isOpen) {
    try {
      // The day may have passed until which everything comes back.
      yield* keepToAgreedSum({
        shown: [getRefund(written.refundMasterContract)],
        ask: () => contractsApi.guestCancelQuoteApi(bookingId, noReason, Date.now()),
        read: ({ contracts }) => [getRefund(findContract(contracts, ContractTypes.Master))],
        show: (answer) => guestCancelQuoteSuccess({ bookingId, quote: toRefundQuote(answer) }),
        isOpen,
      })
      yield* sendCancellation(bookingId, BookingIdentifiers.GUEST, body)
      yield* put(tell(SUCCESS))
    } catch (error) {
      if (error instanceof AgreementChangedError) {
        tellFailure(error.message)
        if (isOpen()) yield* put(tell(IDLE))
        return
      }
      if (!isOpen()) tellFailure()
      yield* put(tell(FAILURE))
      throw error
    }
  })
})
