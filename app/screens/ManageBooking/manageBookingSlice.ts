import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { IDLE, LOADING } from 'app/services/values/constants'
import { startWorker } from 'app/services/state/requestReducers'
import type { RequestStatus } from 'app/services/state/requestStatus'
import type { BookingContract } from 'app/records/bookings/bookingContract'
import type { ContractSnapshot, PaymentChanges } from 'app/records/bookings/contractSnapshot'
import type { PaymentRecord } from 'app/records/bookings/payments'
import { GuestCancelReasons, HostCancelReasons, WithdrawReasons } from './reasons'
import type { RefundType } from './refunds'

const emptyText = { value: '', isValid: false }
const withdrawal = { isProcessing: false, isCompleted: false, hasError: false }

const guestReasons = {
  guestCancelReason: GuestCancelReasons.AnotherSpace as string,
  guestCancelReasonText: emptyText,
  guestCancelMessage: emptyText,
}

const guestCancellation = {
  ...guestReasons,
  /** Null until the first quote, or until the guest chooses. */
  guestCancelBookingType: null as RefundType | null,
  refundMasterContract: null as BookingContract | null,
  refundSpaceRentalContract: null as BookingContract | null,
  guestCancelPaymentChanges: null as PaymentChanges | null,
  onlyStandardRefundAllowed: null as boolean | null,
  guestCancelBookingStatus: IDLE as RequestStatus,
}

/** Figures are shown only as long as they hold. */
const noQuote = {
  refundMasterContract: null,
  refundSpaceRentalContract: null,
  guestCancelPaymentChanges: null,
  incentiveCreditEligible: false,
}

const hostCancellation = {
  hostCancelReason: HostCancelReasons.IncorrectListingType as string,
  hostCancelReasonText: emptyText,
}

const initialState = {
  withdrawReason: WithdrawReasons.AnotherSpace as string,
  withdrawReasonText: emptyText,
  ...hostCancellation,
  /** The booking that the host's reason was written for. */
  hostCancelBookingId: '',
  bookingActionLoading: false,
  ...guestCancellation,
  /** What was last sent: the form may be left before the server refuses it. */
  sentGuestCancellation: { bookingId: '', reasons: guestReasons },
  /** The guest gets more when it is paid back in credits. Who goes back to the offer reads it again. */
  incentiveCreditEligible: false,
  /** As the server writes it, such as "50%". */
  refundPercentage: '',
  cancellationPolicyName: '',
  contractSnapshot: {} as ContractSnapshot,
  contractSnapshotError: null as string | null,
  /** The cancellation was paid back in credits alone. */
  creditOnlyRefund: false,
  paymentHistory: [] as PaymentRecord[],
  paymentHistoryError: null as string | null,
  /** The add-on whose details are open. */
  chosenAddOn: {} as BookingContract,
  withdraw: withdrawal,
  outstandingBalance: 0,
  updatedSchedPaymentPending: false,
  updatedSchedPayment: false,
  updatedSchedPaymentFailed: false,
  /** Requests that the host has accepted since the app started. */
  reviewableBookingIds: [] as string[],
  isAppRated: false,
  /** Whose answers are held: the next booking must not show those of the one before. */
  heldBookingIds: {} as Partial<
    Record<'contractSnapshot' | 'paymentHistory' | 'outstandingBalance', string>
  >,
}

export type ManageBookingState = typeof initialState

/** A text is valid from this many characters on, not counting the blanks around it. */
const checkText = (value: string, fewest: number) => ({
  value,
  isValid: value.trim().length >= fewest,
})

/** An answer without the id of its booking belongs to whichever booking is open. */
const ofBooking = <Payload>(payload: Payload, bookingId: string | undefined) => ({
  payload,
  meta: { bookingId },
})

type OfBooking<Payload> = PayloadAction<Payload, string, { bookingId: string | undefined }>

const beginWithdrawal =
  <Payload>() =>
  (state: ManageBookingState, _action: PayloadAction<Payload>) => {
    state.withdraw = { ...withdrawal, isProcessing: true }
  }

type Acceptance = {
  bookingId: string
  /** What the host has seen to earn by it, and for what. */
  payout: number
  terms: string
  requireSocialEventPolicyAgreement: boolean
  policyAccepted: boolean
}

type SnapshotAnswer = Pick<
  ManageBookingState,
  'refundPercentage' | 'cancellationPolicyName' | 'creditOnlyRefund'
> & { data: ContractSnapshot }

