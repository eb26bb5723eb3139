export const favoritesScreen = {
  'favorites_screen.error.message': 'This listing is no longer available.',
  'favorites_screen.error.title': 'Listing unavailable',
}
