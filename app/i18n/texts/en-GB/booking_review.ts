export const bookingReview = {
  'booking_review.actions.submit': 'Submit review',
  'booking_review.titles.review.host': 'Rate your host',
}
