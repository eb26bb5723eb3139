import type { BookingSchedule } from 'app/i18n/timeUtils'
import { clockTime } from './schedule'
import type { CalendarRate } from './state'

const MINUTE = 60_000
const HALF_HOUR = 30
const DAY = 24 * 60

const minutesOf = (clock?: CalendarRate['start']) => (clock ? clock.time.h * 60 + clock.time.m : 0)

/** Minutes from midnight. A rate that ends before it starts lasts until the next morning. */
function timesOf({ all_day, start, end }: CalendarRate): [from: number, to: number] {
  if (all_day) return [0, DAY]
  const [from, to] = [minutesOf(start), minutesOf(end)]
  return [from, to > from ? to : to + DAY]
}

export function overlap(one: CalendarRate, other: CalendarRate) {
  const [[start, end], [from, to]] = [timesOf(one), timesOf(other)]
  return start < to && from < end
}

/** The rate that applies at a time. It may have started the evening before. */
function rateAt(rates: CalendarRate[], clock: number) {
  const minutes = (clock / MINUTE) % DAY
  const today = new Date(clock).getUTCDay() || 7
  const isOn = (rate: CalendarRate, day: number, at: number) => {
    const [from, to] = timesOf(rate)
    return rate.dows.includes(day) && from <= at && at < to
  }
  return rates.find(
    (rate) => isOn(rate, today, minutes) || isOn(rate, today - 1 || 7, minutes + DAY),
  )
}

/** The hourly price in each half hour of a booking. */
export const pricesByHalfHour = (
  hourly: number,
  rates: CalendarRate[],
  schedule: BookingSchedule[],
) =>
  schedule.flatMap(({ start, end }) => {
    const count = (clockTime(end) - clockTime(start)) / (HALF_HOUR * MINUTE)
    return Array.from({ length: Math.ceil(count) }, (_, half) => {
      const clock = clockTime(start) + half * HALF_HOUR * MINUTE
      return rateAt(rates, clock)?.hourly_rate ?? hourly
    })
  })
