import { selectActiveBookingId } from 'app/records/bookings/bookingsSelectors'
import type { RootState } from 'app/session/rootState'
import type { ContractSnapshot } from 'app/records/bookings/contractSnapshot'
import type { PaymentRecord } from 'app/records/bookings/payments'

export const selectWithdrawReason = (state: RootState) => state.manageBooking.withdrawReason
export const selectWithdrawReasonText = (state: RootState) => state.manageBooking.withdrawReasonText
export const selectWithdrawProcessVariables = (state: RootState) => state.manageBooking.withdraw
export const selectHostCancelReason = (state: RootState) => state.manageBooking.hostCancelReason
export const selectHostCancelReasonText = (state: RootState) =>
  state.manageBooking.hostCancelReasonText
export const selectBookingActionLoading = (state: RootState) =>
  state.manageBooking.bookingActionLoading
export const selectIncentiveCreditEligible = (state: RootState) =>
  state.manageBooking.incentiveCreditEligible
export const selectCancellationPolicyName = (state: RootState) =>
  state.manageBooking.cancellationPolicyName
export const selectChosenAddOn = (state: RootState) => state.manageBooking.chosenAddOn
export const selectSchedPaymentUpdateSuccess = (state: RootState) =>
  state.manageBooking.updatedSchedPayment
export const selectSchedPaymentUpdateFailed = (state: RootState) =>
  state.manageBooking.updatedSchedPaymentFailed
export const selectSchedPaymentUpdatePending = (state: RootState) =>
  state.manageBooking.updatedSchedPaymentPending
export const selectReviewableBookingIds = (state: RootState) =>
  state.manageBooking.reviewableBookingIds
export const selectAppReviewed = (state: RootState) => state.manageBooking.isAppRated

export const selectGuestCancelReason = (state: RootState) => state.manageBooking.guestCancelReason
export const selectGuestCancelReasonText = (state: RootState) =>
  state.manageBooking.guestCancelReasonText
export const selectGuestCancelMessage = (state: RootState) => state.manageBooking.guestCancelMessage
export const selectRefundMasterContract = (state: RootState) =>
  state.manageBooking.refundMasterContract
export const selectRefundSpaceRentalContract = (state: RootState) =>
  state.manageBooking.refundSpaceRentalContract
export const selectGuestCancelPaymentChanges = (state: RootState) =>
  state.manageBooking.guestCancelPaymentChanges
export const selectGuestCancelBookingStatus = (state: RootState) =>
  state.manageBooking.guestCancelBookingStatus
export const selectRefundPercentage = (state: RootState) => state.manageBooking.refundPercentage
export const selectGuestCancelBookingType = (state: RootState) =>
  state.manageBooking.guestCancelBookingType
export const selectOnlyStandardRefundAllowed = (state: RootState) =>
  state.manageBooking.onlyStandardRefundAllowed

/** Whether what is held belongs to the open booking. An id that isn't known counts as a match. */
function isOfActiveBooking(
  state: RootState,
  answer: keyof RootState['manageBooking']['heldBookingIds'],
) {
  const held = state.manageBooking.heldBookingIds[answer]
  const open = selectActiveBookingId(state)
  return !held || !open || held === open
}

const noSnapshot: ContractSnapshot = {}
const noPayments: PaymentRecord[] = []

export const selectContractSnapshot = (state: RootState) =>
  isOfActiveBooking(state, 'contractSnapshot') ? state.manageBooking.contractSnapshot : noSnapshot
export const selectContractSnapshotError = (state: RootState) =>
  state.manageBooking.contractSnapshotError
export const selectCreditOnlyRefund = (state: RootState) =>
  isOfActiveBooking(state, 'contractSnapshot') && state.manageBooking.creditOnlyRefund
export const selectPaymentHistory = (state: RootState) =>
  isOfActiveBooking(state, 'paymentHistory') ? state.manageBooking.paymentHistory : noPayments
export const selectPaymentHistoryError = (state: RootState) =>
  state.manageBooking.paymentHistoryError
export const selectOutstandingBalance = (state: RootState) =>
  isOfActiveBooking(state, 'outstandingBalance') ? state.manageBooking.outstandingBalance : 0
