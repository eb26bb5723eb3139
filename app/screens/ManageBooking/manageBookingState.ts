import { takeEvery } from 'redux-saga/effects'
import { takeLatestByBooking } from 'app/records/bookings/takeLatestByBooking'
import { updateGuestBillingForOfferReview } from 'app/records/fees/feesSlice'
import { askForAppRating } from 'app/session/askForAppRating'
import type { Watchers } from 'app/session/watchers'
import { askForAppRatingWorker } from './askForAppRatingWorker'
import {
  guestCancelBookingWorker,
  guestCancelQuoteWorker,
  hostCancelBookingWorker,
} from './cancellationWorkers'
import {
  acceptBookingRequest,
  acceptBookingUpdateRequest,
  getContractSnapshot,
  getOutstandingBalance,
  getPaymentHistory,
  guestCancelBookingRequest,
  guestCancelQuoteRequest,
  hostCancelBookingRequest,
  hostDeclineBookingRequest,
  hostDeclineUpdateRequest,
  updateScheduledPayment,
  withdrawBookingRequest,
  withdrawUpdateRequest,
} from './manageBookingSlice'
import {
  acceptBookingUpdateWorker,
  acceptBookingWorker,
  declineBookingUpdateWorker,
  declineBookingWorker,
  getContractSnapshotWorker,
  getOutstandingBalanceWorker,
  getPaymentHistoryWorker,
  updateGuestBillingForOfferReviewWorker,
  updateScheduledPaymentWorker,
  withdrawBookingWorker,
  withdrawUpdateWorker,
} from './manageBookingWorkers'

export const manageBookingWatchers: Watchers = [
  takeEvery(withdrawBookingRequest, withdrawBookingWorker),
  takeEvery(withdrawUpdateRequest, withdrawUpdateWorker),
  takeEvery(hostCancelBookingRequest, hostCancelBookingWorker),
  takeEvery(acceptBookingRequest, acceptBookingWorker),
  takeEvery(acceptBookingUpdateRequest, acceptBookingUpdateWorker),
  takeEvery(hostDeclineBookingRequest, declineBookingWorker),
  takeEvery(hostDeclineUpdateRequest, declineBookingUpdateWorker),
  takeLatestByBooking(guestCancelQuoteRequest, guestCancelQuoteWorker),
  takeEvery(guestCancelBookingRequest, guestCancelBookingWorker),
  takeLatestByBooking(getContractSnapshot, getContractSnapshotWorker),
  takeLatestByBooking(updateGuestBillingForOfferReview, updateGuestBillingForOfferReviewWorker),
  takeLatestByBooking(getPaymentHistory, getPaymentHistoryWorker),
  takeLatestByBooking(getOutstandingBalance, getOutstandingBalanceWorker),
  takeEvery(updateScheduledPayment, updateScheduledPaymentWorker),
  takeEvery(askForAppRating, askForAppRatingWorker),
]
