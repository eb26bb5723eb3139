export const filter = {
  'filter.attendees.options.any_amount': 'Cualquier número',
  'filter.button.no_spaces': 'Sin resultados exactos',
  'filter.button.view_space': 'Ver {0} espacio',
  'filter.button.view_spaces': 'Ver {0} espacios',
  'filter.keywords.placeholder': 'Busca por palabra clave',
  'filter.title.amenities': 'Equipamiento',
  'filter.title.attendees': 'Asistentes',
  'filter.title.interior_spaces': 'Espacios interiores',
  'filter.title.outdoor_spaces': 'Espacios exteriores',
  'filter.title.space_type': 'Tipo de espacio',
  'filter.title.style': 'Estilo',
}
