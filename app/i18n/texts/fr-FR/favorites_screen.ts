export const favoritesScreen = {
  'favorites_screen.error.message': 'Cette annonce n’est plus disponible.',
  'favorites_screen.error.title': 'Annonce indisponible',
}
