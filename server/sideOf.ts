import type { Booking, Side } from './seed/bookings'

/** The side on which the user stands, if on any. */
export const sideOf = ({ guestId, listing }: Booking, userId?: string): Side | undefined =>
  listing.ownerId === userId ? 'HOST' : guestId === userId ? 'GUEST' : undefined
