import { writeDate } from 'app/i18n/dates'
import { CalendarTypeEnum } from 'app/services/listings/enumerations'
import type { RecentSearch } from './nudgeRecords'

const anyTime = {
  dates: [],
  dows: [],
  months: [],
  startTime: '',
  endTime: '',
  startIndex: null,
  endIndex: null,
  calendarType: CalendarTypeEnum.MULTIPLE,
} satisfies RecentSearch

/**
 * The last search without the days that have passed since, on which nothing can be found. When none
 * of the chosen days is left it is a search for any time.
 */
export function dropPastDays(search: RecentSearch, now = new Date()): RecentSearch {
  const { dates = [], months = [] } = search
  if (!dates.length && !months.length) return search
  const today = writeDate(now, 'YYYY-MM-DD')
  const left = {
    dates: dates.filter((date) => date >= today),
    months: months.filter((month) => month >= today.slice(0, 7)),
  }
  const isOver = !left.dates.length && !left.months.length
  return { ...search, ...(isOver ? anyTime : left) }
}
