import { combineReducers } from '@reduxjs/toolkit'
import { takeEvery, takeLatest } from 'redux-saga/effects'
import { takeLatestById } from 'app/services/state/takeLatestById'
import type { Watchers } from 'app/session/watchers'
import { amenitiesSlice, getAmenitiesListRequest } from './about/amenitiesSlice'
import { requestAmenitiesList } from './about/amenitiesWorkers'
import { editedListingsReducer, getEditedListing } from './editedListingsSlice'
import { getEditedListingWorker } from './editedListingWorkers'
import { editListingSubmit } from './editListingActions'
import { submitChangeSpaceNickname } from './editSpaceNicknameSlice'
import {
  eventFaqSlice,
  getAnsweredListing,
  getEventFaqRequest,
  putEventFaqRequest,
} from './eventFaq/eventFaqSlice'
import {
  getAnsweredListingWorker,
  getEventFaqWorker,
  putEventFaqWorker,
} from './eventFaq/eventFaqWorkers'
import {
  calendarPricingSlice,
  deleteCalendarRateRequest,
  getCalendarPricesRequest,
} from './pricing/calendarPricingSlice'
import {
  deleteCalendarRateWorker,
  requestCalendarPricesWorker,
} from './pricing/calendarRateWorkers'
import { saveFieldWorker } from './saveFieldWorker'
import { submitChangeSpaceNicknameRequest } from './spaceNicknameWorker'

/** What the editors load. */
export const editListingReducer = combineReducers({
  amenities: amenitiesSlice.reducer,
  calendarPricing: calendarPricingSlice.reducer,
  eventFaq: eventFaqSlice.reducer,
  listings: editedListingsReducer,
})

export const editListingSagas: Watchers = [
  takeEvery(editListingSubmit, saveFieldWorker),
  takeLatestById(getEditedListing, ({ payload }) => payload._id, getEditedListingWorker),
  takeLatest(getAmenitiesListRequest, requestAmenitiesList),
  takeLatestById(getCalendarPricesRequest, ({ payload }) => payload, requestCalendarPricesWorker),
  takeEvery(deleteCalendarRateRequest, deleteCalendarRateWorker),
]

export const spaceNicknameSagas: Watchers = [
  takeEvery(submitChangeSpaceNickname, submitChangeSpaceNicknameRequest),
]

export const eventFaqSagas: Watchers = [
  takeLatestById(getEventFaqRequest, ({ payload }) => payload, getEventFaqWorker),
  takeEvery(putEventFaqRequest, putEventFaqWorker),
  takeEvery(getAnsweredListing, getAnsweredListingWorker),
]
