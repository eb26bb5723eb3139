/** What only screen readers say. */
export const spoken = {
  'spoken.end_time': 'Ende',
  'spoken.loading': 'Wird geladen',
  'spoken.photos_side_by_side': 'Fotos nebeneinander',
  'spoken.price_an_hour': '{0} pro Stunde, {1}',
  'spoken.price_in_total': '{0} insgesamt, {1}',
  'spoken.rating': '{0} von 5, {1} Bewertungen',
  'spoken.rating_one_review': '{0} von 5, 1 Bewertung',
  'spoken.save_space': '{0} speichern',
  'spoken.stars': '{0} von 5',
  'spoken.start_time': 'Beginn',
}
