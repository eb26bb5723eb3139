export const searchScreen = {
  'search_screen.alerts.before_we_can_search': 'Avant de lancer la recherche',
  'search_screen.alerts.select_list_activity': 'Veuillez sélectionner une activité dans la liste.',
  'search_screen.alerts.select_list_location':
    'Veuillez sélectionner un emplacement dans la liste.',
  'search_screen.results.count.many': '{0} lieux',
  'search_screen.results.count.one': '{0} lieu',
  'search_screen.results.count_for_activity.many': '{1} : {0} lieux',
  'search_screen.results.count_for_activity.one': '{1} : {0} lieu',
  'search_screen.results.full_service_filter_applied.modal.book_description':
    'Votre réservation comprend un crédit à dépenser en repas et boissons.',
  'search_screen.results.full_service_filter_applied.modal.book_title':
    'Tout réserver au même endroit',
  'search_screen.results.full_service_filter_applied.modal.button': 'Compris',
  'search_screen.results.full_service_filter_applied.modal.explore_description':
    'Découvrez l’offre avant de réserver.',
  'search_screen.results.full_service_filter_applied.modal.explore_title': 'Explorez le menu',
  'search_screen.results.full_service_filter_applied.modal.find_description':
    'Parcourez restaurants, bars et autres établissements avec repas, boissons et personnel inclus.',
  'search_screen.results.full_service_filter_applied.modal.find_title': 'Trouvez un établissement',
  'search_screen.results.full_service_filter_applied.modal.header': 'Repas et boissons inclus',
  'search_screen.results.full_service_filter_applied.modal.subcopy':
    'Laissez l’établissement s’occuper de tout et profitez de votre événement.',
  'search_screen.results.full_service_filter_applied_banner':
    'Ces établissements incluent {0} dans votre réservation.',
  'search_screen.results.full_service_filter_applied_banner_bolded': 'repas et boissons',
  'search_screen.results.full_service_filter_applied_banner_link': 'En savoir plus',
  'search_screen.results.labels.default': 'Par défaut',
  'search_screen.results.labels.filter_new_badge': 'Nouveau',
  'search_screen.results.labels.filters': 'Filtres',
  'search_screen.results.labels.photo': 'Photos : ',
  'search_screen.results.suggest_full_service_filter.button': 'Explorer',
  'search_screen.results.suggest_full_service_filter.description':
    'Simplifiez-vous l’organisation avec un établissement qui s’occupe du menu.',
  'search_screen.results.suggest_full_service_filter.title': 'Repas et boissons inclus',
  'search_screen.results.uncounted.any': 'Lieux',
  'search_screen.results.uncounted.for_activity': 'Lieux : {0}',
  'search_screen.search.what_kind_of_space_you_looking': 'Quel type de lieu recherchez-vous ?',
}
