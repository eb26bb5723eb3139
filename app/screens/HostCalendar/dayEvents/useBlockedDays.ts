import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { addDays, toDate } from 'app/i18n/dates'
import { localizeBookingDate, localizeCommonDateString } from 'app/i18n/dateTexts'
import { getCountryCode } from 'app/i18n/localCountry'
import { useUserLocale } from 'app/i18n/useUserLocale'
import {
  getDaysOfGroup,
  monthKey,
  parseMonthKey,
  type HostCalendarEvent,
} from 'app/screens/HostCalendar/calendarEvent'
import {
  selectEvents,
  selectHostCalendarEvents,
} from 'app/screens/HostCalendar/hostCalendarSelectors'
import { getCalendarEventsRequest } from 'app/screens/HostCalendar/hostCalendarSlice'
import { useAppSelector } from 'app/session/useAppSelector'

const DAY = 24 * 3600 * 1000
/** Each further month is a request, and a synced calendar may block a time for good. */
const MAX_DAYS = 366

/** The days around `day` that follow one another. The days are in order. */
function getConsecutiveDays(day: string, days: string[]) {
  // The same for all of them, as dates and positions grow together.
  const offsetOf = (date: string) => Date.parse(date) / DAY - days.indexOf(date)
  return days.filter((date) => offsetOf(date) === offsetOf(day))
}

function localizeDays(first: string, last: string, locale: string) {
  const isInOneYear = first.slice(0, 4) === last.slice(0, 4)
  return [first, last]
    .map((day) =>
      isInOneYear
        ? localizeBookingDate(day, getCountryCode(locale))
        : localizeCommonDateString(day, locale, true),
    )
    .join(' - ')
}

/**
 * The first and the last day that "Delete" frees, as in "Jan 5 - Jan 9", by the groups of a day's entries. It is empty
 * for a single day, and for an entry that is repeated: the days between stay free.
 */
export function useBlockedDays(day: string, events: HostCalendarEvent[] = []) {
  const dispatch = useDispatch()
  const locale = useUserLocale()
  const months = useAppSelector(selectHostCalendarEvents)
  const days = useAppSelector(selectEvents)

  const isBlock = ({ booking_id, group_id, type }: HostCalendarEvent) =>
    !booking_id && !!group_id && type !== 'buffer'
  const blocks = events.filter(isBlock).map(({ group_id: groupId }) => {
    const listed = getDaysOfGroup(groupId, days)
    const block = getConsecutiveDays(day, listed)
    const [first, last] = [block[0], block[block.length - 1]]
    // The block may begin or end in a month that hasn't been loaded.
    const missingMonth = [addDays(toDate(first), -1), addDays(toDate(last), 1)]
      .map((date) => monthKey({ month: date.getMonth() + 1, year: date.getFullYear() }))
      .find((key) => !(key in months))
    const isKnown = !missingMonth && block.length === listed.length
    return {
      groupId,
      missingMonth: block.length > MAX_DAYS ? undefined : missingMonth,
      text: isKnown && first !== last ? localizeDays(first, last, locale) : '',
    }
  })
  // Most entries of a day lack the same one.
  const missingMonth = blocks.map((block) => block.missingMonth).find(Boolean)
  useEffect(() => {
    if (missingMonth) dispatch(getCalendarEventsRequest(parseMonthKey(missingMonth)))
  }, [dispatch, missingMonth])

  return Object.fromEntries(blocks.map(({ groupId, text }) => [groupId, text]))
}
