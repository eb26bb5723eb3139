import { takeLatest } from 'redux-saga/effects'
import { withdrawUpdateRequest } from 'app/screens/ManageBooking/manageBookingSlice'
import { withdrawUpdateWorker } from 'app/screens/ManageBooking/manageBookingWorkers'
import type { Watchers } from 'app/session/watchers'
import {
  getAvailableTimesForDayRequest,
  getUpdateBookingPricing,
  updateBookingReducer,
} from './updateBookingSlice'
import {
  getAvailableTimesForDayRequestWorker,
  getUpdateBookingPricingWorker,
} from './updateBookingWorkers'

export const updateBookingReducers = {
  updateBooking: updateBookingReducer,
}

export const updateBookingWatchers: Watchers = [
  takeLatest(getAvailableTimesForDayRequest, getAvailableTimesForDayRequestWorker),
  takeLatest(getUpdateBookingPricing, getUpdateBookingPricingWorker),
  takeLatest(withdrawUpdateRequest, withdrawUpdateWorker),
]
