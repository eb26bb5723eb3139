import { TZDate } from '@date-fns/tz'
import { getTimePickerIndexForHM, timeSlotTable } from 'app/i18n/timeSlots'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import { hoursOf } from './schedule'
import type { Booking } from './seed/bookings'
import type { Listing } from './seed/listings'

const SLOTS_PER_HOUR = 2
const LAST_SLOT = timeSlotTable.length - 1

/** A date in the time zone of the space. `month` starts at 1. */
type Day = { year: number; month: number; day: number }

/** A booking, or a time that the host has blocked. */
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

/** The slots that a booking takes on its first day, including those that it covers only in part. */
function takenRange({ start, hours }: TakenTime): Range {
  const from = (start.getHours() + start.getMinutes() / 60) * SLOTS_PER_HOUR - slotsBeforeFirst
  const to = Math.ceil(from + hours * SLOTS_PER_HOUR)
  const clampToDay = (slot: number) => Math.min(Math.max(slot, 0), LAST_SLOT)
  return { from: clampToDay(Math.floor(from)), to: clampToDay(to) }
}

/** What the others leave of a range. */
const cutOut = (range: Range, others: Range[]) =>
  others.reduce(
    (left, other) =>
      left
        .flatMap(({ from, to }) => [
          { from, to: Math.min(to, other.from) },
          { from: Math.max(from, other.to), to },
        ])
        .filter(({ from, to }) => from < to),
    [range],
  )

const slotsBeforeFirst = timeSlotTable[0].h * SLOTS_PER_HOUR

const isOn = ({ start }: TakenTime, { year, month, day }: Day) =>
  start.getFullYear() === year && start.getMonth() + 1 === month && start.getDate() === day

/** How many slots of a day have passed, in the time zone of the space. */
function passedSlots({ metro }: Listing, { year, month, day }: Day) {
  const now = new TZDate(Date.now(), metro.timezone)
  const isPast = new TZDate(year, month - 1, day + 1, metro.timezone) <= now
  if (isPast) return LAST_SLOT + 1
  if (now.getFullYear() !== year || now.getMonth() + 1 !== month || now.getDate() !== day) return 0
  const halfHours = now.getHours() * SLOTS_PER_HOUR + Math.floor(now.getMinutes() / 30)
  return Math.max(halfHours - slotsBeforeFirst + 1, 0)
}

/**
 * The availability of a space on one day. `bookings` are its taken times on any day. `own` are the hours of a booking
 * that is being changed: it keeps them, even if they have been blocked or closed since.
 */
export function getDayAvailability(
  listing: Listing,
  bookings: TakenTime[],
  day: Day,
  own: TakenTime[] = [],
) {
  const open = openRange(listing, day)
  const rangesOf = (times: TakenTime[]) =>
    times
      .filter((time) => isOn(time, day))
      .map(takenRange)
      // A booking that ends before the first slot takes none.
      .filter(({ from, to }) => from < to)
  const [taken, kept] = [bookings, own].map(rangesOf)
  const passed = passedSlots(listing, day)

  const isIn = (slot: number) => (range: Range) => range.from <= slot && slot < range.to
  const isOpen = (slot: number) => !!open && isIn(slot)(open)
  const unavailable = timeSlotTable
    .map(({ time_index }) => time_index)
    .filter((slot) => !kept.some(isIn(slot)) && (!isOpen(slot) || taken.some(isIn(slot))))

  const isFree = (from: number, to: number) =>
    passed <= from && !unavailable.some((slot) => from <= slot && slot < to)

  const slot = (index: number, available: boolean) => {
    const { time, overnight } = timeSlotTable[index]
    return { time: time.replace('*', ''), time_index: index, available, overnight }
  }
  const canStart = (index: number) => isFree(index, index + SLOTS_PER_HOUR)
  const starts = timeSlotTable.slice(0, -SLOTS_PER_HOUR).map((_, index) => index)

  return {
    // A booking's hours are its own, also where the host has blocked them.
    bookedTimes: taken
      .flatMap((range, index) => cutOut(range, taken.slice(0, index)))
      .sort((a, b) => a.from - b.from)
      .map(({ from, to }) => [from, to].map((index) => timeSlotTable[index].time).join(' - ')),
    isFullyBooked: taken.length > 0 && !starts.some(canStart),
    openingText: openingText(listing, weekdayOf(day)),
    /** Whether the time between two slots is free. */
    isFree,
    /** The minimum booking is one hour. */
    starts: () => starts.map((index) => slot(index, canStart(index))),
    ends: (start: number) =>
      timeSlotTable
        .map((_, index) => index)
        .filter((index) => index > start)
        .map((index) => slot(index, index >= start + SLOTS_PER_HOUR && isFree(start, index))),
  }
}

/** Whether a guest can book these hours. They must start and end on slots of a single day. */
export function isFreeAt(
  listing: Listing,
  taken: TakenTime[],
  hours: BookingSchedule,
  own?: TakenTime[],
) {
  const { date, time } = hours.start
  const [from = NaN, to = NaN] = [time, hours.end.time].map(getTimePickerIndexForHM)
  const isOneDay = to - from === hoursOf(hours) * SLOTS_PER_HOUR
  const day = { year: date.y, month: date.m, day: date.d }
  return isOneDay && getDayAvailability(listing, taken, day, own).isFree(from, to)
}
