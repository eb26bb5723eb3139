import { roundToCents } from './bookingPrice'
import type { Booking } from './seed/bookings'
import type { ServerState } from './state'

export const creditsOf = (state: ServerState, userId: string) => state.credits.get(userId) ?? 0

/** A negative amount gives credits back. False if the balance is too low, for example after another payment. */
export function spendCredits(state: ServerState, userId: string, amount: number) {
  const owned = creditsOf(state, userId)
  if (amount > owned) return false
  state.credits.set(userId, roundToCents(owned - amount))
  return true
}

/** Gives back the credits of a booking that was never confirmed, or whose terms an offer has replaced. */
export function returnCredits(state: ServerState, booking: Booking) {
  spendCredits(state, booking.guestId, -(booking.credits ?? 0))
  booking.credits = 0
}

/** Splits a sum between credits and a card. Credits pay the `requested` amount, up to the balance and the sum. */
export function calculateCredits(
  state: ServerState,
  userId: string | undefined,
  sum: number,
  requested = 0,
) {
  const usable = userId ? Math.min(creditsOf(state, userId), sum) : 0
  const credits = Math.min(requested, usable)
  return { usable, credits, due: roundToCents(sum - credits) }
}
