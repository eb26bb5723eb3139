import type { PendingReview } from 'app/services/profile/profile'

/**
 * The reviews in the order in which the user is asked for them. The button of a booking opens the review of that
 * booking. If that isn't owed any more, it opens none: the user would take another host's for it.
 */
export function orderReviews(reviews: PendingReview[], bookingId?: string) {
  if (!bookingId) return reviews
  const isOfBooking = (review: PendingReview) => review.booking_id === bookingId
  if (!reviews.some(isOfBooking)) return []
  return [...reviews.filter(isOfBooking), ...reviews.filter((review) => !isOfBooking(review))]
}
