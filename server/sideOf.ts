import type { Booking, Side } from './seed/bookings'

/** Whether the user is the host or the guest of a booking. Undefined for anyone else. */
export const sideOf = ({ guestId, listing }: Booking, userId?: string): Side | undefined =>
  listing.ownerId === userId ? 'HOST' : guestId === userId ? 'GUEST' : undefined
