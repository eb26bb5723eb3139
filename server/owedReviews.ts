import { sideOf } from './sideOf'
import type { ServerState } from './state'

/** The past bookings that the user still has to review. */
export function owedReviewsOf(state: ServerState, userId: string) {
  return state.bookings.flatMap((booking) => {
    const side = sideOf(booking, userId)
    const review = side && booking.owedReviews?.[side]
    return review ? [{ booking, side, review }] : []
  })
}

/** Whether the user can't book because of a missing review that they haven't skipped. */
export const isBlockedByReview = (state: ServerState, userId: string) =>
  owedReviewsOf(state, userId).some(({ review }) => !review.isSkipped)
