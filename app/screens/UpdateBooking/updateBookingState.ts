import { takeLatest } from 'redux-saga/effects'
import { withdrawUpdateRequest } from 'app/screens/ManageBooking/manageBookingSlice'
import { withdrawUpdateWorker } from 'app/screens/ManageBooking/manageBookingWorkers'
import type { Watchers } from 'app/session/watchers'
import { updateBookingReducer } from './updateBookingSlice'

export const updateBookingReducers = {
  updateBooking: updateBookingReducer,
}

export const updateBookingWatchers: Watchers = [
  takeLatest(withdrawUpdateRequest, withdrawUpdateWorker),
]
