export const searchScreen = {
  'search_screen.alerts.before_we_can_search': 'Before we can search',
  'search_screen.alerts.select_list_activity': 'Please select an activity from the list.',
  'search_screen.alerts.select_list_location': 'Please select a location from the list.',
  'search_screen.results.count.many': '{0} spaces',
  'search_screen.results.count.one': '{0} space',
  'search_screen.results.count_for_activity.many': '{0} {1} spaces',
  'search_screen.results.count_for_activity.one': '{0} {1} space',
  'search_screen.results.full_service_filter_applied.modal.book_description':
    'Your booking includes a credit to spend on food and drinks.',
  'search_screen.results.full_service_filter_applied.modal.book_title': 'Book it all in one place',
  'search_screen.results.full_service_filter_applied.modal.button': 'Got it',
  'search_screen.results.full_service_filter_applied.modal.explore_description':
    'See what’s on offer before you book.',
  'search_screen.results.full_service_filter_applied.modal.explore_title': 'Explore the menu',
  'search_screen.results.full_service_filter_applied.modal.find_description':
    'Browse restaurants, bars and other venues with food, drinks and staff included.',
  'search_screen.results.full_service_filter_applied.modal.find_title': 'Find a venue',
  'search_screen.results.full_service_filter_applied.modal.header': 'Food and drinks included',
  'search_screen.results.full_service_filter_applied.modal.subcopy':
    'Let the venue take care of everything, so that you can enjoy your event.',
  'search_screen.results.full_service_filter_applied_banner':
    'These venues come with {0} included in your booking.',
  'search_screen.results.full_service_filter_applied_banner_bolded': 'food and drinks',
  'search_screen.results.full_service_filter_applied_banner_link': 'Learn more',
  'search_screen.results.labels.default': 'Default',
  'search_screen.results.labels.filter_new_badge': 'New',
  'search_screen.results.labels.filters': 'Filters',
  'search_screen.results.labels.photo': 'Photos: ',
  'search_screen.results.suggest_full_service_filter.button': 'Explore now',
  'search_screen.results.suggest_full_service_filter.description':
    'Make planning easy with a venue that takes care of the menu.',
  'search_screen.results.suggest_full_service_filter.title': 'Food and drinks included',
  'search_screen.results.uncounted.any': 'spaces',
  'search_screen.results.uncounted.for_activity': '{0} spaces',
  'search_screen.search.what_kind_of_space_you_looking': 'What kind of space are you looking for?',
}
