export const viewProfileDetails = {
  'view_profile_details.listing_sections.titles.event': 'Evento',
  'view_profile_details.listing_sections.titles.meeting': 'Reunión',
  'view_profile_details.listing_sections.titles.prod': 'Producción',
  'view_profile_details.verifications.email': 'Correo verificado',
  'view_profile_details.verifications.phone': 'Teléfono verificado',
  'view_profile_details.verifications.reviews.many': '{0} reseñas',
  'view_profile_details.verifications.reviews.one': '1 reseña',
}
