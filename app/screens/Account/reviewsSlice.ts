import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { FAILURE, IDLE, LOADING, SUCCESS } from 'app/basics/constants'
import type { PendingReview } from 'app/services/profile/profile'
import type { RequestStatus } from 'app/services/state/requestStatus'
import type { RootState } from 'app/session/rootState'

const initialState = {
  /** By the id of the user who has to write them. */
  profileReviews: {} as Record<string, PendingReview[]>,
  profileReviewsStatus: IDLE as RequestStatus,
  /** A review is being submitted or snoozed. */
  isReviewSending: false,
}

type ReviewsState = typeof initialState

type ReviewStep = {
  isLastReview?: boolean
  /** The id of the screen that goes on once the review is done. */
  askedBy: string
}

const sendReview =
  <P>() =>
  (state: ReviewsState, _action: PayloadAction<P & ReviewStep>) => {
    state.isReviewSending = true
  }

const finishReview = (state: ReviewsState) => {
  state.isReviewSending = false
}

/** The reviews that the user still has to write. */
const reviewsSlice = createSlice({
  name: 'reviews',
  initialState,
  reducers: {
    getProfileReviews(state, _action: PayloadAction<{ reviewType: string }>) {
      state.profileReviewsStatus = LOADING
    },
    getProfileReviewsSuccess(
      state,
      { payload }: PayloadAction<{ ssoId: string; data: PendingReview[] }>,
    ) {
      state.profileReviews[payload.ssoId] = payload.data
      state.profileReviewsStatus = SUCCESS
    },
    getProfileReviewsFailure(state) {
      state.profileReviewsStatus = FAILURE
    },
    submitProfileReview: sendReview<{
      review_id: string
      review_text: string
      stars: number
      would_you_book_again: boolean
    }>(),
    submitProfileReviewRequestSuccess: finishReview,
    submitProfileReviewRequestFailure: finishReview,
    snoozeProfileReview: sendReview<{ reviewId: string; timesSkipped: number | null }>(),
    snoozeProfileReviewRequestSuccess: finishReview,
    snoozeProfileReviewRequestFailure: (state, _action: PayloadAction<string>) =>
      finishReview(state),
    resetProfileReviews(state) {
      state.profileReviews = {}
      state.profileReviewsStatus = IDLE
    },
  },
})

export const {
  getProfileReviews,
  getProfileReviewsSuccess,
  getProfileReviewsFailure,
  submitProfileReview,
  submitProfileReviewRequestSuccess,
  submitProfileReviewRequestFailure,
  snoozeProfileReview,
  snoozeProfileReviewRequestSuccess,
  snoozeProfileReviewRequestFailure,
  resetProfileReviews,
} = reviewsSlice.actions

export const reviewsReducer = reviewsSlice.reducer

const noReviews: PendingReview[] = []

export const selectProfileReviews = createSelector(
  [
    (state: RootState, ssoId: string) => state.reviews.profileReviews[ssoId] ?? noReviews,
    (_state: RootState, _ssoId: string, index: number) => index,
  ],
  (reviews, index) => ({ reviews, activeReview: reviews[index] ?? null }),
)
export const selectProfileReviewsStatus = (state: RootState) => state.reviews.profileReviewsStatus
export const selectIsReviewLoading = (state: RootState) => state.reviews.isReviewSending
