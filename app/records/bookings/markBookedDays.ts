/*
 * Describes the calendar months of a space and turns them into two lookups by day key.
 * `markBookedDays` goes through the days of each month, splits their booked times into pairs and
 * lets `markDay` choose the mark.
 */
import {
  record,
  boolean,
  array,
  required,
  number,
  object,
  string,
  type Infer,
} from 'app/basics/schema'
import { transformDayKey } from 'app/i18n/calendarLocales'
import { toDate } from 'app/i18n/dates'
import type { TimePair } from 'app/i18n/timeRanges'
import {
  CalendarDayDisabled,
  CalendarDayDisabledPartially,
  type CalendarDayMark,
} from './calendarDayMarks'

const dayAvailability = object({
  year: required(number()),
  month: required(number()),
  /** As in "9:00 am - 11:00 am". */
  booked_times: array(string()),
  is_partially_booked: boolean(),
  is_fully_booked: boolean(),
  operating_hours_strings: array(string()),
})

/** A month of a space's calendar, its days by their number. */
export const monthAvailability = object({
  month: string(),
  year: string(),
  bucket: string(),
  month_availability: record(dayAvailability),
})

export type MonthAvailability = Infer<typeof monthAvailability>

function markDay({ booked_times: booked = [], ...day }: Infer<typeof dayAvailability>) {
  // A full mark wins over a partial one. Only the first entry of the operating hours decides
  // whether the day is closed.
  if (day.is_fully_booked || day.operating_hours_strings?.[0] === 'Closed') {
    return CalendarDayDisabled
  }
  return day.is_partially_booked || booked.length ? CalendarDayDisabledPartially : undefined
}

/** The booked times of each day, and the marks of the days after today. `now` is the local time of the space. */
export function markBookedDays(months: Record<string, MonthAvailability>, now: number) {
  const bookedTimes: Record<string, TimePair[]> = {}
  const disabledMonthDays: Record<string, CalendarDayMark> = {}
  for (const { month_availability = {} } of Object.values(months)) {
    for (const [day, record] of Object.entries(month_availability)) {
      // The day number comes from the entry's key, the rest from its value: 5 in month 1 of 2030
      // gives "2030-1-5" before the transformation.
      const key = transformDayKey(`${record.year}-${record.month}-${day}`)
      if (record.booked_times?.length) {
        bookedTimes[key] = record.booked_times.map((text) => text.split(' - ') as TimePair)
      }
      const mark = markDay(record)
      // Only the marks depend on `now`; booked times are kept for earlier days, too.
      if (mark && +toDate(key) >= now) disabledMonthDays[key] = mark
    }
  }
  return { bookedTimes, disabledMonthDays }
}
