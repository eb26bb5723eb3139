export const viewProfileScreen = {
  'view_profile_screen.buttons.view_reviews': 'Bewertungen ansehen',
  'view_profile_screen.sections.profile_info.joined_label': 'Mitglied seit',
  'view_profile_screen.sections.verification.title': 'Verifizierung',
}
