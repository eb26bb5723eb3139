/** What only screen readers say. */
export const spoken = {
  'spoken.end_time': 'Hora de fin',
  'spoken.loading': 'Cargando',
  'spoken.photos_side_by_side': 'Fotos en paralelo',
  'spoken.price_an_hour': '{0} por hora, {1}',
  'spoken.price_in_total': '{0} en total, {1}',
  'spoken.rating': '{0} de 5, {1} reseñas',
  'spoken.rating_one_review': '{0} de 5, 1 reseña',
  'spoken.save_space': 'Guardar {0}',
  'spoken.stars': '{0} de 5',
  'spoken.start_time': 'Hora de inicio',
}
