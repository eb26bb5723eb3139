import type { Booking, Side } from './seed/bookings'
import type { ServerState } from './state'

const sideOf = ({ guestId, listing }: Booking, userId?: string): Side | undefined =>
  guestId === userId ? 'GUEST' : listing.ownerId === userId ? 'HOST' : undefined

/** The past bookings that the user still has to review. */
export function reviewsOf(state: ServerState, userId: string) {
  return state.bookings.flatMap((booking) => {
    const side = sideOf(booking, userId)
    const review = side && booking.owedReviews?.[side]
    return review ? [{ booking, side, review }] : []
  })
}

/** Whether a review that wasn't put off keeps the user from booking. */
export const isBlockedByReview = (state: ServerState, userId: string) =>
  reviewsOf(state, userId).some(({ review }) => !review.isPutOff)
