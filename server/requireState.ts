import { throwHttpError } from './httpErrors'
import type { Booking } from './seed/bookings'

/** Throws a 409 unless the booking is in one of these states: the other side may have changed it. */
export function requireState({ state }: Booking, ...states: string[]) {
  if (!states.includes(state)) throwHttpError(409, 'This booking has changed in the meantime')
}
