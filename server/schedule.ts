import { TZDate } from '@date-fns/tz'
import { addHours } from 'date-fns'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import type { Booking } from './seed/bookings'
import type { Listing } from './seed/listings'

export const HOUR = 3_600_000

type Moment = BookingSchedule['start']

export const momentOf = (date: Date): Moment => ({
  date: { y: date.getFullYear(), m: date.getMonth() + 1, d: date.getDate() },
  time: { h: date.getHours(), m: date.getMinutes() },
})

/** The space's local time as a timestamp for calculations. Ignores daylight saving, so every day has 24 hours. */
export const clockTime = ({ date, time }: Moment) =>
  Date.UTC(date.y, date.m - 1, date.d, time.h, time.m)

export const dayOf = ({ start: { date } }: BookingSchedule) => [date.y, date.m, date.d].join('-')

export const hoursOf = ({ start, end }: BookingSchedule) =>
  (clockTime(end) - clockTime(start)) / HOUR

/** The actual point in time, in the time zone of the space. */
export const toZonedDate = ({ date, time }: Moment, { metro }: Pick<Listing, 'metro'>) =>
  new TZDate(date.y, date.m - 1, date.d, time.h, time.m, metro.timezone)

/** The days of a booking, each with its start and its end. */
export const scheduleOf = ({ start, hours, schedule }: Booking): BookingSchedule[] =>
  schedule ?? [{ start: momentOf(start), end: momentOf(addHours(start, hours)) }]
