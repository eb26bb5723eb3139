export const dateTime = {
  'date_time.navigation_header.title': 'Sélectionner une date',
}
