export const appComponent = {
  'app_component.error_search.adjust_your_filters_or_location': 'Cambia los filtros o la ubicación',
  'app_component.error_search.finding_suggestions': 'Buscando sugerencias...',
  'app_component.error_search.no_listings_found': 'No se han encontrado anuncios',
}
