export const searchScreen = {
  'search_screen.alerts.before_we_can_search': 'Bevor wir suchen können',
  'search_screen.alerts.select_list_activity': 'Bitte wähle eine Aktivität aus der Liste.',
  'search_screen.alerts.select_list_location': 'Bitte wähle einen Ort aus der Liste.',
  'search_screen.results.count.many': '{0} Räume',
  'search_screen.results.count.one': '{0} Raum',
  'search_screen.results.count_for_activity.many': '{1}: {0} Räume',
  'search_screen.results.count_for_activity.one': '{1}: {0} Raum',
  'search_screen.results.full_service_filter_applied.modal.book_description':
    'Deine Buchung enthält ein Guthaben für Speisen und Getränke.',
  'search_screen.results.full_service_filter_applied.modal.book_title': 'Alles an einem Ort buchen',
  'search_screen.results.full_service_filter_applied.modal.button': 'Alles klar',
  'search_screen.results.full_service_filter_applied.modal.explore_description':
    'Sieh dir vor der Buchung an, was es gibt.',
  'search_screen.results.full_service_filter_applied.modal.explore_title': 'Speisekarte entdecken',
  'search_screen.results.full_service_filter_applied.modal.find_description':
    'Entdecke Restaurants, Bars und andere Lokale mit Speisen, Getränken und Personal inklusive.',
  'search_screen.results.full_service_filter_applied.modal.find_title': 'Lokal finden',
  'search_screen.results.full_service_filter_applied.modal.header':
    'Speisen und Getränke inklusive',
  'search_screen.results.full_service_filter_applied.modal.subcopy':
    'Das Lokal kümmert sich um alles und du genießt dein Event.',
  'search_screen.results.full_service_filter_applied_banner':
    'Bei diesen Lokalen sind {0} in deiner Buchung enthalten.',
  'search_screen.results.full_service_filter_applied_banner_bolded': 'Speisen und Getränke',
  'search_screen.results.full_service_filter_applied_banner_link': 'Mehr erfahren',
  'search_screen.results.labels.default': 'Standard',
  'search_screen.results.labels.filter_new_badge': 'Neu',
  'search_screen.results.labels.filters': 'Filter',
  'search_screen.results.labels.photo': 'Fotos: ',
  'search_screen.results.suggest_full_service_filter.button': 'Jetzt entdecken',
  'search_screen.results.suggest_full_service_filter.description':
    'Mach dir die Planung leicht: Das Lokal kümmert sich um Speisen und Getränke.',
  'search_screen.results.suggest_full_service_filter.title': 'Speisen und Getränke inklusive',
  'search_screen.results.uncounted.any': 'Räume',
  'search_screen.results.uncounted.for_activity': 'Räume: {0}',
  'search_screen.search.what_kind_of_space_you_looking': 'Was für einen Raum suchst du?',
}
