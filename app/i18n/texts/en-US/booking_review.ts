export const bookingReview = {
  'booking_review.actions.snooze': 'Snooze, I’ll do this later',
  'booking_review.actions.submit': 'Submit Review',
  'booking_review.sections.no_review_of_booking': 'You have no review to write for this booking.',
  'booking_review.sections.no_reviews': 'You have no reviews to write.',
  'booking_review.sections.rate': 'Rate',
  'booking_review.sections.reviews_counter': '{0} of {1} reviews',
  'booking_review.sections.share_experience': 'Share your experience',
  'booking_review.sections.share_experience.error_message': 'Please fill in your response',
  'booking_review.sections.snooze_banner.contact_support': 'contact support for help.',
  'booking_review.sections.snooze_banner.has_reached_limit':
    'This review has reached its snooze limit. Please complete or ',
  'booking_review.titles.guest': 'Guest',
  'booking_review.titles.host': 'Host',
  'booking_review.titles.review.guest': 'Review your guest',
  'booking_review.titles.review.guests': 'Review your guests',
  'booking_review.titles.review.host': 'Rate your Host',
}
