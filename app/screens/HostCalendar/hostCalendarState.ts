import type { Watchers } from 'app/store/watchers'
import { emptyReducer } from 'app/services/emptyReducer'

export const hostCalendarReducers = {
  calendarAvailability: emptyReducer,
  connectCalendar: emptyReducer,
  hostCalendar: emptyReducer,
  hostCalendarEvents: emptyReducer,
}

export const hostCalendarSagas: Watchers = []

export const bufferTimeSagas: Watchers = []

export const calendarAvailabilitySagas: Watchers = []

export const calendarSyncSagas: Watchers = []
