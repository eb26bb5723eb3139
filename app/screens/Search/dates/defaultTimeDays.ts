import { CalendarTypeEnum } from 'app/basics/enumerations'
import { toDate } from 'app/i18n/dates'

const EVERY_DAY = [1, 2, 3, 4, 5, 6, 7]

type DateChoice = {
  /** Days as "yyyy-MM-dd". */
  dates: string[]
  /** Weekdays, 0 for Sunday. */
  dows: number[]
  /** Months as "yyyy-MM". */
  months: string[]
  calendarType: CalendarTypeEnum
}

/** The filter counts weekdays from Sunday, 0; the default times from Monday, 1, to Sunday, 7. */
const convertZeroBasedToSevenBasedDows = (dows: number[]) => dows.map((day) => day || 7)

const getUniqueSortedDows = (dows: number[]) =>
  [...new Set(convertZeroBasedToSevenBasedDows(dows))].sort((a, b) => a - b)

const convertCalendarDatesToApiDows = (dates: string[]) =>
  getUniqueSortedDows(dates.map((date) => toDate(date).getDay()))

/** Months without weekdays mean every weekday. */
function convertFlexibleDatesToApiDows(dows: number[], months: string[]) {
  if (dows.length) return getUniqueSortedDows(dows)
  return months.length ? EVERY_DAY : undefined
}

/** The weekdays for which default times are requested. */
export const getDefaultTimePayloadForSelections = ({
  calendarType,
  dates,
  dows,
  months,
}: DateChoice) =>
  calendarType === CalendarTypeEnum.MULTIPLE
    ? convertCalendarDatesToApiDows(dates)
    : convertFlexibleDatesToApiDows(dows, months)
