import { priceOf } from './bookingPrice'
import { spendCredits } from './credits'
import type { Booking } from './seed/bookings'
import type { ServerState } from './state'

/** What a friend is given at once, and whoever has invited them once they have booked. */
export const REFERRAL_CREDIT = 50
const MIN_BOOKING = 150

/** The friend behind a referral that nobody made here is Theo. */
export function creatorOf(state: ServerState, referralId: string) {
  const creator = referralId.replace('referral-', '')
  return state.profiles.has(creator) ? creator : 'host-1'
}

export function welcomeFriend(state: ServerState, userId: string, referralId: string) {
  spendCredits(state, userId, -REFERRAL_CREDIT)
  state.invitedBy.set(userId, creatorOf(state, referralId))
}

/** For the first booking that is big enough. */
export function rewardReferrer(state: ServerState, booking: Booking) {
  const { guestId } = booking
  const referrer = state.invitedBy.get(guestId)
  if (!referrer || priceOf(booking).total <= MIN_BOOKING) return
  state.invitedBy.delete(guestId)
  state.friendsWhoBooked.set(referrer, (state.friendsWhoBooked.get(referrer) ?? 0) + 1)
  spendCredits(state, referrer, -REFERRAL_CREDIT)
}
