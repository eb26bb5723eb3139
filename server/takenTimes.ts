import { subMinutes } from 'date-fns'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import { isConfirmedState } from 'app/records/bookings/bookingStates'
import { isFreeAt, type TakenTime } from './availability'
import { blockedTimes } from './calendarBlocks'
import { clockTime, hoursOf, toZonedDate, scheduleOf } from './schedule'
import type { Booking } from './seed/bookings'
import type { Listing } from './seed/listings'
import type { ServerState } from './state'

export const isConfirmed = ({ state }: Booking) => isConfirmedState(state)

type Space = Pick<Listing, 'id'>

const confirmedBookings = (state: ServerState, { id }: Space, exceptIds: string[]) =>
  state.bookings.filter(
    (booking) =>
      booking.listing.id === id && isConfirmed(booking) && !exceptIds.includes(booking.id),
  )

/** Minutes blocked before and after a booking. */
export const bufferOf = (state: ServerState, { id, listing }: Booking) =>
  state.deletedBuffers.has(`buffer-${id}`) ? 0 : (state.bufferTimes.get(`space-${listing.id}`) ?? 0)

/** Times that guests can't book: other bookings with their buffers, and the host's calendar blocks. */
export const takenTimes = (
  state: ServerState,
  space: Space,
  exceptIds: string[] = [],
): TakenTime[] => [
  ...confirmedBookings(state, space, exceptIds).flatMap((booking) => {
    const buffer = bufferOf(state, booking)
    return scheduleOf(booking).map((day) => ({
      start: subMinutes(toZonedDate(day.start, booking.listing), buffer),
      hours: hoursOf(day) + buffer / 30,
    }))
  }),
  ...blockedTimes(state, `space-${space.id}`),
]

/** Whether a guest can book all these times. */
export function isFreeFor(
  state: ServerState,
  listing: Listing,
  schedule: BookingSchedule[],
  exceptId = '',
) {
  const taken = takenTimes(state, listing, [exceptId])
  return schedule.every((day) => isFreeAt(listing, taken, day))
}

/** Whether another confirmed booking overlaps. The host may override buffers and calendar blocks. */
export function isDoubleBooked(state: ServerState, booking: Booking) {
  const others = confirmedBookings(state, booking.listing, [booking.id]).flatMap(scheduleOf)
  return scheduleOf(booking).some((day) =>
    others.some(
      (other) =>
        clockTime(other.start) < clockTime(day.end) && clockTime(day.start) < clockTime(other.end),
    ),
  )
}
