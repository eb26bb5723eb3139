export const screensListingProperties = {
  'screens.listing_properties.row.about.amenities.title': 'Équipements',
  'screens.listing_properties.row.about.event_faq.restrooms.title': 'Toilettes',
  'screens.listing_properties.row.about.instant_book.title': 'Réservation instantanée',
  'screens.listing_properties.row.about.production_faq.electrical.title': 'Électricité',
  'screens.listing_properties.row.about.production_faq.lighting.title': 'Éclairage',
  'screens.listing_properties.row.about.production_faq.sound.title': 'Son',
  'screens.listing_properties.row.about.production_faq.space_access.title': 'Accès au lieu',
  'screens.listing_properties.row.info_for_guests.parking.title': 'Stationnement',
  'screens.listing_properties.row.pricing.cleaning_fee.title': 'Frais de ménage',
  'screens.listing_properties.row.rules.cancellation_policy.title': 'Conditions d’annulation',
  'screens.listing_properties.row.rules.minimum_hours.display_value.plural': '{0} heures',
  'screens.listing_properties.section.about.title': 'À propos',
}
