/*
 * Tests which half-hour slots of a day are left once opening hours, bookings and passed time are
 * taken off. Slot 0 is 6:00 am and each hour adds two, so index 6 is 9:00 am and 24 is 6:00 pm.
 * The bookings lie on one fixed day, while the last test follows the clock.
 */
import { TZDate } from '@date-fns/tz'
import { getDayAvailability } from './availability'
import { createBookings } from './seed/bookings'
import { listings } from './seed/listings'
import { setToday } from './setToday'

setToday()

const findOpenDaily = (isEvent: boolean) =>
  listings.find(({ kind, closedOn }) => (kind.uses[0] === 'Event') === isEvent && !closedOn.length)
const [venue, studio] = [findOpenDaily(true)!, findOpenDaily(false)!]
const closed = listings.find(({ closedOn }) => closedOn.length)!

const zone = venue.metro.timezone
const booking = (hour: number, hours: number) => ({
  ...createBookings()[0],
  listing: venue,
  start: new TZDate(2030, 2, 10, hour, 0, zone),
  hours,
})
/**
 * `TZDate` counts months from 0 and `day` counts them from 1, so 2 there and 3 here both mean
 * March.
 */
const day = { year: 2030, month: 3, day: 10 }
const free = (slots: { time: string; available: boolean }[]) =>
  slots.filter(({ available }) => available).map(({ time }) => time)

// Daylight saving time begins on `day`.
test('a booking takes its own hours, also past midnight, and leaves the others', () => {
  const { bookedTimes, starts, ends } = getDayAvailability(
    venue,
    [booking(20, 4.5), booking(10, 2)],
    day,
  )
  expect(bookedTimes).toEqual(['10:00 am - 12:00 pm', '8:00 pm - 12:30 am*'])
  const open = free(starts())
  expect([open.at(0), open.at(-1)]).toEqual(['6:00 am', '7:00 pm'])
  // A start needs a free hour after it: 9:30 am would run into the booking at 10:00 am.
  expect(open.slice(6, 9)).toEqual(['9:00 am', '12:00 pm', '12:30 pm'])
  // From 9:00 am on there is an hour left, from 6:00 pm two.
  expect(free(ends(6))).toEqual(['10:00 am'])
  // 6:30 pm is too short a booking. 8:00 pm still fits, because an end may touch the start of the
  // next booking.
  expect(free(ends(24))).toEqual(['7:00 pm', '7:30 pm', '8:00 pm'])
  expect(getDayAvailability(venue, [booking(6, 18.5)], day)).toMatchObject({ isFullyBooked: true })
  // Hosts can block any time, not only whole slots.
  const odd = { start: new TZDate(2030, 2, 10, 10, 18, zone), hours: 1 }
  // 10:18 am is slot 8.6 and the end is 10.6, which are rounded outwards to 8 and 11.
  expect(getDayAvailability(venue, [odd], day).bookedTimes).toEqual(['10:00 am - 11:30 am'])
})

test('a space is free within its opening hours', () => {
  const starts = free(getDayAvailability(studio, [], day).starts())
  expect([starts.at(0), starts.at(-1)]).toEqual(['8:00 am', '9:00 pm'])
  // 10 March 2030 is a Sunday, so adding a weekday number, 0 for Sunday, gives the date of that
  // weekday.
  const sunday = 10 + closed.closedOn[0]
  expect(free(getDayAvailability(closed, [], { ...day, day: sunday }).starts())).toEqual([])
})

test('times that have passed in the time zone of the space are not available', () => {
  const now = new TZDate(Date.now(), venue.metro.timezone)
  const [year, month, today] = [now.getFullYear(), now.getMonth() + 1, now.getDate()]
  const left = getDayAvailability(venue, [], { year, month, day: today }).starts()
  const later = left.filter(({ available }) => available).length
  const minutes = now.getHours() * 60 + now.getMinutes()
  // A slot that starts right now has passed too: at 9:00 am the first one left is 9:30 am.
  expect(later).toBe(left.filter(({ time_index }) => 360 + time_index * 30 > minutes).length)
  expect(
    free(getDayAvailability(venue, [], { year: year - 1, month, day: today }).starts()),
  ).toEqual([])
})
