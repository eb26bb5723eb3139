import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { BookingContract } from 'app/records/bookings/bookingContract'
import type { ContractSnapshot, PaymentChanges } from 'app/records/bookings/contractSnapshot'
import type { PaymentRecord } from 'app/records/bookings/payments'
import { keptById } from 'app/services/state/keptById'
import { startWorker } from 'app/services/state/requestReducers'
import type { RefundType } from './refunds'

const guestCancellation = {
  /** Null until the first quote, or until the guest chooses. */
  guestCancelBookingType: null as RefundType | null,
  refundMasterContract: null as BookingContract | null,
  refundSpaceRentalContract: null as BookingContract | null,
  guestCancelPaymentChanges: null as PaymentChanges | null,
  onlyStandardRefundAllowed: null as boolean | null,
}

/** Figures are shown only as long as they hold. */
const noQuote = {
  refundMasterContract: null,
  refundSpaceRentalContract: null,
  guestCancelPaymentChanges: null,
  incentiveCreditEligible: false,
}

const noPaymentUpdate = {
  updatedSchedPaymentPending: false,
  updatedSchedPayment: false,
  updatedSchedPaymentFailed: false,
}

/** A booking with which nothing has been done yet. */
export const initialBooking = {
  ...guestCancellation,
  /** The guest gets more when it is paid back in credits. Who goes back to the offer reads it again. */
  incentiveCreditEligible: false,
  /** A quote or the contracts are loading. */
  bookingActionLoading: false,
  /** As the server writes it, such as "50%". */
  refundPercentage: '',
  cancellationPolicyName: '',
  contractSnapshot: {} as ContractSnapshot,
  contractSnapshotError: null as string | null,
  /** The cancellation was paid back in credits alone. */
  creditOnlyRefund: false,
  paymentHistory: [] as PaymentRecord[],
  paymentHistoryError: null as string | null,
  outstandingBalance: 0,
  /** The add-on whose details are open. */
  chosenAddOn: {} as BookingContract,
  ...noPaymentUpdate,
}

/** What is being done with one booking, and what the server has said of its payments. */
export type ManagedBooking = typeof initialBooking

type OfBooking = { bookingId: string }

/** The reducer of an action that changes these parts of its booking. */
const change =
  <Payload = object>(
    edit: (booking: ManagedBooking, payload: Payload) => Partial<ManagedBooking>,
  ) =>
  (booking: ManagedBooking, { payload }: PayloadAction<OfBooking & Payload>) =>
    void Object.assign(booking, edit(booking, payload))

type Reason = { reason: string }
/** What the other side reads of a cancellation, and why it really comes. */
type Cancellation = OfBooking & { message: string; reason: string }
type Failure = { message: string }

type Acceptance = OfBooking & {
  /** What the host has seen to earn by it, and for what. */
  payout: number
  terms: string
  requireSocialEventPolicyAgreement: boolean
  policyAccepted: boolean
}

type SnapshotAnswer = Pick<
  ManagedBooking,
  'refundPercentage' | 'cancellationPolicyName' | 'creditOnlyRefund'
> & { data: ContractSnapshot }

type CancelQuote = Pick<
  ManagedBooking,
  | 'incentiveCreditEligible'
  | 'refundMasterContract'
  | 'refundSpaceRentalContract'
  | 'guestCancelPaymentChanges'
  | 'refundPercentage'
  | 'cancellationPolicyName'
>

