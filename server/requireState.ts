import { throwHttpError } from './httpErrors'
import type { Booking } from './seed/bookings'

/** For what can be done in some states alone: the other side may have been quicker. */
export function requireState({ state }: Booking, ...states: string[]) {
  if (!states.includes(state)) throwHttpError(409, 'This booking has changed in the meantime')
}
