export const viewProfileScreen = {
  'view_profile_screen.buttons.view_reviews': 'Ver reseñas',
  'view_profile_screen.sections.profile_info.joined_label': 'En Corvantia desde',
  'view_profile_screen.sections.verification.title': 'Verificación',
}
