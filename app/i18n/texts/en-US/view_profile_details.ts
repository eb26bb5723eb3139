export const viewProfileDetails = {
  'view_profile_details.listing_sections.titles.event': 'Event',
  'view_profile_details.listing_sections.titles.meeting': 'Meeting',
  'view_profile_details.listing_sections.titles.prod': 'Production',
  'view_profile_details.verifications.email': 'Email Verified',
  'view_profile_details.verifications.phone': 'Phone Verified',
  'view_profile_details.verifications.reviews.many': '{0} Reviews',
  'view_profile_details.verifications.reviews.one': '1 Review',
}
