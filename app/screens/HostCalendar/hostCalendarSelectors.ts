import { createSelector } from '@reduxjs/toolkit'
import { getZoneOfPlace } from 'app/services/places/getZoneOfPlace'
import type { RootState } from 'app/session/rootState'
import { generateMarkedObject, isNotPastEvent } from './calendarDots'
import { monthKey, type CalendarDays, type CalendarMonth } from './calendarEvent'

export const selectGetCalendarEventStatus = (state: RootState) =>
  state.hostCalendar.getCalendarEvents.isLoading
export const selectChosenSpace = (state: RootState) => state.hostCalendar.chosenSpace
export const selectOpHoursArray = (state: RootState) => state.hostCalendar.chosenSpaceOpHours
export const selectHostCalendarEvents = (state: RootState) => state.hostCalendar.events
export const selectSpaces = (state: RootState) => state.hostCalendar.spaces
export const selectSelectedHostCalDate = (state: RootState) =>
  state.hostCalendar.selectedHostCalDate.dateString
export const selectDeletingCalendarEventIds = (state: RootState) =>
  state.hostCalendar.deleteCalendarEvent.eventIds
export const selectHostCalendarActiveMonth = (state: RootState) => state.hostCalendar.activeMonth
export const selectHostCalendarActiveYear = (state: RootState) => state.hostCalendar.activeYear
/** In the time zone of the chosen space. */
export const selectHostCalendarToday = (state: RootState) => state.hostCalendar.today
export const selectBufferTimeEvent = (state: RootState) => state.hostCalendarEvents.bufferTime

/** The keys of the months that are loaded and not stale. */
export const selectLoadedMonths = createSelector(
  [selectHostCalendarEvents, (state: RootState) => state.hostCalendar.staleMonths],
  (months, stale) => Object.keys(months).filter((key) => !stale.includes(key)),
)

/** The days of all loaded months. */
export const selectEvents = createSelector([selectHostCalendarEvents], (months): CalendarDays =>
  Object.assign({}, ...Object.values(months)),
)

/** How the month calendar shows the days from today on, and the selected one. */
export const selectMarkedDates = createSelector(
  [selectEvents, selectSelectedHostCalDate, selectHostCalendarToday],
  (days, selectedDate, { dateString: today }) => {
    const coming = Object.entries(days).filter(([date]) => isNotPastEvent(date, today))
    const marks = Object.fromEntries(
      coming.map(([date, day]) => [date, generateMarkedObject(day)] as const),
    )
    return { ...marks, [selectedDate]: { ...marks[selectedDate], selected: true } }
  },
)

export const selectChosenSpaceById = createSelector(
  [selectChosenSpace, selectSpaces],
  (id, spaces) => (id && spaces.find(({ _id }) => _id === id)) || null,
)

/** Empty if unknown. */
export const selectChosenSpaceTimeZone = createSelector([selectChosenSpaceById], (space) =>
  getZoneOfPlace(space ?? {}),
)

/** Whether the last request for a month has failed. Earlier data may be shown, but bookings may be missing there. */
export const selectHasMonthFailed = (month: CalendarMonth) => (state: RootState) =>
  state.hostCalendar.failedMonths.includes(monthKey(month))

export const selectHaveCalendarSpacesFailed = (state: RootState) =>
  state.hostCalendar.haveSpacesFailed
