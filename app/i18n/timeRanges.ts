import { addDays, startOfDay } from './dates'
import type { PickerTime } from './pickerTimes'
import { minutesFromLabel } from './timeSlots'
import { type ReviewDates, readReviewTime } from './timeUtils'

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
 * The listed pairs that the start or the end of `pair` lies inside of.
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
 * The slots that no booked pair covers, on request only those that are still to come today.
 * @public
 */
export function getOnlyValidTimesInRange<Slot extends PickerTime>(
  slots: Slot[],
  laterThanNow: boolean,
  bookedPairs: TimePair[] = [],
) {
  // What ends on the following day takes the rest of its own.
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
  // Whoever chooses the day that late still finds its last slot.
  return later.length ? later : slots.filter(({ time }) => time === LAST_OF_DAY)
}

/**
 * The ranges that hold the chosen slot, their first and last moment included.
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

/** An end that doesn't come after its start lies in the night that follows. */
function readReviewEnd({ date, startTime, endTime }: ReviewDates) {
  const end = readReviewTime(date, endTime)
  return end > readReviewTime(date, startTime) ? end : addDays(end, 1)
}

/** Ranges with the points in time of their ends, earliest start first. @public */
export const resolveSortedTimeRangesByStart = <Range extends ReviewDates>(ranges: Range[]) =>
  ranges
    .map((original) => ({
      original,
      start: readReviewTime(original.date, original.startTime),
      end: readReviewEnd(original),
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
