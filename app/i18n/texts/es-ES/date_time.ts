export const dateTime = {
  'date_time.modal.selected_time': 'Elegir hora',
  'date_time.navigation_header.select_date': 'Elegir fecha',
  'date_time.navigation_header.title': 'Elegir fecha',
}
