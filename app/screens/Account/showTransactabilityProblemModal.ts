/*
 * Turns the server's list of missing items into one dialog with a cancel button and a button that
 * opens a screen. The exported function looks at the first item to choose between the review and
 * the profile case, and passes both navigation callbacks on. The dialog function then uses just
 * the one that fits the case.
 */
import { localized, textsUnder } from 'app/i18n/localized'
import { isReviewTransactProblem, nameMissingItem } from 'app/i18n/serverValues'
import type { TextUnder } from 'app/i18n/textKeys'
import { Navigate } from 'app/navigation/navigationService'
import type { RouteParams } from 'app/navigation/routeParams'
import { showDialog } from 'app/platform/views/dialog'

const transactabilityProblemModalTypes = {
  PROFILE_INCOMPLETE: 'PROFILE_INCOMPLETE',
  REVIEW_PENDING: 'REVIEW_PENDING',
} as const

type Action = TextUnder<'common.actions.alerts'>

/** Shows what keeps the user from booking, with a button to the screen where they can fix it. */
function showTransactabilityProblemModal(
  type: string,
  onShowReviews: () => void,
  onEditAccount: () => void,
  missingItems: string[] = [],
) {
  const text = textsUnder('utils.transactability.exceptions')
  // Both cases share this layout. The action is the last part of a text key, so 'edit_account' is
  // looked up as common.actions.alerts.edit_account. Cancel has no handler of its own.
  const show = (title: string, message: string, action: Action, onPress: () => void) =>
    void showDialog(title, message, [
      { text: localized('common.actions.alerts.cancel'), style: 'cancel' },
      { text: localized(`common.actions.alerts.${action}`), onPress },
    ])

  if (type === transactabilityProblemModalTypes.REVIEW_PENDING) {
    show(
      text('reviews_pending.title'),
      text('reviews_pending.description'),
      'show_reviews',
      onShowReviews,
    )
  } else if (type === transactabilityProblemModalTypes.PROFILE_INCOMPLETE) {
    // The names follow the description after a blank line, one per line: items A and B end the
    // message with "A," and then "B" below it.
    const message = `${text('profile_incomplete.description')}\n\n${missingItems.map(nameMissingItem).join(',\n')}`
    show(text('profile_incomplete.title'), message, 'edit_account', onEditAccount)
  }
}

/** Shows what is missing according to the server. The first item decides which screen the button opens. */
export const showTransactProblem = (
  missing: string[],
  accountParams?: RouteParams['AccountEditScreen'],
  reviewParams?: RouteParams['CreateReviewScreen'],
) =>
  showTransactabilityProblemModal(
    isReviewTransactProblem(missing[0])
      ? transactabilityProblemModalTypes.REVIEW_PENDING
      : transactabilityProblemModalTypes.PROFILE_INCOMPLETE,
    () => Navigate('CreateReviewScreen', { ...reviewParams, transactabilityBlocker: true }),
    () => Navigate('AccountEditScreen', accountParams),
    missing,
  )
