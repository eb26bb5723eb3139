export const utils = {
  'utils.transactability.exceptions.profile_incomplete.description':
    'In order to continue, please add the following:',
  'utils.transactability.exceptions.profile_incomplete.title': 'Account Incomplete',
  'utils.transactability.exceptions.reviews_pending.description':
    'In order to continue, please complete your pending reviews.',
  'utils.transactability.exceptions.reviews_pending.title': 'Reviews Pending',
}
