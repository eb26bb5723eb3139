import { takeLatest } from 'redux-saga/effects'
import type { Watchers } from 'app/session/watchers'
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
  manageBookingReducer,
  updateScheduledPayment,
  withdrawBookingRequest,
} from './manageBookingSlice'
import {
  acceptBookingUpdateWorker,
  acceptBookingWorker,
  declineBookingUpdateWorker,
  declineBookingWorker,
  getContractSnapshotWorker,
  getOutstandingBalanceWorker,
  getPaymentHistoryWorker,
  updateScheduledPaymentWorker,
  withdrawBookingWorker,
} from './manageBookingWorkers'

export const manageBookingReducers = {
  manageBooking: manageBookingReducer,
}

export const manageBookingWatchers: Watchers = [
  takeLatest(withdrawBookingRequest, withdrawBookingWorker),
  takeLatest(hostCancelBookingRequest, hostCancelBookingWorker),
  takeLatest(acceptBookingRequest, acceptBookingWorker),
  takeLatest(acceptBookingUpdateRequest, acceptBookingUpdateWorker),
  takeLatest(hostDeclineBookingRequest, declineBookingWorker),
  takeLatest(hostDeclineUpdateRequest, declineBookingUpdateWorker),
  takeLatest(guestCancelQuoteRequest, guestCancelQuoteWorker),
  takeLatest(guestCancelBookingRequest, guestCancelBookingWorker),
  takeLatest(getContractSnapshot, getContractSnapshotWorker),
  takeLatest(getPaymentHistory, getPaymentHistoryWorker),
  takeLatest(getOutstandingBalance, getOutstandingBalanceWorker),
  takeLatest(updateScheduledPayment, updateScheduledPaymentWorker),
]
