import { randomUUID } from 'node:crypto'
import { TZDate } from '@date-fns/tz'
import { addMinutes } from 'date-fns'
import type { TakenTime } from './availability'
import { hoursOf, momentOf, scheduleOf } from './schedule'
import type { Booking } from './seed/bookings'
import { listingOfSpace } from './seed/listings'
import type { CalendarBlock, ServerState } from './state'

/** Splits a calendar block into days, in the time zone of the space. */
export function daysOfBlock({ spaceId, allDay, start, end }: CalendarBlock) {
  const timezone = listingOfSpace(spaceId)?.metro.timezone ?? 'UTC'
  const at = ({ date: { y, m, d }, time }: CalendarBlock['start'], hour: number) =>
    new TZDate(y, m - 1, d, allDay ? hour : (time?.h ?? hour), time?.m ?? 0, timezone)
  const [first, last] = [at(start, 0), at(end, 24)]
  const days: { start: TZDate; end: TZDate }[] = []
  for (let day = first; day < last; day = days[days.length - 1].end) {
    const midnight = new TZDate(day.getFullYear(), day.getMonth(), day.getDate() + 1, timezone)
    // The half hour after midnight can still be booked on this day: a block that ends there isn't split.
    days.push({ start: day, end: addMinutes(midnight, 30) < last ? midnight : last })
  }
  return days
}

/** Blocks the times of a booking that the host has declined or cancelled because the space isn't available. */
export function blockCalendar(state: ServerState, booking: Booking) {
  const blocks = scheduleOf(booking).map(({ start, end }) => ({
    groupId: randomUUID(),
    spaceId: `space-${booking.listing.id}`,
    summary: 'Not available',
    allDay: false,
    start,
    end,
  }))
  state.calendarBlocks.push(...blocks)
}

export const blockedTimes = (state: ServerState, spaceId: string): TakenTime[] =>
  state.calendarBlocks
    .filter((block) => block.spaceId === spaceId)
    .flatMap(daysOfBlock)
    .map(({ start, end }) => ({
      start,
      hours: hoursOf({ start: momentOf(start), end: momentOf(end) }),
    }))
