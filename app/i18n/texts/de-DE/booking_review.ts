export const bookingReview = {
  'booking_review.actions.snooze': 'Später bewerten',
  'booking_review.actions.submit': 'Bewertung senden',
  'booking_review.sections.no_review_of_booking':
    'Du hast für diese Buchung keine Bewertung zu schreiben.',
  'booking_review.sections.no_reviews': 'Du hast keine Bewertungen zu schreiben.',
  'booking_review.sections.rate': 'Bewerten',
  'booking_review.sections.reviews_counter': '{0} von {1} Bewertungen',
  'booking_review.sections.share_experience': 'Teile deine Erfahrung',
  'booking_review.sections.share_experience.error_message': 'Bitte gib eine Antwort ein',
  'booking_review.sections.snooze_banner.contact_support': 'kontaktiere den Support.',
  'booking_review.sections.snooze_banner.has_reached_limit':
    'Diese Bewertung kann nicht weiter verschoben werden. Bitte schließe sie ab oder ',
  'booking_review.titles.guest': 'Gast',
  'booking_review.titles.host': 'Gastgeber',
  'booking_review.titles.review.guest': 'Bewerte deinen Gast',
  'booking_review.titles.review.guests': 'Bewerte deine Gäste',
  'booking_review.titles.review.host': 'Bewerte deinen Gastgeber',
}
