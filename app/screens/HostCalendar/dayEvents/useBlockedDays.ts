import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { addDays, toDate } from 'app/i18n/dates'
import { localizeBookingDate, localizeCommonDateString } from 'app/i18n/dateTexts'
import { getCountryCode } from 'app/i18n/localCountry'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { getDaysOfGroup, monthKey, parseMonthKey } from 'app/screens/HostCalendar/calendarEvent'
import {
  selectEvents,
  selectHostCalendarEvents,
} from 'app/screens/HostCalendar/hostCalendarSelectors'
import { getCalendarEventsRequest } from 'app/screens/HostCalendar/hostCalendarSlice'
import { useAppSelector } from 'app/session/useAppSelector'

/** The first and the last day that "Delete" frees, as in "Jan 5 - Jan 9"; an empty string for a single day. */
export function useBlockedDays(groupId: string) {
  const dispatch = useDispatch()
  const locale = useUserLocale()
  const months = useAppSelector(selectHostCalendarEvents)
  const days = getDaysOfGroup(groupId, useAppSelector(selectEvents))
  const [first = '', last = first] = groupId ? [days.at(0), days.at(-1)] : []

  // The block may begin or end in a month that hasn't been loaded.
  const missingMonth = [addDays(toDate(first), -1), addDays(toDate(last), 1)]
    .map((date) => monthKey({ month: date.getMonth() + 1, year: date.getFullYear() }))
    .find((key) => first && !(key in months))
  useEffect(() => {
    if (missingMonth) dispatch(getCalendarEventsRequest(parseMonthKey(missingMonth)))
  }, [dispatch, missingMonth])

  if (missingMonth || first === last) return ''
  const isInOneYear = first.slice(0, 4) === last.slice(0, 4)
  return [first, last]
    .map((day) =>
      isInOneYear
        ? localizeBookingDate(day, getCountryCode(locale))
        : localizeCommonDateString(day, locale, true),
    )
    .join(' - ')
}