type CancelQuote = Pick<
  ManageBookingState,
  | 'incentiveCreditEligible'
  | 'refundMasterContract'
  | 'refundSpaceRentalContract'
  | 'guestCancelPaymentChanges'
  | 'refundPercentage'
  | 'cancellationPolicyName'
>

export const manageBookingSlice = createSlice({
  name: 'manageBooking',
  initialState,
  reducers: {
    setWithdrawReason(state, { payload }: PayloadAction<string>) {
      state.withdrawReason = payload
    },
    changeWithdrawReasonText(state, { payload }: PayloadAction<string>) {
      state.withdrawReasonText = checkText(payload, 1)
    },
    /** The host has left the form, perhaps while the refusal is on its way. */
    closeDeclineForm() {},
    withdrawBookingRequest: beginWithdrawal<{ bookingId: string }>(),
    withdrawUpdateRequest: beginWithdrawal<{ bookingId: string; ssoId: string }>(),
    withdrawRequestSuccess(state) {
      state.withdraw = { ...withdrawal, isCompleted: true }
    },
    withdrawRequestFailure(state) {
      state.withdraw = { ...withdrawal, hasError: true }
    },
    resetWithdrawState(state) {
      const { withdraw, withdrawReason, withdrawReasonText } = initialState
      Object.assign(state, { withdraw, withdrawReason, withdrawReasonText })
    },

    /** Whoever tries again finds what was written; another guest doesn't get it. */
    openHostCancellation(state, { payload }: PayloadAction<{ bookingId: string }>) {
      if (state.hostCancelBookingId === payload.bookingId) return
      Object.assign(state, hostCancellation)
      state.hostCancelBookingId = payload.bookingId
    },
    setHostCancelReason(state, { payload }: PayloadAction<string>) {
      state.hostCancelReason = payload
    },
    changeHostCancelReasonText(state, { payload }: PayloadAction<string>) {
      state.hostCancelReasonText = checkText(payload, 5)
    },
    clearHostCancelReason(state) {
      Object.assign(state, hostCancellation)
    },
    hostCancelBookingRequest: startWorker<{ bookingId: string }>(),
    hostDeclineBookingRequest: startWorker<{ key: string; reason: string }>(),
    hostDeclineUpdateRequest: startWorker<{ reason: string }>(),
    acceptBookingRequest: startWorker<Acceptance>(),
    acceptBookingUpdateRequest: startWorker<Acceptance>(),
    setBookingActionLoading(state, { payload }: PayloadAction<boolean>) {
      state.bookingActionLoading = payload
    },

    /** Whoever tries again finds what was written; another host doesn't get it. */
    openGuestCancellation(state, { payload }: PayloadAction<{ bookingId: string }>) {
      const { bookingId, reasons } = state.sentGuestCancellation
      if (bookingId === payload.bookingId) Object.assign(state, reasons)
    },
    guestCancelQuoteRequest(state, _action: PayloadAction<{ bookingId: string }>) {
      Object.assign(state, noQuote)
    },
    guestCancelQuoteSuccess(state, { payload }: PayloadAction<CancelQuote>) {
      state.incentiveCreditEligible = payload.incentiveCreditEligible
      state.refundMasterContract = payload.refundMasterContract
      state.refundSpaceRentalContract = payload.refundSpaceRentalContract
      state.guestCancelPaymentChanges = payload.guestCancelPaymentChanges
      state.refundPercentage = payload.refundPercentage
      state.cancellationPolicyName = payload.cancellationPolicyName
    },
    setGuestCancelBookingType(state, { payload }: PayloadAction<RefundType | null>) {
      state.guestCancelBookingType = payload
    },
    setOnlyStandardRefundAllowed(state, { payload }: PayloadAction<boolean>) {
      state.onlyStandardRefundAllowed = payload
    },
    setGuestCancelReason(state, { payload }: PayloadAction<string>) {
      state.guestCancelReason = payload
    },
    changeGuestCancelReasonText(state, { payload }: PayloadAction<string>) {
      state.guestCancelReasonText = checkText(payload, 6)
    },
    changeGuestCancelMessage(state, { payload }: PayloadAction<string>) {
      state.guestCancelMessage = checkText(payload, 6)
    },
    clearGuestCancelReason(state) {
      Object.assign(state, guestCancellation)
    },
    guestCancelBookingRequest(state, { payload }: PayloadAction<{ bookingId: string }>) {
      const { guestCancelReason, guestCancelReasonText, guestCancelMessage } = state
      state.sentGuestCancellation = {
        bookingId: payload.bookingId,
        reasons: { guestCancelReason, guestCancelReasonText, guestCancelMessage },
      }
      state.guestCancelBookingStatus = LOADING
    },
    setGuestCancelBookingStatus(state, { payload }: PayloadAction<RequestStatus>) {
      // A form that was left no longer waits; the next one must not take the outcome for its own.
      if (payload !== IDLE && state.guestCancelBookingStatus !== LOADING) return
      state.guestCancelBookingStatus = payload
    },

    getContractSnapshot(state) {
      state.contractSnapshotError = null
    },
    getContractSnapshotSuccess: {
      prepare: ofBooking<SnapshotAnswer>,
      reducer(state, { payload, meta }: OfBooking<SnapshotAnswer>) {
        state.contractSnapshot = payload.data
        state.refundPercentage = payload.refundPercentage
        state.cancellationPolicyName = payload.cancellationPolicyName
        state.creditOnlyRefund = payload.creditOnlyRefund
        state.heldBookingIds.contractSnapshot = meta.bookingId
      },
    },
    getContractSnapshotFailure(state, { payload }: PayloadAction<string>) {
      state.contractSnapshotError = payload
    },
    getPaymentHistory(state) {
      state.paymentHistoryError = null
    },
    getPaymentHistorySuccess: {
      prepare: ofBooking<PaymentRecord[] | null | undefined>,
      reducer(state, { payload, meta }: OfBooking<PaymentRecord[] | null | undefined>) {
        state.paymentHistory = payload ?? []
        state.heldBookingIds.paymentHistory = meta.bookingId
      },
    },
    getPaymentHistoryFailure(state, { payload }: PayloadAction<string>) {
      state.paymentHistoryError = payload
    },
    getOutstandingBalance: startWorker<string>(),
    getOutstandingBalanceSuccess: {
      prepare: ofBooking<Pick<BookingContract, 'outstanding_balance'>>,
      reducer(state, { payload, meta }: OfBooking<Pick<BookingContract, 'outstanding_balance'>>) {
        state.outstandingBalance = payload.outstanding_balance ?? 0
        state.heldBookingIds.outstandingBalance = meta.bookingId
      },
    },
    getOutstandingBalanceFailure: startWorker<string | undefined>(),

    setChosenAddOn(state, { payload }: PayloadAction<BookingContract>) {
      state.chosenAddOn = payload
    },

    updateScheduledPayment(state, _action: PayloadAction<string>) {
      state.updatedSchedPayment = false
      state.updatedSchedPaymentFailed = false
      state.updatedSchedPaymentPending = true
    },
    updateScheduledPaymentSuccess(state) {
      state.updatedSchedPayment = true
      state.updatedSchedPaymentPending = false
    },
    updateScheduledPaymentFailure(state) {
      state.updatedSchedPaymentFailed = true
      state.updatedSchedPaymentPending = false
    },
    resetSchedulePaymentUpdate(state) {
      state.updatedSchedPayment = false
      state.updatedSchedPaymentFailed = false
      state.updatedSchedPaymentPending = false
    },

    addReviewableBookingIds(state, { payload }: PayloadAction<string>) {
      state.reviewableBookingIds.push(payload)
    },
    setIsAppRated(state) {
      state.isAppRated = true
    },
  },
})

export const {
  closeDeclineForm,
  setWithdrawReason,
  changeWithdrawReasonText,
  withdrawBookingRequest,
  withdrawUpdateRequest,
  withdrawRequestSuccess,
  withdrawRequestFailure,
  resetWithdrawState,
  openHostCancellation,
  setHostCancelReason,
  changeHostCancelReasonText,
  clearHostCancelReason,
  hostCancelBookingRequest,
  hostDeclineBookingRequest,
  hostDeclineUpdateRequest,
  acceptBookingRequest,
  acceptBookingUpdateRequest,
  setBookingActionLoading,
  openGuestCancellation,
  guestCancelQuoteRequest,
  guestCancelQuoteSuccess,
  setGuestCancelBookingType,
  setOnlyStandardRefundAllowed,
  setGuestCancelReason,
  changeGuestCancelReasonText,
  changeGuestCancelMessage,
  clearGuestCancelReason,
  guestCancelBookingRequest,
  setGuestCancelBookingStatus,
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
  addReviewableBookingIds,
  setIsAppRated,
} = manageBookingSlice.actions

export const manageBookingReducer = manageBookingSlice.reducer
