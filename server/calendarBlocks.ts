import { TZDate } from '@date-fns/tz'
import { addDays, addMinutes, differenceInMinutes } from 'date-fns'
import { randomUUID } from 'node:crypto'
import type { TakenTime } from './availability'
import { scheduleOf } from './schedule'
import type { Booking } from './seed/bookings'
import { listingOfSpace } from './seed/listings'
import type { CalendarBlock, ServerState } from './state'

const FIRST_HOUR = 6
const LAST_HOUR = 24

/** The part of each day that a block takes, on the clock of the space. */
export function daysOfBlock({ spaceId, allDay, start, end }: CalendarBlock) {
  const timezone = listingOfSpace(spaceId)?.metro.timezone ?? 'UTC'
  const at = ({ date: { y, m, d }, time }: CalendarBlock['start'], hour: number) =>
    new TZDate(y, m - 1, d, allDay ? hour : (time?.h ?? hour), time?.m ?? 0, timezone)
  const [first, last] = [at(start, FIRST_HOUR), at(end, LAST_HOUR)]
  const days: { start: TZDate; end: TZDate }[] = []
  for (let day = first; day < last;) {
    const evening = new TZDate(
      day.getFullYear(),
      day.getMonth(),
      day.getDate(),
      LAST_HOUR,
      0,
      timezone,
    )
    // The last half hour that can be booked follows midnight.
    days.push({ start: day, end: addMinutes(evening, 30) < last ? evening : last })
    const next = addDays(day, 1)
    day = new TZDate(next.getFullYear(), next.getMonth(), next.getDate(), FIRST_HOUR, 0, timezone)
  }
  return days
}

/** Whoever declines a booking because the space isn't free means everybody else, too. */
export function keepFree(state: ServerState, booking: Booking) {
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

/** Nobody can book what the host keeps free. */
export const blockedTimes = (state: ServerState, spaceId: string): TakenTime[] =>
  state.calendarBlocks
    .filter((block) => block.spaceId === spaceId)
    .flatMap(daysOfBlock)
    .map(({ start, end }) => ({ start, hours: differenceInMinutes(end, start) / 60 }))
