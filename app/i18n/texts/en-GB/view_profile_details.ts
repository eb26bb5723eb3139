export const viewProfileDetails = {
  'view_profile_details.verifications.email': 'Email verified',
  'view_profile_details.verifications.phone': 'Phone verified',
}
