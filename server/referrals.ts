import { priceOf } from './bookingPrice'
import { spendCredits } from './credits'
import type { Booking } from './seed/bookings'
import type { ServerState } from './state'

/** Credits for a referred friend at once, and for the referrer after the friend's first booking. */
export const REFERRAL_CREDIT = 50
const MIN_BOOKING = 150

/** The user who created a referral. Unknown referrals belong to Theo (host-1). */
export function creatorOf(state: ServerState, referralId: string) {
  const creator = referralId.replace('referral-', '')
  return state.profiles.has(creator) ? creator : 'host-1'
}

export function welcomeFriend(state: ServerState, userId: string, referralId: string) {
  spendCredits(state, userId, -REFERRAL_CREDIT)
  state.invitedBy.set(userId, creatorOf(state, referralId))
}

/** Rewards the referrer of a guest, once, for the first booking above the minimum. */
export function rewardReferrer(state: ServerState, booking: Booking) {
  const { guestId } = booking
  const referrer = state.invitedBy.get(guestId)
  if (!referrer || priceOf(booking).total <= MIN_BOOKING) return
  state.invitedBy.delete(guestId)
  state.friendsWhoBooked.set(referrer, (state.friendsWhoBooked.get(referrer) ?? 0) + 1)
  spendCredits(state, referrer, -REFERRAL_CREDIT)
}
