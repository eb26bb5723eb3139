export const appComponent = {
  'app_component.error_search.adjust_your_filters_or_location': 'Adjust your filters or location',
  'app_component.error_search.finding_suggestions': 'Finding suggestions...',
  'app_component.error_search.no_listings_found': 'No listings found',
}
