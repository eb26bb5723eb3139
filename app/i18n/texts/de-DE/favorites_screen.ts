export const favoritesScreen = {
  'favorites_screen.error.message': 'Dieses Inserat ist nicht mehr verfügbar.',
  'favorites_screen.error.title': 'Inserat nicht verfügbar',
}
