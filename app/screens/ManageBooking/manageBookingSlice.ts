import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AgreedTerms } from 'app/records/bookings/agreedTerms'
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

/** A new quote request clears the previous amounts, which may be outdated. */
const initialQuote = {
  refundMasterContract: null,
  refundSpaceRentalContract: null,
  guestCancelPaymentChanges: null,
  incentiveCreditEligible: false,
}

const initialPaymentUpdate = {
  updatedSchedPaymentPending: false,
  updatedSchedPayment: false,
  updatedSchedPaymentFailed: false,
}

export const initialBooking = {
  ...guestCancellation,
  /**
   * A refund in credits includes a bonus. Not reset with `guestCancellation`: a guest who goes back to the offer
   * still sees the bonus.
   */
  incentiveCreditEligible: false,
  /** A quote or the contracts are loading. */
  bookingActionLoading: false,
  /** As the server sends it, such as "50%". */
  refundPercentage: '',
  cancellationPolicyName: '',
  contractSnapshot: {} as ContractSnapshot,
  contractSnapshotError: null as string | null,
  /** The whole refund was paid in credits. */
  creditOnlyRefund: false,
  paymentHistory: [] as PaymentRecord[],
  paymentHistoryError: null as string | null,
  outstandingBalance: 0,
  /** The add-on whose details are open. */
  chosenAddOn: {} as BookingContract,
  ...initialPaymentUpdate,
}

/** The state of one booking: its cancellation quote, contracts, payments and pending requests. */
export type ManagedBooking = typeof initialBooking

type BookingPayload = { bookingId: string }

/** Creates a reducer that merges what `edit` returns into the booking's state. */
const change =
  <Payload = object>(
    edit: (booking: ManagedBooking, payload: Payload) => Partial<ManagedBooking>,
  ) =>
  (booking: ManagedBooking, { payload }: PayloadAction<BookingPayload & Payload>) =>
    void Object.assign(booking, edit(booking, payload))

type Reason = { reason: string }
/** With what the user has read, by `readVersion`. */
export type Decline = BookingPayload & Reason & { seen: AgreedTerms }
/** The other party reads the `message`. The `reason` is private. */
type Cancellation = BookingPayload & { message: string; reason: string }
type Failure = { message: string }

type Acceptance = BookingPayload & {
  /** The payout and the terms that were shown to the host. */
  payout: number
  terms: string
  requireSocialEventPolicyAgreement: boolean
  policyAccepted: boolean
}

type SnapshotResponse = Pick<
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

/** An action changes the state of the booking whose `bookingId` is in its payload (`keptById`). */
const manageBookingSlice = createSlice({
  name: 'manageBooking',
  initialState: initialBooking,
  reducers: {
    withdrawBookingRequest: startWorker<BookingPayload & Reason>(),
    withdrawUpdateRequest: startWorker<BookingPayload & Reason>(),
    hostCancelBookingRequest: startWorker<Cancellation>(),
    hostDeclineBookingRequest: startWorker<Decline & { key: string }>(),
    hostDeclineUpdateRequest: startWorker<Decline>(),
    acceptBookingRequest: startWorker<Acceptance>(),
    acceptBookingUpdateRequest: startWorker<Acceptance>(),
    setBookingActionLoading: change<{ isLoading: boolean }>((_, { isLoading }) => ({
      bookingActionLoading: isLoading,
    })),

    guestCancelQuoteRequest: change(() => initialQuote),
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
    getContractSnapshotSuccess: change<SnapshotResponse>((_, { data, ...policy }) => ({
      contractSnapshot: data,
      refundPercentage: policy.refundPercentage,
      cancellationPolicyName: policy.cancellationPolicyName,
      creditOnlyRefund: policy.creditOnlyRefund,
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
    getOutstandingBalance: startWorker<BookingPayload>(),
    getOutstandingBalanceSuccess: change<Pick<BookingContract, 'outstanding_balance'>>(
      (_, { outstanding_balance: balance = 0 }) => ({ outstandingBalance: balance }),
    ),
    getOutstandingBalanceFailure(_bookings, _action: PayloadAction<string>) {},

    setChosenAddOn: change<{ addOn: BookingContract }>((_, { addOn }) => ({ chosenAddOn: addOn })),

    updateScheduledPayment: change(() => ({
      ...initialPaymentUpdate,
      updatedSchedPaymentPending: true,
    })),
    updateScheduledPaymentSuccess: change(() => ({
      ...initialPaymentUpdate,
      updatedSchedPayment: true,
    })),
    updateScheduledPaymentFailure: change(() => ({
      ...initialPaymentUpdate,
      updatedSchedPaymentFailed: true,
    })),
    resetSchedulePaymentUpdate: change(() => initialPaymentUpdate),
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
