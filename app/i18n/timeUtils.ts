import { addMinutes } from 'date-fns/addMinutes'
import {
  CLASSIC_12H_FORMATTING,
  CLASSIC_24H_FORMATTING,
  CLASSIC_DEFAULT_FORMATTING,
} from './datePatterns'
import {
  type DateInput,
  differenceInCalendarDays,
  formatTimeUseCountry,
  getZoneOffset,
  nowIn,
  toDate,
  formatDateAs,
} from './dates'
import { getYearMonthDayFromDateString } from './dateTexts'
import { getHoursAndMinutesFromTimeString, labelFromMinutes } from './timeSlots'

/** Months count from 1. */
export type ScheduleDate = { y: number; m: number; d: number }
export type ScheduleTime = { h: number; m: number }
type SchedulePart = { date: ScheduleDate; time: ScheduleTime }

/** A booked period as the server sends and takes it. */
export type BookingSchedule = { start: SchedulePart; end: SchedulePart }

/**
 * A booked period as screens edit and show it: the day of its start in the form "YYYY-MM-DD" and two
 * 12-hour labels.
 */
export type ReviewDates = { date: string; startTime: string; endTime: string }

/** A board's activity date comes as a start without a time. */
type PartialSchedule = { start?: Partial<SchedulePart>; end?: Partial<SchedulePart> }
type Side = keyof BookingSchedule

const label = (time?: ScheduleTime) => labelFromMinutes(time ? time.h * 60 + time.m : NaN)

const dayText = (date?: ScheduleDate) => `${date?.y}-${date?.m}-${date?.d}`

export const TimeUtils = {
  getCurrentYear: () => new Date().getFullYear(),
  parseDate: (date: DateInput): ScheduleDate => getYearMonthDayFromDateString(date),
  parseTime(value: DateInput): ScheduleTime {
    const date = toDate(value)
    return { h: date.getHours(), m: date.getMinutes() }
  },
  formatDateForSchedule: (date: string) =>
    TimeUtils.parseDate(toDate(date, CLASSIC_DEFAULT_FORMATTING)),
  formatTimeForSchedule: (time: string): ScheduleTime => getHoursAndMinutesFromTimeString(time),
  scheduleHash: (side: Side, date?: DateInput | null) => ({
    [side]: date ? { date: TimeUtils.parseDate(date), time: TimeUtils.parseTime(date) } : {},
  }),
  /** The wall-clock time of a schedule's start or end, read in the device's zone. */
  formatSchedule(side: Side, schedule: PartialSchedule) {
    const { date, time } = schedule[side] ?? {}
    return toDate(
      `${dayText(date)} ${time?.h}:${time?.m}`,
      `${CLASSIC_DEFAULT_FORMATTING} ${CLASSIC_24H_FORMATTING}`,
    )
  },
  /** The end's date goes: who needs it again takes the day after the start for ends until 6:30 am. */
  scheduleToReviewDates: ({ start, end }: PartialSchedule): ReviewDates => ({
    date: formatDateAs(
      toDate(dayText(start?.date), CLASSIC_DEFAULT_FORMATTING),
      CLASSIC_DEFAULT_FORMATTING,
    ),
    startTime: label(start?.time),
    endTime: label(end?.time),
  }),
  /** Both ends come to lie on the review date. */
  reviewToScheduleDates({ date, startTime, endTime }: ReviewDates): BookingSchedule {
    const day = TimeUtils.parseDate(date)
    return {
      start: { date: day, time: TimeUtils.formatTimeForSchedule(startTime) },
      end: { date: day, time: TimeUtils.formatTimeForSchedule(endTime) },
    }
  },
}

const partPatterns: Record<string, string | undefined> = {
  month: 'MM',
  year: 'YYYY',
  day: 'DD',
  dayName: 'dddd',
  monthName: 'MMM',
  hh: CLASSIC_24H_FORMATTING,
  mm: 'mm',
  hour: 'h:mm A',
}

/**
 * One part of a date, its day on request as in "5th", or else the date in the form of `pattern`.
 * @public
 */
export function getFromDate(
  date: DateInput | null | undefined,
  part?: string | null,
  ordinal = false,
  pattern?: string,
) {
  if (!(date instanceof Date) && !pattern) return undefined
  const partPattern = part === 'day' && ordinal ? 'do' : partPatterns[part ?? '']
  return formatDateAs(date, partPattern ?? pattern ?? CLASSIC_DEFAULT_FORMATTING)
}

