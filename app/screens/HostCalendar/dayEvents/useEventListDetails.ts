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

/** The entries of the chosen day, and when the space is open on it. */
export function useEventListDetails() {
  const locale = useUserLocale()
  // Once a new block is stored, the calendar below turns back to today.
  const [selectedHostCalDay] = useState(useAppSelector(selectSelectedHostCalDate))
  const days = useAppSelector(selectEvents)
  const openingHours = useAppSelector(selectOpHoursArray)
  // The hours begin with Monday, the date's weekdays with Sunday.
  const weekday = (toDate(selectedHostCalDay).getDay() + 6) % 7
  return {
    selectedDateEvents: days[selectedHostCalDay] ?? noEntries,
    selectedHostCalDay,
    operatingHours: localizeOpHourItem(openingHours.at(weekday), locale).toUpperCase(),
  }
}
