export const typeLocation = {
  'type_location.field.enter_your_activity': 'Enter your activity',
  'type_location.field.enter_your_location': 'Enter your location',
  'type_location.field.header_title': 'Search',
}
