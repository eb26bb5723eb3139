import { addDays } from './dates'
import { type ReviewDates, readReviewTime } from './timeUtils'

/** The 12-hour labels of a start and an end. */
export type TimePair = [start: string, end: string]

/** An end that doesn't come after its start lies in the night that follows. */
function readReviewEnd({ date, startTime, endTime }: ReviewDates) {
  const end = readReviewTime(date, endTime)
  return end > readReviewTime(date, startTime) ? end : addDays(end, 1)
}

/** Ranges with the points in time of their ends, earliest start first. */
const resolveSortedTimeRangesByStart = <Range extends ReviewDates>(ranges: Range[]) =>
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
