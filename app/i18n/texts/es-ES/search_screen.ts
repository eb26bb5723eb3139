export const searchScreen = {
  'search_screen.alerts.before_we_can_search': 'Antes de buscar',
  'search_screen.alerts.select_list_activity': 'Selecciona una actividad de la lista.',
  'search_screen.alerts.select_list_location': 'Selecciona una ubicación de la lista.',
  'search_screen.results.count.many': '{0} espacios',
  'search_screen.results.count.one': '{0} espacio',
  'search_screen.results.count_for_activity.many': '{1}: {0} espacios',
  'search_screen.results.count_for_activity.one': '{1}: {0} espacio',
  'search_screen.results.full_service_filter_applied.modal.book_description':
    'Tu reserva incluye un crédito para gastar en comida y bebida.',
  'search_screen.results.full_service_filter_applied.modal.book_title': 'Resérvalo todo a la vez',
  'search_screen.results.full_service_filter_applied.modal.button': 'Entendido',
  'search_screen.results.full_service_filter_applied.modal.explore_description':
    'Mira lo que ofrecen antes de reservar.',
  'search_screen.results.full_service_filter_applied.modal.explore_title': 'Explora la carta',
  'search_screen.results.full_service_filter_applied.modal.find_description':
    'Descubre restaurantes, bares y otros locales con comida, bebida y personal incluidos.',
  'search_screen.results.full_service_filter_applied.modal.find_title': 'Encuentra un local',
  'search_screen.results.full_service_filter_applied.modal.header': 'Comida y bebida incluidas',
  'search_screen.results.full_service_filter_applied.modal.subcopy':
    'Deja que el local se encargue de todo y disfruta de tu evento.',
  'search_screen.results.full_service_filter_applied_banner':
    'Estos locales ofrecen {0} con tu reserva.',
  'search_screen.results.full_service_filter_applied_banner_bolded': 'comida y bebida',
  'search_screen.results.full_service_filter_applied_banner_link': 'Más información',
  'search_screen.results.labels.default': 'Por defecto',
  'search_screen.results.labels.filter_new_badge': 'Nuevo',
  'search_screen.results.labels.filters': 'Filtros',
  'search_screen.results.labels.photo': 'Fotos: ',
  'search_screen.results.suggest_full_service_filter.button': 'Explorar ahora',
  'search_screen.results.suggest_full_service_filter.description':
    'Organízalo fácilmente con un local que se encarga de la comida.',
  'search_screen.results.suggest_full_service_filter.title': 'Comida y bebida incluidas',
  'search_screen.results.uncounted.any': 'Espacios',
  'search_screen.results.uncounted.for_activity': 'Espacios: {0}',
  'search_screen.search.what_kind_of_space_you_looking': '¿Qué tipo de espacio buscas?',
}
