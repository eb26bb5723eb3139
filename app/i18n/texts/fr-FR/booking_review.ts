export const bookingReview = {
  'booking_review.actions.snooze': 'Reporter, je le ferai plus tard',
  'booking_review.actions.submit': 'Envoyer l’avis',
  'booking_review.sections.no_review_of_booking':
    'Vous n’avez aucun avis à rédiger pour cette réservation.',
  'booking_review.sections.no_reviews': 'Vous n’avez aucun avis à rédiger.',
  'booking_review.sections.rate': 'Noter',
  'booking_review.sections.reviews_counter': '{0} avis sur {1}',
  'booking_review.sections.share_experience': 'Racontez votre expérience',
  'booking_review.sections.share_experience.error_message': 'Veuillez saisir votre réponse',
  'booking_review.sections.snooze_banner.contact_support': 'contactez l’assistance.',
  'booking_review.sections.snooze_banner.has_reached_limit':
    'Cet avis ne peut plus être reporté. Veuillez le terminer ou ',
  'booking_review.titles.guest': 'Client',
  'booking_review.titles.host': 'Hôte',
  'booking_review.titles.review.guest': 'Évaluez votre client',
  'booking_review.titles.review.guests': 'Évaluez vos clients',
  'booking_review.titles.review.host': 'Évaluez votre hôte',
}
