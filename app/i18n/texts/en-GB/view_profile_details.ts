export const viewProfileDetails = {
  'view_profile_details.verifications.email': 'Email verified',
  'view_profile_details.verifications.phone': 'Phone verified',
  'view_profile_details.verifications.reviews': '{0} reviews',
}
