export const utils = {
  'utils.transactability.exceptions.profile_incomplete.description':
    'Para continuar, añade lo siguiente:',
  'utils.transactability.exceptions.profile_incomplete.title': 'Cuenta incompleta',
  'utils.transactability.exceptions.reviews_pending.description':
    'Para continuar, completa tus reseñas pendientes.',
  'utils.transactability.exceptions.reviews_pending.title': 'Reseñas pendientes',
}
