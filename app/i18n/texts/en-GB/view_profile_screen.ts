export const viewProfileScreen = {
  'view_profile_screen.buttons.view_reviews': 'View reviews',
}
