export const favoritesScreen = {
  'favorites_screen.error.message': 'Este anuncio ya no está disponible.',
  'favorites_screen.error.title': 'Anuncio no disponible',
}
