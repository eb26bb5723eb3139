import type { Context } from 'hono'
import type { Booking, Side } from './seed/bookings'
import { signedInId } from './session'
import type { ServerState } from './state'

export const sideOf = ({ guestId, listing }: Booking, userId?: string): Side | undefined =>
  listing.ownerId === userId ? 'HOST' : guestId === userId ? 'GUEST' : undefined

/** The booking that the address names, with the side on which the user stands. */
export function findOwnBooking(c: Context, state: ServerState) {
  const booking = state.bookings.find(({ id }) => id === c.req.param('id'))
  const side = booking && sideOf(booking, signedInId(c, state))
  return side && { booking, side }
}
