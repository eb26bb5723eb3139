/*
 * Connects the calendar's actions to their workers in four lists of watchers, which can be started
 * separately. With takeEvery, runs for the same action may overlap and each goes on to its end;
 * with takeLatest, a new action cancels the run before it. Loading the module also registers two
 * jobs for deep links.
 */
import { takeEvery, takeLatest } from 'redux-saga/effects'
import { registerDeepLinkJob } from 'app/navigation/deepLinkJobs'
import { cancelOn } from 'app/services/state/cancelOn'
import type { Watchers } from 'app/session/watchers'
import { getSpaceBufferTimeWorker, saveSpaceBufferTimeWorker } from './bufferTimeWorkers'
import {
  checkCalendarConfirmation,
  confirmCalendarAvailability,
  updateLastShownTimestamp,
} from './calendarAvailabilitySlice'
import {
  checkCalendarConfirmationWorker,
  confirmCalendarWorker,
  updateConfirmLastShownTimestamp,
} from './calendarAvailabilityWorkers'
import { openCalendarCode, showCalendarTab } from './calendarLinks'
import {
  disconnectSyncedCal,
  fetchCronofyLink,
  fetchedSyncedCalData,
  initCalSelection,
  startCalendarRefreshPolling,
  stopCalendarRefreshPolling,
  syncCalendar,
  syncIcsCalendar,
} from './connectCalendarSlice'
import {
  disconnectSyncedCalWorker,
  fetchCronofyLinkWorker,
  fetchSyncedCalDataWorker,
  initCalSelectionWorker,
  pollRefreshUntilSyncedWorker,
  syncCalendarWorker,
  syncIcsCalWorker,
} from './connectCalendarWorkers'
import { getSpaceBufferTime, saveSpaceBufferTime } from './hostCalendarEventsSlice'
import {
  deleteCalendarEventRequest,
  getBookingsData,
  getCalendarEventsRequest,
  getOpHoursRequest,
  getSpacesRequest,
  handleHostCalDateSelected,
  postCalendarEventRequest,
  postChoseSpace,
} from './hostCalendarSlice'
import {
  deleteCalendarEventWorker,
  loadOpHoursOfSpace,
  getBookingsDataWorker,
  getBookingsOfDayWorker,
  getCalendarEventsWorker,
  getOpHoursWorker,
  getSpacesWorker,
  postCalendarEventWorker,
} from './hostCalendarWorkers'

/**
 * Months load with takeEvery because requests for several of them may be under way at once, and a
 * later one must not cancel the others. Opening a day uses takeLatest, so moving on to another day
 * drops the work for the one before.
 */
export const hostCalendarSagas: Watchers = [
  takeEvery(getSpacesRequest, getSpacesWorker),
  takeEvery(getCalendarEventsRequest, getCalendarEventsWorker),
  takeLatest(getBookingsData, getBookingsDataWorker),
  takeLatest(handleHostCalDateSelected, getBookingsOfDayWorker),
  // `takeEvery`: the host sees the error of each one, also after submitting the next.
  takeEvery(postCalendarEventRequest, postCalendarEventWorker),
  takeEvery(deleteCalendarEventRequest, deleteCalendarEventWorker),
  takeEvery(postChoseSpace, loadOpHoursOfSpace),
  takeLatest(getOpHoursRequest, getOpHoursWorker),
]

/**
 * A newer read replaces a pending one, but a save isn't cancelled by the next save.
 */
export const bufferTimeSagas: Watchers = [
  takeLatest(getSpaceBufferTime, getSpaceBufferTimeWorker),
  takeEvery(saveSpaceBufferTime, saveSpaceBufferTimeWorker),
]

export const calendarAvailabilitySagas: Watchers = [
  takeLatest(checkCalendarConfirmation, checkCalendarConfirmationWorker),
  takeEvery(confirmCalendarAvailability, confirmCalendarWorker),
  takeLatest(updateLastShownTimestamp, updateConfirmLastShownTimestamp),
]

/**
 * Polling has two ways to end early: a new start replaces the running one through takeLatest, and
 * the stop action cancels it through cancelOn. Changes such as connecting and disconnecting use
 * takeEvery, so a second one doesn't cut off the handling of the first.
 */
export const calendarSyncSagas: Watchers = [
  takeLatest(fetchCronofyLink, fetchCronofyLinkWorker),
  takeEvery(syncCalendar, syncCalendarWorker),
  takeLatest(initCalSelection, initCalSelectionWorker),
  takeLatest(fetchedSyncedCalData, fetchSyncedCalDataWorker),
  takeEvery(disconnectSyncedCal, disconnectSyncedCalWorker),
  takeLatest(
    startCalendarRefreshPolling,
    cancelOn(stopCalendarRefreshPolling, pollRefreshUntilSyncedWorker),
  ),
  takeEvery(syncIcsCalendar, syncIcsCalWorker),
]

// Runs when the module is loaded, so the module has to be imported before a link can use these two
// names.
registerDeepLinkJob('handleCalendarDeeplink', showCalendarTab)
registerDeepLinkJob('handleCalendarCode', openCalendarCode)
