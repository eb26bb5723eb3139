export const dateTime = {
  'date_time.modal.selected_time': 'Select time',
  'date_time.navigation_header.select_date': 'Select date',
  'date_time.navigation_header.title': 'Select date',
}
