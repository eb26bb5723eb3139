import { call, put, select } from 'typed-redux-saga'
import { TrackSnoozeReviewClicked } from 'app/analytics/bookingEvents'
import { reportFailure } from 'app/analytics/reportFailure'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized } from 'app/i18n/localized'
import { formWorker } from 'app/services/forms/formWorker'
import { profileApi } from 'app/services/profile/profileApi'
import { profilesSsoIdSelector } from 'app/session/profileSelectors'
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
} from 'app/session/profilesSlice'
import { getProfileTransactWorker } from './profileWorkers'
import { ReviewDoneSubject$ } from 'app/session/ReviewDoneSubject'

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

/** A try whose answer was lost, or another device, may have handed the review in. */
function* isOwed(reviewId: string) {
  const ssoId = (yield* select(profilesSsoIdSelector)) ?? ''
  const { data } = yield* call(profileApi.getProfileReviewsApi, 'user', ssoId)
  return data.some(({ _id }) => _id === reviewId)
}

function* sendReview(review: ReturnType<typeof submitProfileReview>['payload']) {
  try {
    yield* call(profileApi.submitReviewApi, review)
  } catch (error) {
    if (yield* isOwed(review.review_id)) throw error
  }
}

export const submitReviewWorker = formWorker(
  'submitProfileReviewRequest',
  ({ payload }: ReturnType<typeof submitProfileReview>) => `review/${payload.review_id}`,
  function* ({ payload }) {
    yield* sendReview(payload)
    const owesReview = yield* call(getProfileTransactWorker)
    NotifyUser(localized('common.actions.alerts.review_submitted'), 'success', 2000)
    yield* call(goOn, payload, owesReview)
    yield* put(submitProfileReviewRequestSuccess())
  },
  (message, _action, isOpen) => {
    if (isOpen) NotifyUser(localized('common.actions.alerts.review_failed'), 'danger', 5000)
    return submitProfileReviewRequestFailure(message)
  },
)

export function* snoozeReviewWorker({ payload }: ReturnType<typeof snoozeProfileReview>) {
  try {
    const ssoId = (yield* select(profilesSsoIdSelector)) ?? ''
    yield* call(profileApi.skipReviewApi, payload.reviewId)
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
