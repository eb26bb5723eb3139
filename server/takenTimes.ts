import { subMinutes } from 'date-fns'
import type { BookingSchedule } from 'app/i18n/timeUtils'
import { isConfirmedState } from 'app/records/bookings/bookingStates'
import { isFreeAt, type TakenTime } from './availability'
import { blockedTimes } from './calendarBlocks'
import { clockTime, dayOf, hoursOf, toZonedDate, scheduleOf } from './schedule'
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

/** The minutes blocked before and after a day of a booking. The host can delete each of the two. */
export function buffersOf(state: ServerState, booking: Booking, index: number) {
  const { id, listing } = booking
  const days = scheduleOf(booking).map(dayOf)
  // A change of the booking may add an earlier day, or move the hours.
  const key = `${days[index]}-${index - days.indexOf(days[index])}`
  return ['before', 'after'].map((side) => {
    const groupId = `buffer-${id}-${key}-${side}`
    const isDeleted = state.deletedBuffers.has(groupId)
    return { groupId, minutes: isDeleted ? 0 : (state.bufferTimes.get(`space-${listing.id}`) ?? 0) }
  })
}

/** Times that guests can't book: other bookings with their buffers, and the host's calendar blocks. */
export const takenTimes = (
  state: ServerState,
  space: Space,
  exceptIds: string[] = [],
): TakenTime[] => [
  ...confirmedBookings(state, space, exceptIds).flatMap((booking) =>
    scheduleOf(booking).map((day, index) => {
      const [before, after] = buffersOf(state, booking, index)
      return {
        start: subMinutes(toZonedDate(day.start, booking.listing), before.minutes),
        hours: hoursOf(day) + (before.minutes + after.minutes) / 60,
      }
    }),
  ),
  ...blockedTimes(state, `space-${space.id}`),
]

/** The hours that these bookings have. */
export const ownTimes = (state: ServerState, space: Space, ids: string[]): TakenTime[] =>
  confirmedBookings(state, space, [])
    .filter(({ id }) => ids.includes(id))
    .flatMap((booking) =>
      scheduleOf(booking).map((day) => ({
        start: toZonedDate(day.start, booking.listing),
        hours: hoursOf(day),
      })),
    )

/** Whether a guest can book all these times, or change the booking `exceptId` to them. */
export function isFreeFor(
  state: ServerState,
  listing: Listing,
  schedule: BookingSchedule[],
  exceptId = '',
) {
  const taken = takenTimes(state, listing, [exceptId])
  const own = ownTimes(state, listing, [exceptId])
  return schedule.every((day) => isFreeAt(listing, taken, day, own))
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
