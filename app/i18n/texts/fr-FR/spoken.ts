/** What only screen readers say. */
export const spoken = {
  'spoken.end_time': 'Heure de fin',
  'spoken.loading': 'Chargement',
  'spoken.photos_side_by_side': 'Photos côte à côte',
  'spoken.price_an_hour': '{0} par heure, {1}',
  'spoken.price_in_total': '{0} au total, {1}',
  'spoken.rating': '{0} sur 5, {1} avis',
  'spoken.rating_one_review': '{0} sur 5, 1 avis',
  'spoken.save_space': 'Enregistrer {0}',
  'spoken.stars': '{0} sur 5',
  'spoken.start_time': 'Heure de début',
}
