import { twoDigits } from 'app/i18n/twoDigits'

/** A day as the calendars report it. */
export type CalendarDay = {
  /** The day's key, in the form "YYYY-MM-DD". */
  dateString: string
  day: number
  /** Counts from 1. */
  month: number
  year: number
  /** The start of the day in the device's time zone, a Unix timestamp in milliseconds. */
  timestamp: number
}

function toCalendarDay(date: Date): CalendarDay {
  const [year, month, day] = [date.getFullYear(), date.getMonth() + 1, date.getDate()]
  // A year has hundreds of days: the date library would take a tenth of a second for them.
  const dateString = `${year}-${twoDigits(month)}-${twoDigits(day)}`
  return { dateString, day, month, year, timestamp: date.getTime() }
}

/** The first day of the day key's month, and of each of the `future` months after it. */
export function getMonths(dayKey: string, future: number): CalendarDay[] {
  const [year, month] = dayKey.split('-').map(Number)
  return Array.from({ length: 1 + future }, (_, index) =>
    toCalendarDay(new Date(year, month - 1 + index, 1)),
  )
}

/** A month's days in rows of seven, with null in place of the days of neighbouring months. */
export function getWeeks({ year, month }: CalendarDay, firstDay: number) {
  const before = (new Date(year, month - 1, 1).getDay() - firstDay + 7) % 7
  const length = new Date(year, month, 0).getDate()
  return Array.from({ length: Math.ceil((before + length) / 7) }, (_week, row) =>
    Array.from({ length: 7 }, (_day, column) => {
      const day = row * 7 + column - before + 1
      return day < 1 || day > length ? null : toCalendarDay(new Date(year, month - 1, day))
    }),
  )
}
