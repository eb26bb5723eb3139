export const typeLocation = {
  'type_location.field.enter_your_activity': 'Aktivität eingeben',
  'type_location.field.enter_your_location': 'Ort eingeben',
  'type_location.field.header_title': 'Suche',
}
