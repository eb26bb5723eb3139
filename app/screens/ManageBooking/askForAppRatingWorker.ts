/*
 * Asks for a store review unless the state says the app has been reviewed, and tracks the showing
 * apart from the success.
 */
import { call, put, select } from 'typed-redux-saga'
import { TrackAppReviewDialogShown, TrackAppReviewDialogSuccess } from 'app/analytics/appEvents'
import { askForReview } from 'app/platform/device/storeReview'
import { quietWorker } from 'app/services/state/worker'
import { selectAppReviewed, setIsAppRated } from 'app/session/appRatingSlice'
import { profilesMeIsHostSelector } from 'app/session/profileSelectors'

export const askForAppRatingWorker = quietWorker('askForReview', function* () {
  if (yield* select(selectAppReviewed)) return
  // Recorded before the dialog is asked for, so it stays recorded whatever the outcome.
  yield* put(setIsAppRated())
  const isHost = yield* select(profilesMeIsHostSelector)
  TrackAppReviewDialogShown(isHost)
  if (yield* call(askForReview)) TrackAppReviewDialogSuccess(isHost)
})
