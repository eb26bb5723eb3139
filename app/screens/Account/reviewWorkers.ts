import { call, put, select } from 'typed-redux-saga'
import { TrackSnoozeReviewClicked } from 'app/analytics/bookingEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized } from 'app/i18n/localized'
import { formWorker } from 'app/services/forms/formWorker'
import type { PendingReview } from 'app/services/profile/profile'
import { profileApi } from 'app/services/profile/profileApi'
import { submitOnce } from 'app/services/server/submitOnce'
import { profilesSsoIdSelector } from 'app/session/profileSelectors'
import { ReviewDoneSubject$ } from 'app/session/ReviewDoneSubject'
import { getProfileTransactWorker } from './profileWorkers'
import {
  getProfileReviews,
  getProfileReviewsFailure,
  getProfileReviewsSuccess,
  snoozeProfileReviewRequestFailure,
  snoozeProfileReviewRequestSuccess,
  submitProfileReviewRequestFailure,
  submitProfileReviewRequestSuccess,
  type snoozeProfileReview,
  type submitProfileReview,
} from './reviewsSlice'

/** The reviews that the user still owes. */
export function* getProfileReviewsWorker({
  payload: { reviewType },
}: ReturnType<typeof getProfileReviews>) {
  try {
    const ssoId = (yield* select(profilesSsoIdSelector)) ?? ''
    const { data } = yield* call(profileApi.getProfileReviewsApi, reviewType, ssoId)
    yield* put(getProfileReviewsSuccess({ ssoId, data }))
  } catch (error) {
    reportFailure('getProfileReviewsRequest', error)
    yield* put(getProfileReviewsFailure())
  }
}

type Step = { isLastReview?: boolean; askedBy: string }

/** Who has answered the last review and still owes one sees the new list from its start. */
function* goOn({ isLastReview, askedBy }: Step, owesReview = false) {
  if (!isLastReview) return ReviewDoneSubject$.next({ askedBy, leadTo: 'next' })
  if (!owesReview) return ReviewDoneSubject$.next({ askedBy, leadTo: 'end' })
  yield* call(getProfileReviewsWorker, getProfileReviews({ reviewType: 'user' }))
  ReviewDoneSubject$.next({ askedBy, leadTo: 'first' })
}

/** Where the server no longer asks for a review, or `isOwed` says no, it has been answered. */
function* answerReview(
  reviewId: string,
  sent: object,
  send: () => Promise<unknown>,
  isOwed = (_review: PendingReview) => true,
) {
  const ssoId = (yield* select(profilesSsoIdSelector)) ?? ''
  async function isAnswered() {
    const { data } = await profileApi.getProfileReviewsApi('user', ssoId)
    return !data.some((review) => review._id === reviewId && isOwed(review))
  }
  return yield* call(() => submitOnce(`review/${reviewId}`, sent, send, isAnswered))
}

export const submitReviewWorker = formWorker(
  'submitProfileReviewRequest',
  ({ payload }: ReturnType<typeof submitProfileReview>) => `review/${payload.review_id}`,
  function* ({ payload }) {
    try {
      const { review_id, review_text, stars, would_you_book_again } = payload
      const sent = { review_text, stars, would_you_book_again }
      const send = () => profileApi.submitReviewApi(payload)
      const isTaken = yield* answerReview(review_id, sent, send)
      const owesReview = yield* call(getProfileTransactWorker)
      if (isTaken) NotifyUser(localized('common.actions.alerts.review_submitted'), 'success', 2000)
      else NotifyUser(localized('common.actions.alerts.review_submitted_before'), 'warning')
      yield* call(goOn, payload, owesReview)
      yield* put(submitProfileReviewRequestSuccess())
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
    yield* answerReview(
      reviewId,
      { timesSkipped },
      () => profileApi.skipReviewApi(reviewId),
      (review) => (review.times_skipped ?? 0) <= (timesSkipped ?? 0),
    )
    const owesReview = yield* call(getProfileTransactWorker)
    yield* put(snoozeProfileReviewRequestSuccess())
    TrackSnoozeReviewClicked(payload.timesSkipped, ssoId)
    yield* call(goOn, payload, owesReview)
  } catch (error) {
    const message = reportFailure('snoozeProfileReviewRequest', error)
    NotifyUser(localized('common.actions.alerts.snooze_review_failed'), 'danger', 2000)
    yield* put(snoozeProfileReviewRequestFailure(message))
    yield* call(goOn, payload)
  }
}
