import { useState } from 'react'
import { toDate } from 'app/i18n/dates'
import { localizeOpHourItem } from 'app/i18n/dateTexts'
import { useUserLocale } from 'app/i18n/useUserLocale'
import type { CalendarDayRecord } from 'app/screens/HostCalendar/calendarEvent'
import {
  selectEvents,
  selectOpHoursArray,
  selectSelectedHostCalDate,
} from 'app/screens/HostCalendar/hostCalendarSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

const noEntries: CalendarDayRecord = { events: [] }

/** The entries and the opening hours of the selected day. */
export function useEventListDetails() {
  const locale = useUserLocale()
  // Stays as it was on mount: after a new block is saved, the selected day of the calendar is today again.
  const [selectedHostCalDay] = useState(useAppSelector(selectSelectedHostCalDate))
  const days = useAppSelector(selectEvents)
  const openingHours = useAppSelector(selectOpHoursArray)
  // The opening hours start on Monday, `getDay` on Sunday.
  const weekday = (toDate(selectedHostCalDay).getDay() + 6) % 7
  return {
    selectedDateEvents: days[selectedHostCalDay] ?? noEntries,
    selectedHostCalDay,
    operatingHours: localizeOpHourItem(openingHours.at(weekday), locale).toUpperCase(),
  }
}
