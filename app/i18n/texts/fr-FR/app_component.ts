export const appComponent = {
  'app_component.error_search.adjust_your_filters_or_location':
    'Modifiez vos filtres ou l’emplacement',
  'app_component.error_search.finding_suggestions': 'Recherche de suggestions...',
  'app_component.error_search.no_listings_found': 'Aucune annonce trouvée',
}