/** Each action names the booking that it is about. */
const manageBookingSlice = createSlice({
  name: 'manageBooking',
  initialState: initialBooking,
  reducers: {
    withdrawBookingRequest: startWorker<OfBooking & Reason>(),
    withdrawUpdateRequest: startWorker<OfBooking & Reason>(),
    hostCancelBookingRequest: startWorker<Cancellation>(),
    hostDeclineBookingRequest: startWorker<OfBooking & { key: string; reason: string }>(),
    hostDeclineUpdateRequest: startWorker<OfBooking & Reason>(),
    acceptBookingRequest: startWorker<Acceptance>(),
    acceptBookingUpdateRequest: startWorker<Acceptance>(),
    setBookingActionLoading: change<{ isLoading: boolean }>((_, { isLoading }) => ({
      bookingActionLoading: isLoading,
    })),

    guestCancelQuoteRequest: change(() => noQuote),
    guestCancelQuoteSuccess: change<{ quote: CancelQuote }>((_, { quote }) => quote),
    setGuestCancelBookingType: change<{ type: RefundType | null }>((_, { type }) => ({
      guestCancelBookingType: type,
    })),
    setOnlyStandardRefundAllowed: change<{ isOnly: boolean }>((_, { isOnly }) => ({
      onlyStandardRefundAllowed: isOnly,
    })),
    clearGuestCancelReason: change(() => guestCancellation),
    guestCancelBookingRequest: startWorker<Cancellation>(),

    getContractSnapshot: change(() => ({ contractSnapshotError: null })),
    getContractSnapshotSuccess: change<SnapshotAnswer>((_, { data, ...answer }) => ({
      contractSnapshot: data,
      refundPercentage: answer.refundPercentage,
      cancellationPolicyName: answer.cancellationPolicyName,
      creditOnlyRefund: answer.creditOnlyRefund,
    })),
    getContractSnapshotFailure: change<Failure>((_, { message }) => ({
      contractSnapshotError: message,
    })),
    getPaymentHistory: change(() => ({ paymentHistoryError: null })),
    getPaymentHistorySuccess: change<{ payments: PaymentRecord[] }>((_, { payments }) => ({
      paymentHistory: payments,
    })),
    getPaymentHistoryFailure: change<Failure>((_, { message }) => ({
      paymentHistoryError: message,
    })),
    getOutstandingBalance: startWorker<OfBooking>(),
    getOutstandingBalanceSuccess: change<Pick<BookingContract, 'outstanding_balance'>>(
      (_, { outstanding_balance: balance = 0 }) => ({ outstandingBalance: balance }),
    ),
    getOutstandingBalanceFailure: startWorker<string>(),

    setChosenAddOn: change<{ addOn: BookingContract }>((_, { addOn }) => ({ chosenAddOn: addOn })),

    updateScheduledPayment: change(() => ({
      ...noPaymentUpdate,
      updatedSchedPaymentPending: true,
    })),
    updateScheduledPaymentSuccess: change(() => ({
      ...noPaymentUpdate,
      updatedSchedPayment: true,
    })),
    updateScheduledPaymentFailure: change(() => ({
      ...noPaymentUpdate,
      updatedSchedPaymentFailed: true,
    })),
    resetSchedulePaymentUpdate: change(() => noPaymentUpdate),
  },
})

export const {
  withdrawBookingRequest,
  withdrawUpdateRequest,
  hostCancelBookingRequest,
  hostDeclineBookingRequest,
  hostDeclineUpdateRequest,
  acceptBookingRequest,
  acceptBookingUpdateRequest,
  setBookingActionLoading,
  guestCancelQuoteRequest,
  guestCancelQuoteSuccess,
  setGuestCancelBookingType,
  setOnlyStandardRefundAllowed,
  clearGuestCancelReason,
  guestCancelBookingRequest,
  getContractSnapshot,
  getContractSnapshotSuccess,
  getContractSnapshotFailure,
  getPaymentHistory,
  getPaymentHistorySuccess,
  getPaymentHistoryFailure,
  getOutstandingBalance,
  getOutstandingBalanceSuccess,
  getOutstandingBalanceFailure,
  setChosenAddOn,
  updateScheduledPayment,
  updateScheduledPaymentSuccess,
  updateScheduledPaymentFailure,
  resetSchedulePaymentUpdate,
} = manageBookingSlice.actions

export const manageBookingReducer = keptById('bookingId', manageBookingSlice.reducer)
