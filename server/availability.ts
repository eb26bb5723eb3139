import { TZDate } from '@date-fns/tz'
import { getTimePickerIndexForHM, timeSlotTable } from 'app/i18n/timeSlots'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import { hoursOf } from './schedule'
import type { Booking } from './seed/bookings'
import type { Listing } from './seed/listings'

const SLOTS_PER_HOUR = 2
const LAST_SLOT = timeSlotTable.length - 1

/** A day of the space's own calendar, its month counted from 1. */
type Day = { year: number; month: number; day: number }

/** A booking, or a time that the host keeps free. */
export type TakenTime = Pick<Booking, 'start' | 'hours'>

type Range = { from: number; to: number }

const opensAllDay = ({ kind }: Listing) => kind.uses[0] === 'Event'

/** The opening hours of a weekday, 0 for Sunday, as hosts write them. */
export function openingText(listing: Listing, weekday: number) {
  if (listing.closedOn.includes(weekday)) return 'Closed'
  return opensAllDay(listing) ? 'All day' : '8:00 am - 10:00 pm'
}

const slotAt = (hour: number) => timeSlotTable.findIndex(({ h, m }) => h === hour && m === 0)

const weekdayOf = ({ year, month, day }: Day) =>
  new Date(Date.UTC(year, month - 1, day)).getUTCDay()

function openRange(listing: Listing, day: Day): Range | undefined {
  if (listing.closedOn.includes(weekdayOf(day))) return undefined
  return opensAllDay(listing) ? { from: 0, to: LAST_SLOT } : { from: slotAt(8), to: slotAt(22) }
}

/** The slots that a booking takes of the day on which it begins, those that it only touches included. */
function takenRange({ start, hours }: TakenTime): Range {
  const from = (start.getHours() + start.getMinutes() / 60) * SLOTS_PER_HOUR - slotsBeforeFirst
  const to = Math.ceil(from + hours * SLOTS_PER_HOUR)
  const inDay = (slot: number) => Math.min(Math.max(slot, 0), LAST_SLOT)
  return { from: inDay(Math.floor(from)), to: inDay(to) }
}

const slotsBeforeFirst = timeSlotTable[0].h * SLOTS_PER_HOUR

const isOn = ({ start }: TakenTime, { year, month, day }: Day) =>
  start.getFullYear() === year && start.getMonth() + 1 === month && start.getDate() === day

/** The slots of today that are over, by the clock on the space's wall. */
function passedSlots({ metro }: Listing, { year, month, day }: Day) {
  const now = new TZDate(Date.now(), metro.timezone)
  const isPast = new TZDate(year, month - 1, day + 1, metro.timezone) <= now
  if (isPast) return LAST_SLOT + 1
  if (now.getFullYear() !== year || now.getMonth() + 1 !== month || now.getDate() !== day) return 0
  const halfHours = now.getHours() * SLOTS_PER_HOUR + Math.floor(now.getMinutes() / 30)
  return Math.max(halfHours - slotsBeforeFirst + 1, 0)
}

/** A space's free time on one day. `bookings` are those that take its time. */
export function readDay(listing: Listing, bookings: TakenTime[], day: Day) {
  const open = openRange(listing, day)
  // What ends in the early morning takes nothing that can be booked.
  const taken = bookings
    .filter((booking) => isOn(booking, day))
    .map(takenRange)
    .filter(({ from, to }) => from < to)
  const passed = passedSlots(listing, day)

  const isFree = (from: number, to: number) =>
    !!open &&
    open.from <= from &&
    to <= open.to &&
    passed <= from &&
    !taken.some((range) => from < range.to && range.from < to)

  const slot = (index: number, available: boolean) => {
    const { time, overnight } = timeSlotTable[index]
    return { time: time.replace('*', ''), time_index: index, available, overnight }
  }
  const canStart = (index: number) => isFree(index, index + SLOTS_PER_HOUR)
  const starts = timeSlotTable.slice(0, -SLOTS_PER_HOUR).map((_, index) => index)

  return {
    bookedTimes: taken
      .sort((a, b) => a.from - b.from)
      .map(({ from, to }) => [from, to].map((index) => timeSlotTable[index].time).join(' - ')),
    isFullyBooked: taken.length > 0 && !starts.some(canStart),
    openingText: openingText(listing, weekdayOf(day)),
    /** Between two slots. */
    isFree,
    /** A booking takes an hour at least. */
    starts: () => starts.map((index) => slot(index, canStart(index))),
    ends: (start: number) =>
      timeSlotTable
        .map((_, index) => index)
        .filter((index) => index > start)
        .map((index) => slot(index, index >= start + SLOTS_PER_HOUR && isFree(start, index))),
  }
}

/** Whether a guest can have these hours of a day, as its calendar shows them. */
export function isFreeAt(listing: Listing, taken: TakenTime[], hours: BookingSchedule) {
  const { date, time } = hours.start
  const [from = NaN, to = NaN] = [time, hours.end.time].map(getTimePickerIndexForHM)
  const isOneDay = to - from === hoursOf(hours) * SLOTS_PER_HOUR
  const day = { year: date.y, month: date.m, day: date.d }
  return isOneDay && readDay(listing, taken, day).isFree(from, to)
}
