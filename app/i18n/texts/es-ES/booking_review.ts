export const bookingReview = {
  'booking_review.actions.snooze': 'Posponer, lo haré más tarde',
  'booking_review.actions.submit': 'Enviar reseña',
  'booking_review.sections.no_review_of_booking':
    'No tienes ninguna reseña pendiente de esta reserva.',
  'booking_review.sections.no_reviews': 'No tienes ninguna reseña pendiente.',
  'booking_review.sections.rate': 'Valora',
  'booking_review.sections.reviews_counter': '{0} de {1} reseñas',
  'booking_review.sections.share_experience': 'Comparte tu experiencia',
  'booking_review.sections.share_experience.error_message': 'Escribe tu respuesta',
  'booking_review.sections.snooze_banner.contact_support': 'contacta con soporte.',
  'booking_review.sections.snooze_banner.has_reached_limit':
    'Esta reseña ya no se puede posponer más. Complétala o ',
  'booking_review.titles.guest': 'Cliente',
  'booking_review.titles.host': 'Anfitrión',
  'booking_review.titles.review.guest': 'Valora a tu cliente',
  'booking_review.titles.review.guests': 'Valora a tus clientes',
  'booking_review.titles.review.host': 'Valora a tu anfitrión',
}
