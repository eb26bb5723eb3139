import { takeLatest } from 'redux-saga/effects'
import type { Watchers } from 'app/session/watchers'
import { calendarAvailabilityReducer } from './calendarAvailabilitySlice'
import { connectCalendarReducer } from './connectCalendarSlice'
import { hostCalendarEventsReducer } from './hostCalendarEventsSlice'
import { getSpaceCountryStatusRequest, hostCalendarReducer } from './hostCalendarSlice'
import { getSpaceCountryStatusWorker } from './spaceCountryWorker'

export const hostCalendarReducers = {
  calendarAvailability: calendarAvailabilityReducer,
  connectCalendar: connectCalendarReducer,
  hostCalendar: hostCalendarReducer,
  hostCalendarEvents: hostCalendarEventsReducer,
}

export const hostCalendarSagas: Watchers = [
  takeLatest(getSpaceCountryStatusRequest, getSpaceCountryStatusWorker),
]

export const bufferTimeSagas: Watchers = []

export const calendarAvailabilitySagas: Watchers = []

export const calendarSyncSagas: Watchers = []
