import { CalendarTypeEnum } from 'app/basics/enumerations'
import { formatDateAs } from 'app/i18n/dates'
import type { MadeSearch } from './searchMade'

const anyTime = {
  dates: [],
  dows: [],
  months: [],
  startTime: '',
  endTime: '',
  startIndex: null,
  endIndex: null,
  calendarType: CalendarTypeEnum.MULTIPLE,
  calendar: {},
} satisfies MadeSearch

/**
 * Removes past days and months from a search, since nothing can be found there. If none is left, the search is for
 * any time. If none has passed, it returns the same object.
 */
export function dropPastDays<Search extends MadeSearch>(search: Search, now = new Date()): Search {
  const { dates = [], months = [] }: MadeSearch = search
  const today = formatDateAs(now, 'YYYY-MM-DD')
  const left = {
    dates: dates.filter((date) => date >= today),
    months: months.filter((month) => month >= today.slice(0, 7)),
  }
  if (left.dates.length === dates.length && left.months.length === months.length) return search
  const isOver = !left.dates.length && !left.months.length
  return { ...search, ...(isOver ? anyTime : left) }
}
