/**
 * Holds French titles and descriptions for two obstacles to continuing: an incomplete account,
 * whose description ends in a colon to introduce the missing items, and reviews still pending.
 */
export const utils = {
  'utils.transactability.exceptions.profile_incomplete.description':
    'Pour continuer, veuillez ajouter les éléments suivants :',
  'utils.transactability.exceptions.profile_incomplete.title': 'Compte incomplet',
  'utils.transactability.exceptions.reviews_pending.description':
    'Pour continuer, veuillez terminer vos avis en attente.',
  'utils.transactability.exceptions.reviews_pending.title': 'Avis en attente',
}
