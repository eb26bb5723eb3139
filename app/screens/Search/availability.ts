/*
 * Converts the date part of a search filter to the text of the `availability` parameter and back.
 * Both builders turn a choice into ranges, single days through `dayRange` and whole months
 * directly, and then return the list or pass it to `toText`. The parser splits that text by its
 * brackets, tells days from months by the length of a range, and looks the times up in the slot
 * table to recover their indexes.
 */
import { reportFailure } from 'app/analytics/reportFailure'
import { CalendarTypeEnum } from 'app/basics/enumerations'
import { addDays, toDate, startOfDay, formatDateAs } from 'app/i18n/dates'
import { timeSlotTable, type TimeSlot } from 'app/i18n/timeSlots'
import type { SearchFilter } from 'app/records/search/searchFilter'

/** As the server expects it: `[from, to]` with dates or date-times, or `[from, to, startTime, endTime]`. */
type Range = string[]
type Slot = Pick<TimeSlot, 'h' | 'm' | 'overnight'> | undefined
type Slots = { startTime?: Slot; endTime?: Slot }

/**
 * Compared with the difference between first and last day, so a range of 20 still becomes 21
 * separate dates and one of 21 is read as a month.
 */
const MAX_DATE_RANGE = 20

/**
 * Dates count only while the calendar type matches, so days left over from the other mode do not
 * make a filter.
 */
export const hasCalendarDateFilter = ({
  calendarType,
  dates,
}: Pick<SearchFilter, 'calendarType' | 'dates'>) =>
  calendarType === CalendarTypeEnum.MULTIPLE && dates.length > 0

export const hasFlexibleDateFilter = ({
  calendarType,
  dows,
  months,
}: Pick<SearchFilter, 'calendarType' | 'dows' | 'months'>) =>
  calendarType === CalendarTypeEnum.FLEXIBLE && (dows.length > 0 || months.length > 0)

const formatNumbersToTwoDigits = (value: number) => (value < 10 ? `0${value}` : `${value}`)

/**
 * Gives an empty string without a slot. `dayRange` therefore checks both slots before it builds a
 * date-time, which would otherwise end in a bare "T".
 */
const buildTimeStringFromSearchTime = (slot: Slot) =>
  slot ? `${formatNumbersToTwoDigits(slot.h)}:${formatNumbersToTwoDigits(slot.m)}` : ''

const getDateTimeString = (date: string, slot: Slot) =>
  `${date}T${buildTimeStringFromSearchTime(slot)}`

const dayKey = (date: Date) => formatDateAs(date, 'YYYY-MM-DD')

/** One day, with its times when both are chosen. An overnight end falls on the next day. */
function dayRange(date: string, { startTime, endTime }: Slots): Range {
  if (!startTime || !endTime) return [date, date]
  // A night on 2025-03-07 that ends at 00:30 gives `2025-03-07T20:00` and `2025-03-08T00:30`.
  const endDate = endTime.overnight ? dayKey(addDays(toDate(date), 1)) : date
  return [getDateTimeString(date, startTime), getDateTimeString(endDate, endTime)]
}

/**
 * An array inside a template literal is joined with commas and gets no quotes, so this is not
 * JSON: one day gives `[[2025-03-07,2025-03-07]]`, and no ranges give `[]`.
 */
const toText = (ranges: Range[]) => `[${ranges.map((range) => `[${range}]`).join(',')}]`

/**
 * The literal type of `asList` selects the return type, so callers need no cast.
 */
export function getAvailabilityParamValFromCalDates(
  dates: string[],
  slots: Slots,
  asList: true,
): Range[]
export function getAvailabilityParamValFromCalDates(
  dates: string[],
  slots: Slots,
  asList?: false,
): string
export function getAvailabilityParamValFromCalDates(dates: string[], slots: Slots, asList = false) {
  const ranges = dates.map((date) => dayRange(date, slots))
  return asList ? ranges : toText(ranges)
}

/** A month from its first day, the current one from today. */
function getStartAndEndForMonth(month: string, now = new Date()) {
  const [year, number] = month.split('-').map(Number)
  const first = new Date(year, number - 1, 1)
  // Day 0 is the last day of the month before. For "2025-03" the number is 3, which as a
  // zero-based index means April, so the result is 31 March.
  const endDate = new Date(year, number, 0)
  const today = startOfDay(now)
  // Both bounds are midnights, hence the comparison needs `startOfDay`; with the hour kept, the
  // last day of the month would fall outside.
  return { startDate: today >= first && today <= endDate ? today : first, endDate }
}

/** @internal */
export function getNthDaysOfMonth(month: string, dows: number[], now = new Date()) {
  const { startDate, endDate } = getStartAndEndForMonth(month, now)
  const days: string[] = []
  // The end is inclusive. If today is in the month, the walk starts there and earlier weekdays are
  // left out.
  for (let day = startDate; day <= endDate; day = addDays(day, 1)) {
    if (dows.includes(day.getDay())) days.push(dayKey(day))
  }
  return days
}

/** The weekday's next three dates. Today does not count, whatever its weekday. */
function nextDates(dow: number, now: Date) {
  const today = startOfDay(now)
  // Adding 7 keeps the remainder from being negative: on a Wednesday (3), Monday (1) gives 5 days.
  // The same weekday gives 0, which `|| 7` turns into a week.
  const ahead = (dow - today.getDay() + 7) % 7 || 7
  return [0, 7, 14].map((days) => dayKey(addDays(today, ahead + days)))
}

type Flexible = Pick<SearchFilter, 'dows' | 'months'> & Slots

