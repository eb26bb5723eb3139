/*
 * Sagas that load the reviews a user owes, submit a review, or snooze one for later. Submitting
 * and snoozing both go through `submitOrSnoozeOnce`, which checks the server's list to learn
 * whether an earlier attempt went through. Then `getProfileTransactWorker` tells whether a review
 * is still pending, and `openNextReview` announces through `ReviewDoneSubject$` where to go next.
 * The slices receive the outcome as success or failure actions.
 */
import { call, put, select } from 'typed-redux-saga'
import { TrackSnoozeReviewClicked } from 'app/analytics/bookingEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized } from 'app/i18n/localized'
import { formWorker } from 'app/services/forms/formWorker'
import type { PendingReview } from 'app/services/profile/profile'
import { profileApi } from 'app/services/profile/profileApi'
import { submitOnce } from 'app/services/server/submitOnce'
import { quietWorker } from 'app/services/state/worker'
import { profilesSsoIdSelector } from 'app/session/profileSelectors'
import { ReviewDoneSubject$ } from 'app/session/ReviewDoneSubject'
import { ssoIdSelector } from 'app/session/userSelectors'
import { getProfileTransactWorker } from './profileWorkers'
import {
  getProfileReviews,
  getProfileReviewsFailure,
  getProfileReviewsSuccess,
  getOwedReviewsFailure,
  getOwedReviewsSuccess,
  snoozeProfileReviewRequestFailure,
  snoozeProfileReviewRequestSuccess,
  submitProfileReviewRequestFailure,
  submitProfileReviewRequestSuccess,
  type snoozeProfileReview,
  type submitProfileReview,
} from './reviewsSlice'

/** Loads the reviews that the user still has to write. */
export function* getProfileReviewsWorker({
  payload: { reviewType },
}: ReturnType<typeof getProfileReviews>) {
  // Errors end here: they are reported and become a failure action, so a caller such as
  // `openNextReview` carries on after a failed load.
  try {
    const ssoId = (yield* select(profilesSsoIdSelector)) ?? ''
    const { data } = yield* call(profileApi.getProfileReviewsApi, reviewType, ssoId)
    yield* put(getProfileReviewsSuccess({ ssoId, data }))
  } catch (error) {
    reportFailure('getProfileReviewsRequest', error)
    yield* put(getProfileReviewsFailure())
  }
}

/** Loads the same for the pages of bookings, without changing the list of a user who is writing reviews. */
export const getOwedReviewsWorker = quietWorker(
  'getOwedReviewsWorker',
  function* () {
    const ssoId = yield* select(ssoIdSelector)
    // Without a user id the worker stops before the request and puts no action itself.
    if (!ssoId) return
    const { data } = yield* call(profileApi.getProfileReviewsApi, 'user', ssoId)
    yield* put(getOwedReviewsSuccess(data))
  },
  () => getOwedReviewsFailure(),
)

/**
 * `askedBy` is passed through unchanged into the emitted event.
 */
type Step = { isLastReview?: boolean; askedBy: string }

/** If there is still a pending review after the last one, reloads the list and starts again. */
function* openNextReview({ isLastReview, askedBy }: Step, hasPendingReview = false) {
  // Before the last review the answer is `next`, whatever is pending. On the last one it is `end`,
  // or `first` if something is still pending; the reload comes before `first` so that listeners
  // start on the new list.
  if (!isLastReview) return ReviewDoneSubject$.next({ askedBy, goTo: 'next' })
  if (!hasPendingReview) return ReviewDoneSubject$.next({ askedBy, goTo: 'end' })
  yield* call(getProfileReviewsWorker, getProfileReviews({ reviewType: 'user' }))
  ReviewDoneSubject$.next({ askedBy, goTo: 'first' })
}

/** Idempotent submit: a review is done once the server no longer lists it, or `isPending` returns false for it. */
function* submitOrSnoozeOnce(
  reviewId: string,
  sent: object,
  send: () => Promise<unknown>,
  isPending = (_review: PendingReview) => true,
) {
  // Read up front because `isSubmitted` is a plain async function and cannot yield a `select`.
  const ssoId = (yield* select(profilesSsoIdSelector)) ?? ''
  async function isSubmitted() {
    const { data } = await profileApi.getProfileReviewsApi('user', ssoId)
    return !data.some((review) => review._id === reviewId && isPending(review))
  }
  // Submit and snooze of the same review share this key; `sent` holds what the user entered or the
  // skip count.
  return yield* call(() => submitOnce(`review/${reviewId}`, sent, send, isSubmitted))
}

export const submitReviewWorker = formWorker(
  'submitProfileReviewRequest',
  ({ payload }: ReturnType<typeof submitProfileReview>) => `review/${payload.review_id}`,
  function* ({ payload }) {
    // The catch resets the slice and then rethrows, so that `formWorker` still learns of the
    // error.
    try {
      const { review_id, review_text, stars, would_you_book_again } = payload
      const sent = { review_text, stars, would_you_book_again }
      const send = () => profileApi.submitReviewApi(payload)
      const isAccepted = yield* submitOrSnoozeOnce(review_id, sent, send)
      const hasPendingReview = yield* call(getProfileTransactWorker)
      // A review that was in before gets a warning instead of the success message, but the flow
      // moves on in both cases.
      if (isAccepted)
        NotifyUser(localized('common.actions.alerts.review_submitted'), 'success', 2000)
      else NotifyUser(localized('common.actions.alerts.review_submitted_before'), 'warning')
      yield* call(openNextReview, payload, hasPendingReview)
      yield* put(submitProfileReviewRequestSuccess(review_id))
    } catch (error) {
      yield* put(submitProfileReviewRequestFailure())
      throw error
    }
  },
  () => localized('common.actions.alerts.review_failed'),
)

export function* snoozeReviewWorker({ payload }: ReturnType<typeof snoozeProfileReview>) {
  try {
    const ssoId = (yield* select(profilesSsoIdSelector)) ?? ''
    const { reviewId, timesSkipped } = payload
    // The skip count tells whether the snooze arrived, as a snoozed review may stay in the list.
    // With `timesSkipped` 1, a server count of 1 means still pending and 2 means done; missing
    // counts are taken as 0.
    yield* submitOrSnoozeOnce(
      reviewId,
      { timesSkipped },
      () => profileApi.skipReviewApi(reviewId),
      (review) => (review.times_skipped ?? 0) <= (timesSkipped ?? 0),
    )
    const hasPendingReview = yield* call(getProfileTransactWorker)
    yield* put(snoozeProfileReviewRequestSuccess())
    TrackSnoozeReviewClicked(payload.timesSkipped, ssoId)
    yield* call(openNextReview, payload, hasPendingReview)
  } catch (error) {
    const message = reportFailure('snoozeProfileReviewRequest', error)
    NotifyUser(localized('common.actions.alerts.snooze_review_failed'), 'danger', 2000)
    yield* put(snoozeProfileReviewRequestFailure(message))
    // A failed snooze still moves on, unlike a failed submit. `hasPendingReview` keeps its default
    // of false, so the last review leads to `end` without a reload.
    yield* call(openNextReview, payload)
  }
}
