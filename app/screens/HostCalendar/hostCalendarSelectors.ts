import { createSelector } from '@reduxjs/toolkit'
import type { RootState } from 'app/session/rootState'
import { generateMarkedObject, isNotPastEvent } from './calendarDots'
import {
  monthKey,
  type CalendarDayRecord,
  type CalendarDays,
  type CalendarMonth,
} from './calendarEvent'

export const selectGetCalendarEventStatus = (state: RootState) =>
  state.hostCalendar.getCalendarEvents.isLoading
export const selectChosenSpace = (state: RootState) => state.hostCalendar.chosenSpace
export const selectOpHoursArray = (state: RootState) => state.hostCalendar.chosenSpaceOpHours
export const selectHostCalendarEvents = (state: RootState) => state.hostCalendar.events
export const selectSpaces = (state: RootState) => state.hostCalendar.spaces
export const selectSelectedHostCalDate = (state: RootState) =>
  state.hostCalendar.selectedHostCalDate.dateString
export const selectSelectedHostCalDateNum = (state: RootState) =>
  state.hostCalendar.selectedHostCalDate.day
export const selectSpaceCountryStatus = (state: RootState) => state.hostCalendar.spaceCountryStatus
export const selectDeletingCalendarEventId = (state: RootState) =>
  state.hostCalendar.deleteCalendarEvent.eventId
export const selectHostCalendarActiveMonth = (state: RootState) => state.hostCalendar.activeMonth
export const selectHostCalendarActiveYear = (state: RootState) => state.hostCalendar.activeYear
export const selectBlockTimeEvent = (state: RootState) => state.hostCalendarEvents.blockTime
export const selectBufferTimeEvent = (state: RootState) => state.hostCalendarEvents.bufferTime

/** The days of all loaded months. */
export const selectEvents = createSelector([selectHostCalendarEvents], (months): CalendarDays =>
  Object.assign({}, ...Object.values(months)),
)

/** A day that did not change keeps its marking, and is not drawn again. */
const markings = new WeakMap<CalendarDayRecord, ReturnType<typeof generateMarkedObject>>()
function getMarking(day: CalendarDayRecord) {
  const marking = markings.get(day) ?? generateMarkedObject(day)
  markings.set(day, marking)
  return marking
}

const selected = { selected: true }

/** How the month calendar shows the days from today on, and the selected one. */
export const selectMarkedDates = createSelector(
  [selectEvents, selectSelectedHostCalDate],
  (days, selectedDate) => ({
    ...Object.fromEntries(
      Object.entries(days)
        .filter(([date]) => isNotPastEvent(date))
        .map(([date, day]) => [date, getMarking(day)]),
    ),
    [selectedDate]: selected,
  }),
)

export const selectChosenSpaceById = createSelector(
  [selectChosenSpace, selectSpaces],
  (id, spaces) => (id && spaces.find(({ _id }) => _id === id)) || null,
)

/** Nothing is known of a month: no bookings is not the same as none that could be read. */
export const selectIsMonthMissing = (month: CalendarMonth) => (state: RootState) => {
  const key = monthKey(month)
  return state.hostCalendar.failedMonths.includes(key) && !(key in state.hostCalendar.events)
}

export const selectHaveSpacesFailed = (state: RootState) => state.hostCalendar.haveSpacesFailed
