import { TZDate } from '@date-fns/tz'
import { addDays, eachDayOfInterval, format } from 'date-fns'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import { isFreeAt, readDay, type TakenTime } from './availability'
import { clockTime, HOUR, momentOf } from './schedule'
import type { Listing } from './seed/listings'

/** Both ends of a wanted time, as in "2030-03-07T09:00"; the same date twice where any time will do. */
export type WantedDay = string[]

/** The days of a search. Those of a month are told by its first and last one, with the times behind them. */
export function wantedDays(availability: unknown): WantedDay[] {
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

/** The wanted times, where a search names them. Full service always lasts as long as its host says. */
export function readTimes(
  { isFullService, hours }: Listing,
  wanted: WantedDay,
): BookingSchedule | undefined {
  if (!wanted[0]?.includes('T')) return undefined
  const [start, end] = wanted.map((text) => {
    const [y, m, d, h, minute] = text.split(/\D/).map(Number)
    return { date: { y, m, d }, time: { h, m: minute } }
  })
  const served = new TZDate(clockTime(start) + hours * HOUR, 'UTC')
  return { start, end: isFullService ? momentOf(served) : end }
}

/** Whether the calendar of a space lets a guest book then. */
export function isFreeOn(listing: Listing, taken: TakenTime[], wanted: WantedDay) {
  const times = readTimes(listing, wanted)
  if (times) return isFreeAt(listing, taken, times)
  const [year, month, day] = wanted[0].split('-').map(Number)
  const { starts } = readDay(listing, taken, { year, month, day })
  return starts().some(({ available }) => available)
}
