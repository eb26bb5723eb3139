import { TZDate } from '@date-fns/tz'
import { addDays, eachDayOfInterval, format } from 'date-fns'
import { getTimePickerIndexForHM, SLOTS_PER_HOUR } from 'app/i18n/timeSlots'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import { isFreeAt, getDayAvailability, type TakenTime } from './availability'
import { clockTime, HOUR, momentOf } from './schedule'
import type { Listing } from './seed/listings'

/** Start and end of a requested time, as in "2030-03-07T09:00", or the same date twice for any time of that day. */
export type RequestedDay = string[]

/** Parses the days of a search. A range has its first and last day, then optionally the times of each day. */
export function parseRequestedDays(availability: unknown): RequestedDay[] {
  const text = typeof availability === 'string' ? availability : JSON.stringify(availability ?? '')
  return [...text.matchAll(/\[([^[\]]+)\]/g)].flatMap(([, range]) => {
    const [first, last, from, to] = range.replaceAll('"', '').split(',')
    if (first.includes('T')) return [[first, last]]
    const [start, end] = [first, last].map((day) => new Date(`${day}T00:00`))
    return eachDayOfInterval({ start, end }).map((date) => {
      const [day, next] = [date, addDays(date, 1)].map((one) => format(one, 'yyyy-MM-dd'))
      return from ? [`${day}T${from}`, `${from < to ? day : next}T${to}`] : [day, day]
    })
  })
}

/** The times of a booking that takes this many hours. */
export const lastingFrom = (start: BookingSchedule['start'], hours: number): BookingSchedule => ({
  start,
  end: momentOf(new TZDate(clockTime(start) + hours * HOUR, 'UTC')),
})

/** The requested times, if the search has any. The host sets the duration of full service. */
export function readTimes(
  { isFullService, hours }: Listing,
  requested: RequestedDay,
): BookingSchedule | undefined {
  if (!requested[0]?.includes('T')) return undefined
  const [start, end] = requested.map((text) => {
    const [y, m, d, h, minute] = text.split(/\D/).map(Number)
    return { date: { y, m, d }, time: { h, m: minute } }
  })
  return isFullService ? lastingFrom(start, hours) : { start, end }
}

/**
 * How long the shortest booking takes: the host's minimum in whole hours, or what is free from the requested start if
 * that is less. The host sets the duration of full service.
 */
export function getShortestHours(
  listing: Listing,
  taken: TakenTime[] = [],
  requested: RequestedDay = [],
) {
  if (listing.isFullService) return listing.hours
  const minimum = Math.ceil(listing.hours)
  const begin = readTimes(listing, requested)?.start
  const start = begin && getTimePickerIndexForHM(begin.time)
  if (!begin || start === undefined) return minimum
  const { y: year, m: month, d: day } = begin.date
  const ends = getDayAvailability(listing, taken, { year, month, day }).ends(start)
  const end = ends.findLast(({ available }) => available)
  return end ? Math.min(minimum, (end.time_index - start) / SLOTS_PER_HOUR) : minimum
}

/** Whether a guest can book the space at these times. */
export function isFreeOn(listing: Listing, taken: TakenTime[], requested: RequestedDay) {
  const times = readTimes(listing, requested)
  if (times) return isFreeAt(listing, taken, times)
  const [year, month, day] = requested[0].split('-').map(Number)
  const { starts } = getDayAvailability(listing, taken, { year, month, day })
  return starts().some(({ available }) => available)
}
