export const viewProfileDetails = {
  'view_profile_details.listing_sections.titles.event': 'Événement',
  'view_profile_details.listing_sections.titles.meeting': 'Réunion',
  'view_profile_details.listing_sections.titles.prod': 'Production',
  'view_profile_details.verifications.email': 'E-\u2060mail vérifié',
  'view_profile_details.verifications.phone': 'Téléphone vérifié',
  'view_profile_details.verifications.reviews.many': '{0} avis',
  'view_profile_details.verifications.reviews.one': '1 avis',
}
