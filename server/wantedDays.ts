import { addDays, eachDayOfInterval, format } from 'date-fns'
import { getTimePickerIndexForHM } from 'app/i18n/timeSlots'
import { readDay, type TakenTime } from './availability'
import type { Listing } from './seed/listings'

/** Both ends of a wanted time, as in "2030-03-07T09:00"; the same date twice where any time will do. */
export type WantedDay = string[]

const numbersOf = (text: string) => text.split(/\D/).map(Number)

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

/** Whether the calendar of a space lets a guest book then. */
export function isFreeOn(listing: Listing, taken: TakenTime[], [start, end]: WantedDay) {
  const [year, month, day] = numbersOf(start)
  const { isFree, starts } = readDay(listing, taken, { year, month, day })
  const [from, to] = [start, end].map((text) => {
    const [, , , h, m] = numbersOf(text)
    return getTimePickerIndexForHM({ h, m })
  })
  return from === undefined || to === undefined
    ? starts().some(({ available }) => available)
    : isFree(from, to)
}
