import type { Watchers } from 'app/session/watchers'
import { calendarAvailabilityReducer } from './calendarAvailabilitySlice'
import { connectCalendarReducer } from './connectCalendarSlice'
import { hostCalendarEventsReducer } from './hostCalendarEventsSlice'
import { hostCalendarReducer } from './hostCalendarSlice'

export const hostCalendarReducers = {
  calendarAvailability: calendarAvailabilityReducer,
  connectCalendar: connectCalendarReducer,
  hostCalendar: hostCalendarReducer,
  hostCalendarEvents: hostCalendarEventsReducer,
}

export const hostCalendarSagas: Watchers = []

export const bufferTimeSagas: Watchers = []

export const calendarAvailabilitySagas: Watchers = []

export const calendarSyncSagas: Watchers = []
