import { subMinutes } from 'date-fns'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import { isFreeAt, type TakenTime } from './availability'
import { blockedTimes } from './calendarBlocks'
import { clockTime, hoursOf, momentAt, scheduleOf } from './schedule'
import type { Booking } from './seed/bookings'
import type { Listing } from './seed/listings'
import type { ServerState } from './state'

/** A booking stands while a change of it waits for its answer, and while its second payment is overdue. */
const standing = [
  'ACTIVE',
  'GUEST_UPDATE_REQUESTED',
  'HOST_UPDATE_REQUESTED',
  'SETTLE_BALANCE_REQUIRED',
  'EXECUTED',
]

export const isStanding = ({ state }: Booking) => standing.includes(state)

type Space = Pick<Listing, 'id'>

const standingBookings = (state: ServerState, { id }: Space, exceptIds: string[]) =>
  state.bookings.filter(
    (booking) =>
      booking.listing.id === id && isStanding(booking) && !exceptIds.includes(booking.id),
  )

/** How many minutes its host keeps free before and after a booking. */
export const bufferOf = (state: ServerState, { id, listing }: Booking) =>
  state.deletedBuffers.has(`buffer-${id}`) ? 0 : (state.bufferTimes.get(`space-${listing.id}`) ?? 0)

/** What no guest can book: the other bookings with the time around them, and what the host keeps free. */
export const takenTimes = (
  state: ServerState,
  space: Space,
  exceptIds: string[] = [],
): TakenTime[] => [
  ...standingBookings(state, space, exceptIds).flatMap((booking) => {
    const buffer = bufferOf(state, booking)
    return scheduleOf(booking).map((day) => ({
      start: subMinutes(momentAt(day.start, booking.listing), buffer),
      hours: hoursOf(day) + buffer / 30,
    }))
  }),
  ...blockedTimes(state, `space-${space.id}`),
]

/** Whether the calendar of a space lets a guest book these days. */
export function isFreeFor(
  state: ServerState,
  listing: Listing,
  schedule: BookingSchedule[],
  exceptId = '',
) {
  const taken = takenTimes(state, listing, [exceptId])
  return schedule.every((day) => isFreeAt(listing, taken, day))
}

/** Whether another booking stands at that time. A host may give away what else is kept free. */
export function isBookedTwice(state: ServerState, booking: Booking) {
  const others = standingBookings(state, booking.listing, [booking.id]).flatMap(scheduleOf)
  return scheduleOf(booking).some((day) =>
    others.some(
      (other) =>
        clockTime(other.start) < clockTime(day.end) && clockTime(day.start) < clockTime(other.end),
    ),
  )
}
