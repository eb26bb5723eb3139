export const utils = {
  'utils.transactability.exceptions.profile_incomplete.description':
    'Um fortzufahren, füge bitte Folgendes hinzu:',
  'utils.transactability.exceptions.profile_incomplete.title': 'Konto unvollständig',
  'utils.transactability.exceptions.reviews_pending.description':
    'Um fortzufahren, schließe bitte deine offenen Bewertungen ab.',
  'utils.transactability.exceptions.reviews_pending.title': 'Offene Bewertungen',
}
