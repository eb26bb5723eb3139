export const appComponent = {
  'app_component.error_search.adjust_your_filters_or_location':
    'Passe deine Filter oder den Ort an',
  'app_component.error_search.finding_suggestions': 'Vorschläge werden gesucht...',
  'app_component.error_search.no_listings_found': 'Keine Inserate gefunden',
}
