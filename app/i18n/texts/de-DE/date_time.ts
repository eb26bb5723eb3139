export const dateTime = {
  'date_time.modal.selected_time': 'Uhrzeit wählen',
  'date_time.navigation_header.select_date': 'Datum wählen',
  'date_time.navigation_header.title': 'Datum wählen',
}
