/*
 * Connects three actions of the slice to the workers that carry them out. Loading times and
 * pricing go through `takeLatestByBooking`, but submissions use `takeEvery`, so a new submission
 * never cancels one that is already running.
 */
import { takeEvery } from 'redux-saga/effects'
import { takeLatestByBooking } from 'app/records/bookings/takeLatestByBooking'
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
  takeLatestByBooking(getAvailableTimesForDayRequest, getAvailableTimesForDayRequestWorker),
  takeEvery(requestBookingUpdate, requestBookingUpdateWorker),
  takeLatestByBooking(getUpdateBookingPricing, getUpdateBookingPricingWorker),
]
