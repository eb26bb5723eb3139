export const viewProfileDetails = {
  'view_profile_details.listing_sections.titles.event': 'Event',
  'view_profile_details.listing_sections.titles.meeting': 'Besprechung',
  'view_profile_details.listing_sections.titles.prod': 'Produktion',
  'view_profile_details.verifications.email': 'E-\u2060Mail bestätigt',
  'view_profile_details.verifications.phone': 'Telefon bestätigt',
  'view_profile_details.verifications.reviews.many': '{0} Bewertungen',
  'view_profile_details.verifications.reviews.one': '1 Bewertung',
}
