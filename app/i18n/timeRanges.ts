import { addDays, startOfDay } from './dates'
import type { PickerTime } from './pickerTimes'
import { minutesFromLabel } from './timeSlots'
import { type ReviewDates, parseReviewTime } from './timeUtils'

/** The 12-hour labels of a start and an end. */
export type TimePair = [start: string, end: string]

const LAST_OF_DAY = '11:30 pm'

/**
 * The two times of day on tomorrow's date.
 * @public
 */
export function getDateFromTime(pair: TimePair) {
  const [startDate, endDate] = pair.map((label) => {
    const date = startOfDay(addDays(new Date(), 1))
    date.setHours(0, minutesFromLabel(label))
    return date
  })
  return { startDate, endDate }
}

/**
 * The pairs in the list that contain the start or the end of `pair`, excluding their boundaries.
 * @public
 */
export function timeOverlaps(pairs: TimePair[], pair: TimePair) {
  const times = pair.map(minutesFromLabel)
  return pairs.filter((listed) => {
    const [start, end] = listed.map(minutesFromLabel)
    return times.some((time) => start < time && time < end)
  })
}

/**
 * The slots outside the booked times; with `laterThanNow`, only those that are later than the current time.
 * @public
 */
export function getOnlyValidTimesInRange<Slot extends PickerTime>(
  slots: Slot[],
  laterThanNow: boolean,
  bookedPairs: TimePair[] = [],
) {
  // A booking that ends on the following day takes the rest of its own day.
  const booked = bookedPairs.map(([start, end]) =>
    [start, end.endsWith('*') ? LAST_OF_DAY : end].map(minutesFromLabel),
  )
  const free = slots.filter(({ time: label }) => {
    const time = minutesFromLabel(label)
    return !booked.some(
      ([start, end]) => time === start || time === end || (start < time && time < end),
    )
  })
  if (!laterThanNow) return free
  const now = new Date()
  const later = free.filter(
    ({ time }) => minutesFromLabel(time) > now.getHours() * 60 + now.getMinutes(),
  )
  // Late in the evening, the last slot of the day is still offered.
  return later.length ? later : slots.filter(({ time }) => time === LAST_OF_DAY)
}

/**
 * The ranges that contain the selected slot, including their boundaries.
 * @public
 */
export function getTimeRangeOverlapped<Range extends Pick<ReviewDates, 'startTime' | 'endTime'>>(
  side: 'start' | 'end',
  endSlots: PickerTime[] | null | undefined,
  startSlots: PickerTime[] | null | undefined,
  chosen: number | string,
  ranges: Range[],
) {
  const slots = side === 'end' ? endSlots : startSlots
  if (!slots?.length) return undefined
  const slot = slots.find(({ time, time_index }) => chosen === time_index || chosen === time)
  const time = minutesFromLabel(slot?.time)
  return ranges.filter(
    ({ startTime, endTime }) =>
      minutesFromLabel(startTime) <= time && time <= minutesFromLabel(endTime),
  )
}

/** An end that isn't after its start is on the following day. */
function parseReviewEnd({ date, startTime, endTime }: ReviewDates) {
  const end = parseReviewTime(date, endTime)
  return end > parseReviewTime(date, startTime) ? end : addDays(end, 1)
}

/** Adds the start and the end as dates, and sorts the ranges by start. @public */
export const resolveSortedTimeRangesByStart = <Range extends ReviewDates>(ranges: Range[]) =>
  ranges
    .map((original) => ({
      original,
      start: parseReviewTime(original.date, original.startTime),
      end: parseReviewEnd(original),
    }))
    .sort((a, b) => +a.start - +b.start)

/** The ranges that overlap another one. Ranges that only touch don't. */
export function getAllOverlappingTimeRanges<Range extends ReviewDates>(ranges: Range[]) {
  const overlapping = new Set<Range>()
  let [reference, ...others] = resolveSortedTimeRangesByStart(ranges)
  for (const range of others) {
    if (range.start < reference.end) overlapping.add(reference.original).add(range.original)
    if (!(reference.end > range.end)) reference = range
  }
  return [...overlapping]
}
