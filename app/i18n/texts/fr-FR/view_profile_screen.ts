/**
 * Holds the French review button, verification title and sign-up label, whose colon leads into a
 * value.
 */
export const viewProfileScreen = {
  'view_profile_screen.buttons.view_reviews': 'Voir les avis',
  'view_profile_screen.sections.profile_info.joined_label': 'Inscription :',
  'view_profile_screen.sections.verification.title': 'Vérification',
}
