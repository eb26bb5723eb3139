export const utils = {
  'utils.transactability.exceptions.profile_incomplete.title': 'Account incomplete',
  'utils.transactability.exceptions.reviews_pending.title': 'Reviews pending',
}
