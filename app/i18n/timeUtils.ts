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

/** A booked period in the server's format. */
export type BookingSchedule = { start: SchedulePart; end: SchedulePart }

/**
 * A booked period as screens edit and show it: the day of its start in the form "YYYY-MM-DD" and two
 * 12-hour labels.
 */
export type ReviewDates = {
  date: string
  startTime: string
  endTime: string
  /** The app has proposed the times: nobody has turned them. */
  isPreselected?: boolean
}

/** The activity date of a board has only a start, without a time. */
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
  /** The local time of a schedule's start or end, as a `Date` in the device's time zone. */
  formatSchedule(side: Side, schedule: PartialSchedule) {
    const { date, time } = schedule[side] ?? {}
    return toDate(
      `${dayText(date)} ${time?.h}:${time?.m}`,
      `${CLASSIC_DEFAULT_FORMATTING} ${CLASSIC_24H_FORMATTING}`,
    )
  },
  /** Drops the date of the end. To restore it, an end until 6:30 am is taken to be on the day after the start. */
  scheduleToReviewDates: ({ start, end }: PartialSchedule): ReviewDates => ({
    date: formatDateAs(
      toDate(dayText(start?.date), CLASSIC_DEFAULT_FORMATTING),
      CLASSIC_DEFAULT_FORMATTING,
    ),
    startTime: label(start?.time),
    endTime: label(end?.time),
  }),
  /** The start and the end both get the review date. */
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
 * Formats one part of a date (with `ordinal`, the day as in "5th"), or else the whole date with `pattern`.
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
  // 12 o'clock is the first hour of "am" and "pm".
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

/** Formats a day whose month counts from 1, or today if the record is incomplete. */
export function formatScheduleForDate(
  record?: DayRecord | null,
  pattern: string = CLASSIC_DEFAULT_FORMATTING,
) {
  const { day, month, year } = record ?? {}
  return formatDateAs(day && month && year ? { year, month: month - 1, day } : new Date(), pattern)
}

/** The earliest start, or an empty string if there are no schedules. */
export const getEarliestScheduleTimestamp = (schedules?: PartialSchedule[] | null) =>
  schedules?.length
    ? schedules
        .map((schedule) => TimeUtils.formatSchedule('start', schedule))
        .reduce((earliest, start) => (start < earliest ? start : earliest))
    : ''

/** A time of day on the 12-hour or 24-hour clock of the locale; an empty string if it is incomplete. */
export const convertHMtoTimeString = (
  { h, m }: { h?: number | null; m?: number | null } = {},
  locale = 'en-US',
) => (h == null || m == null ? '' : formatTimeUseCountry(locale, label({ h, m })))

/** Parses the start or end of a review date. Both are taken to be on its date. */
export const parseReviewTime = (date: string, label: string) =>
  toDate(`${date} ${label}`, `${CLASSIC_DEFAULT_FORMATTING} ${CLASSIC_12H_FORMATTING}`)

/** The point in time of a schedule's start or end, which are local times of the given time zone. */
export function getScheduleInstant(side: Side, schedule: BookingSchedule, timeZone: string) {
  const { date, time } = schedule[side]
  const wallTime = new Date(Date.UTC(date.y, date.m - 1, date.d, time.h, time.m))
  // Daylight saving time may start or end between this guess and the right time.
  const guess = addMinutes(wallTime, -getZoneOffset(timeZone, wallTime))
  return addMinutes(wallTime, -getZoneOffset(timeZone, guess))
}

/**
 * Whether any of the schedules (or of the review dates, with any other `kind`) has already started. They are in the
 * local time of the space, which may be in another time zone than the phone.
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
        ? parseReviewTime(item.date, item.startTime)
        : TimeUtils.formatSchedule('start', item as PartialSchedule)
    return start < now
  })
}
