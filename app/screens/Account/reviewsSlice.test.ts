/*
 * Runs a short chain of actions through the real root reducer to check that only sending a review
 * counts as review loading.
 */
import { getProfileRequest } from 'app/session/profilesSlice'
import { rootReducer } from 'app/store/rootReducer'
import {
  getProfileReviewsFailure,
  selectIsReviewLoading,
  selectProfileReviews,
  snoozeProfileReview,
} from './reviewsSlice'

test('a review is pending until its own response, whatever else loads', () => {
  const snooze = snoozeProfileReview({ reviewId: 'r', timesSkipped: 0, askedBy: 'screen' })
  const loading = rootReducer(undefined, getProfileRequest({ ssoId: 'h' }))
  // A profile request leaves isReviewSending alone.
  expect(selectIsReviewLoading(loading)).toBe(false)
  const sending = [snooze, getProfileReviewsFailure()].reduce(rootReducer, loading)
  expect(selectIsReviewLoading(sending)).toBe(true)
  // With nothing stored for 'h', index 3 finds no review, so activeReview is null.
  expect(selectProfileReviews(sending, 'h', 3)).toEqual({ reviews: [], activeReview: null })
})
