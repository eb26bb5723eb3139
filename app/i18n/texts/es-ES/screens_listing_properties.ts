export const screensListingProperties = {
  'screens.listing_properties.row.about.amenities.title': 'Equipamiento',
  'screens.listing_properties.row.about.event_faq.restrooms.title': 'Aseos',
  'screens.listing_properties.row.about.instant_book.title': 'Reserva inmediata',
  'screens.listing_properties.row.about.production_faq.electrical.title': 'Electricidad',
  'screens.listing_properties.row.about.production_faq.lighting.title': 'Iluminación',
  'screens.listing_properties.row.about.production_faq.sound.title': 'Sonido',
  'screens.listing_properties.row.about.production_faq.space_access.title': 'Acceso al espacio',
  'screens.listing_properties.row.info_for_guests.parking.title': 'Aparcamiento',
  'screens.listing_properties.row.pricing.cleaning_fee.title': 'Gastos de limpieza',
  'screens.listing_properties.row.rules.cancellation_policy.title': 'Política de cancelación',
  'screens.listing_properties.row.rules.minimum_hours.display_value.plural': '{0} horas',
  'screens.listing_properties.section.about.title': 'El espacio',
}
