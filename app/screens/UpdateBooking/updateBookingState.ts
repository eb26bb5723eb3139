import { takeEvery } from 'redux-saga/effects'
import { takeLatestOfBooking } from 'app/records/bookings/takeLatestOfBooking'
import type { Watchers } from 'app/session/watchers'
import {
  getAvailableTimesForDayRequest,
  getUpdateBookingPricing,
  requestBookingUpdate,
} from './updateBookingSlice'
import {
  getAvailableTimesForDayRequestWorker,
  getUpdateBookingPricingWorker,
  requestBookingUpdateWorker,
} from './updateBookingWorkers'

export const updateBookingWatchers: Watchers = [
  takeLatestOfBooking(getAvailableTimesForDayRequest, getAvailableTimesForDayRequestWorker),
  takeEvery(requestBookingUpdate, requestBookingUpdateWorker),
  takeLatestOfBooking(getUpdateBookingPricing, getUpdateBookingPricingWorker),
]
