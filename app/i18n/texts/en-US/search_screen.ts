export const searchScreen = {
  'search_screen.results.suggest_full_service_filter.button': 'Explore now',
  'search_screen.search.what_kind_of_space_you_looking': 'What kind of space are you looking for?',
}