function flexibleRanges({ dows, months, ...slots }: Flexible, now: Date): Range[] {
  // Weekdays alone mean their next three dates, weekdays with months the matching days in those
  // months, and months alone whole spans. With neither, the result is empty.
  if (!months.length) {
    // Dates stay grouped by weekday in the order of selection, so the list is not necessarily
    // chronological.
    return dows.flatMap((dow) => nextDates(dow, now)).map((date) => dayRange(date, slots))
  }
  if (dows.length) {
    return months
      .flatMap((month) => getNthDaysOfMonth(month, dows, now))
      .map((date) => dayRange(date, slots))
  }
  return months.map((month) => {
    const { startDate, endDate } = getStartAndEndForMonth(month, now)
    const { startTime, endTime } = slots
    // Times follow the two dates as separate elements, since they apply to each day of the span
    // rather than to its ends. A single chosen time is dropped.
    const times =
      startTime && endTime ? [startTime, endTime].map(buildTimeStringFromSearchTime) : []
    return [dayKey(startDate), dayKey(endDate), ...times]
  })
}

/**
 * `now` has to be passed here, even as undefined, to reach `asList`; undefined falls back to the
 * current time.
 */
export function getAvailabilityParamValFromFlexible(
  choice: Flexible,
  now: Date | undefined,
  asList: true,
): Range[]
export function getAvailabilityParamValFromFlexible(
  choice: Flexible,
  now?: Date,
  asList?: false,
): string
export function getAvailabilityParamValFromFlexible(
  choice: Flexible,
  now = new Date(),
  asList = false,
) {
  const ranges = flexibleRanges(choice, now)
  return asList ? ranges : toText(ranges)
}

/** The filter fields that can be parsed back from an `availability` parameter. */
type ParsedAvailability = Partial<
  Pick<SearchFilter, 'dates' | 'months' | 'dows' | 'calendarType' | 'startIndex' | 'endIndex'>
> & { startTime?: { h: number; m: number }; endTime?: { h: number; m: number } }

const parseRange = (elements: string[]) => {
  const [first, second, startTime, endTime] = elements
  // Four elements carry the times on their own. With two, the times come after the "T" of each
  // date-time and are undefined for plain dates.
  if (elements.length === 4) return { start: first, end: second, startTime, endTime, isMonth: true }
  const [start, from] = first.split('T')
  const [end, to] = second.split('T')
  return { start, end, startTime: from, endTime: to, isMonth: false }
}

function findSlots(startTime: string, endTime: string) {
  const find = (text: string, isOvernight?: boolean) =>
    timeSlotTable.find(
      (slot) =>
        buildTimeStringFromSearchTime(slot) === text &&
        (isOvernight === undefined || slot.overnight === isOvernight),
    )
  const start = find(startTime)
  const end = find(endTime)
  // An end before the start must belong to the next day, so the same clock time is looked up again
  // among the overnight slots. If either slot is missing, the first result stands.
  const isBefore = start && end && end.time_index < start.time_index
  return { start, end: isBefore ? find(endTime, true) : end }
}

export function getAvailabilityFromString(text: string): ParsedAvailability {
  try {
    // `dows` stays empty, because the text holds dates only: a weekday choice comes back as its
    // single days.
    const result = {
      dates: [] as string[],
      months: [] as string[],
      dows: [] as number[],
      calendarType: CalendarTypeEnum.MULTIPLE,
    }
    let times: Pick<ParsedAvailability, 'startTime' | 'endTime' | 'startIndex' | 'endIndex'> = {}
    for (const piece of text.split('[')) {
      // Closing brackets and quotes are removed, so quoted dates parse as well. Pieces before the
      // first range and trailing commas leave empty strings, which the filter drops.
      const elements = piece.replace(/[\]"]/g, '').split(',').filter(Boolean)
      if (elements.length !== 2 && elements.length !== 4) continue
      const { start, end, startTime, endTime, isMonth } = parseRange(elements)
      const first = toDate(start)
      // Rounding absorbs the hour that a clock change adds to or takes from a day.
      const span = Math.round((toDate(end).getTime() - first.getTime()) / 86400000)
      // From 2025-04-01 to 2025-04-30 the span is 29, so "2025-04" is stored as a month instead of
      // 30 dates.
      if (span > MAX_DATE_RANGE) {
        result.calendarType = CalendarTypeEnum.FLEXIBLE
        result.months.push(start.slice(0, 7))
      } else if (span >= 0) {
        // A range that ends on the next day is a single evening.
        const days = span === 1 && !isMonth ? 0 : span
        // With several ranges, the last one that reaches either branch decides the calendar type.
        result.calendarType = CalendarTypeEnum.MULTIPLE
        for (let day = 0; day <= days; day++) result.dates.push(dayKey(addDays(first, day)))
      }
      if (!startTime || !endTime) continue
      const slots = findSlots(startTime, endTime)
      // Both slots must be in the table, otherwise this range sets no times. A later range with
      // known times replaces those of an earlier one.
      if (slots.start && slots.end) {
        times = {
          startTime: { h: slots.start.h, m: slots.start.m },
          endTime: { h: slots.end.h, m: slots.end.m },
          startIndex: slots.start.time_index,
          endIndex: slots.end.time_index,
        }
      }
    }
    return { ...result, ...times }
  } catch (error) {
    // A failure yields an object without fields, unlike empty text, which yields empty lists and a
    // calendar type.
    reportFailure('getAvailabilityFromString', error)
    return {}
  }
}
