import { cents } from './bookingPrice'
import type { Booking } from './seed/bookings'
import type { ServerState } from './state'

export const creditsOf = (state: ServerState, userId: string) => state.credits.get(userId) ?? 0

/** With less than nothing they are given back. False when another payment has taken them meanwhile. */
export function spendCredits(state: ServerState, userId: string, amount: number) {
  const owned = creditsOf(state, userId)
  if (amount > owned) return false
  state.credits.set(userId, cents(owned - amount))
  return true
}

/** What credits have paid of something that never came about, or came about otherwise, returns. */
export function returnCredits(state: ServerState, booking: Booking) {
  spendCredits(state, booking.guestId, -(booking.credits ?? 0))
  booking.credits = 0
}

/** How credits and a card share a sum: credits pay as much of it as is wished, where there are so many. */
export function shareWithCredits(
  state: ServerState,
  userId: string | undefined,
  sum: number,
  wished = 0,
) {
  const usable = userId ? Math.min(creditsOf(state, userId), sum) : 0
  const credits = Math.min(wished, usable)
  return { usable, credits, due: cents(sum - credits) }
}