/** Whether both dates are given and fall on the same day. */
export function checkDatesMatch(first?: DateInput | null, second?: DateInput | null) {
  const day = formatDateAs(first, CLASSIC_DEFAULT_FORMATTING)
  return day !== '' && day === formatDateAs(second, CLASSIC_DEFAULT_FORMATTING)
}

/** The first minus the second in milliseconds. */
export const compareDates = (
  first: string,
  second: string,
  pattern: string = CLASSIC_DEFAULT_FORMATTING,
) => +toDate(first, pattern) - +toDate(second, pattern)

export const formatDateByType = (date: DateInput | null | undefined, pattern: string) =>
  formatDateAs(date, pattern)

export const getDaysDifference = (first: DateInput, second: DateInput) =>
  Math.abs(differenceInCalendarDays(toDate(first), toDate(second)))

/**
 * The "am" or "pm" of a 12-hour label.
 * @public
 */
export const getTimeLabel = (time?: string | null) => time?.split(' ')[1]

/**
 * Whether the start's hour comes before the end's.
 * @public
 */
export function isSelectedTimeValid(
  startHour: string,
  endHour: string,
  startSuffix: string,
  endSuffix: string,
) {
  const [start, end] = [startSuffix, endSuffix].map((suffix) => suffix.toLowerCase())
  if (start !== end) return start === 'am'
  // 12 o'clock opens its half of the day.
  return parseInt(startHour, 10) % 12 < parseInt(endHour, 10) % 12
}

/**
 * Checks the "month" or the two-digit "year" in which a card expires.
 * @public
 */
export function timeRangeValid(kind: string, value: number | string) {
  const number = Number(value)
  if (kind === 'month') return number >= 1 && number <= 12
  if (kind !== 'year') return undefined
  const year = TimeUtils.getCurrentYear()
  return number >= year % 100 && number < (year + 20) % 100
}

type DayRecord = { day?: number | null; month?: number | null; year?: number | null }

/** A day whose month counts from 1; today when it isn't complete. */
export function formatScheduleForDate(
  record?: DayRecord | null,
  pattern: string = CLASSIC_DEFAULT_FORMATTING,
) {
  const { day, month, year } = record ?? {}
  return formatDateAs(day && month && year ? { year, month: month - 1, day } : new Date(), pattern)
}

/** The start that comes first, or the empty text when there are no schedules. */
export const getEarliestScheduleTimestamp = (schedules?: PartialSchedule[] | null) =>
  schedules?.length
    ? schedules
        .map((schedule) => TimeUtils.formatSchedule('start', schedule))
        .reduce((earliest, start) => (start < earliest ? start : earliest))
    : ''

/** A time of day on the locale's clock; the empty text unless it is complete. */
export const convertHMtoTimeString = (
  { h, m }: { h?: number | null; m?: number | null } = {},
  locale = 'en-US',
) => (h == null || m == null ? '' : formatTimeUseCountry(locale, label({ h, m })))

/** A review date's start or end, taken to lie on its day. */
export const readReviewTime = (date: string, label: string) =>
  toDate(`${date} ${label}`, `${CLASSIC_DEFAULT_FORMATTING} ${CLASSIC_12H_FORMATTING}`)

/** The point in time at which the clocks of a zone show a schedule's start or end. */
export function readScheduleInZone(side: Side, schedule: BookingSchedule, timeZone: string) {
  const { date, time } = schedule[side]
  const shown = new Date(Date.UTC(date.y, date.m - 1, date.d, time.h, time.m))
  // The clocks may change between this guess and the time that is meant.
  const guess = addMinutes(shown, -getZoneOffset(timeZone, shown))
  return addMinutes(shown, -getZoneOffset(timeZone, guess))
}

/**
 * Whether any schedule, or with another kind any review date, has already begun. Both are times on the
 * clocks of the space, which may be far from the phone.
 */
export function haveAnyTimesExpired(
  items: PartialSchedule[],
  kind?: 'schedule',
  timeZone?: string,
  moment?: number,
): boolean
export function haveAnyTimesExpired(items: ReviewDates[], kind: string, timeZone?: string): boolean
export function haveAnyTimesExpired(
  items: (PartialSchedule | ReviewDates)[],
  kind = 'schedule',
  timeZone = '',
  moment = Date.now(),
) {
  const now = nowIn(timeZone, moment)
  return items.some((item) => {
    const start =
      'startTime' in item && kind !== 'schedule'
        ? readReviewTime(item.date, item.startTime)
        : TimeUtils.formatSchedule('start', item as PartialSchedule)
    return start < now
  })
}
