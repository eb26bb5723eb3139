export const typeLocation = {
  'type_location.field.enter_your_activity': 'Escribe tu actividad',
  'type_location.field.enter_your_location': 'Escribe tu ubicación',
  'type_location.field.header_title': 'Buscar',
}
