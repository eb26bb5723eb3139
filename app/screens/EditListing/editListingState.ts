/*
 * Connects the editors' actions to the workers that handle them, in three lists that a store can
 * start separately. The writes use takeEvery, so a new save does not cancel one that is still
 * running. Loads of a listing, its rates or a space's answers are keyed by id, so that a request
 * for one does not disturb the load of another.
 */
import { takeEvery, takeLatest } from 'redux-saga/effects'
import { takeLatestById } from 'app/services/state/takeLatestById'
import type { Watchers } from 'app/session/watchers'
import { getAmenitiesListRequest } from './about/amenitiesSlice'
import { requestAmenitiesList } from './about/amenitiesWorkers'
import { getEditedListing } from './editedListingsSlice'
import { getEditedListingWorker } from './editedListingWorkers'
import { editListingSubmit } from './editListingActions'
import { submitChangeSpaceNickname } from './editSpaceNicknameSlice'
import {
  getAnsweredListing,
  getEventFaqRequest,
  putEventFaqRequest,
} from './eventFaq/eventFaqSlice'
import {
  getAnsweredListingWorker,
  getEventFaqWorker,
  putEventFaqWorker,
} from './eventFaq/eventFaqWorkers'
import { deleteCalendarRateRequest, getCalendarPricesRequest } from './pricing/calendarPricingSlice'
import {
  deleteCalendarRateWorker,
  requestCalendarPricesWorker,
} from './pricing/calendarRateWorkers'
import { saveFieldWorker } from './saveFieldWorker'
import { submitChangeSpaceNicknameRequest } from './spaceNicknameWorker'

/**
 * The key functions differ because one payload is an object with _id and the other is the id
 * itself. The amenity list has no id: a newer request cancels the older one.
 */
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

/**
 * Each answer starts a worker of its own, so several can be active at once, and keeping their
 * saves in order is left to the workers.
 */
export const eventFaqSagas: Watchers = [
  takeLatestById(getEventFaqRequest, ({ payload }) => payload, getEventFaqWorker),
  takeEvery(putEventFaqRequest, putEventFaqWorker),
  takeEvery(getAnsweredListing, getAnsweredListingWorker),
]
