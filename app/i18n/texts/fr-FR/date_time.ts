export const dateTime = {
  'date_time.modal.selected_time': 'Sélectionner une heure',
  'date_time.navigation_header.select_date': 'Sélectionner une date',
  'date_time.navigation_header.title': 'Sélectionner une date',
}
