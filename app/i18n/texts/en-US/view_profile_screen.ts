export const viewProfileScreen = {
  'view_profile_screen.buttons.view_reviews': 'View Reviews',
  'view_profile_screen.sections.profile_info.joined_label': 'Joined',
  'view_profile_screen.sections.verification.title': 'Verification',
}
