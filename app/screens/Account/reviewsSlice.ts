import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { FAILURE, IDLE, LOADING, SUCCESS } from 'app/basics/constants'
import { isReviewTransactProblem } from 'app/i18n/serverValues'
import type { PendingReview } from 'app/services/profile/profile'
import { startWorker } from 'app/services/state/requestReducers'
import type { RequestStatus } from 'app/services/state/requestStatus'
import { selectTransactProblem } from 'app/session/profileSelectors'
import type { RootState } from 'app/session/rootState'
import { orderReviews } from './orderReviews'

const initialState = {
  /** By the id of the user who has to write them. Stays the same while they write one after the other. */
  profileReviews: {} as Record<string, PendingReview[]>,
  profileReviewsStatus: IDLE as RequestStatus,
  /** What the user owes now, for the pages of their bookings. Null until it has loaded. */
  owedReviews: null as PendingReview[] | null,
  haveOwedReviewsFailed: false,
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
    submitProfileReviewRequestSuccess(state, { payload: reviewId }: PayloadAction<string>) {
      finishReview(state)
      state.owedReviews = state.owedReviews?.filter(({ _id }) => _id !== reviewId) ?? null
    },
    submitProfileReviewRequestFailure: finishReview,
    snoozeProfileReview: sendReview<{ reviewId: string; timesSkipped: number | null }>(),
    snoozeProfileReviewRequestSuccess: finishReview,
    snoozeProfileReviewRequestFailure: (state, _action: PayloadAction<string>) =>
      finishReview(state),
    resetProfileReviews(state) {
      state.profileReviews = {}
      state.profileReviewsStatus = IDLE
    },
    getOwedReviews: startWorker(),
    getOwedReviewsSuccess(state, { payload }: PayloadAction<PendingReview[]>) {
      state.owedReviews = payload
    },
    getOwedReviewsFailure(state) {
      state.haveOwedReviewsFailed = true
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
  getOwedReviews,
  getOwedReviewsSuccess,
  getOwedReviewsFailure,
} = reviewsSlice.actions

export const reviewsReducer = reviewsSlice.reducer

const noReviews: PendingReview[] = []

export const selectProfileReviews = createSelector(
  [
    (state: RootState, ssoId: string) => state.reviews.profileReviews[ssoId] ?? noReviews,
    (_state: RootState, _ssoId: string, index: number) => index,
    (_state: RootState, _ssoId: string, _index: number, bookingId?: string) => bookingId,
  ],
  (pending, index, bookingId) => {
    const reviews = orderReviews(pending, bookingId)
    return { reviews, activeReview: reviews[index] ?? null }
  },
)
/** Whether a review keeps the user from booking. The server doesn't say which one. */
export const selectHasPendingReview = (state: RootState) =>
  isReviewTransactProblem(selectTransactProblem(state)?.[0])
/** Whether the user owes the review of this booking. If that can't be loaded, any pending review counts. */
export function selectOwesReview(state: RootState, bookingId: string) {
  const { owedReviews, haveOwedReviewsFailed } = state.reviews
  const isOwed = owedReviews?.some((review) => review.booking_id === bookingId)
  return selectHasPendingReview(state) && (isOwed ?? haveOwedReviewsFailed)
}
export const selectProfileReviewsStatus = (state: RootState) => state.reviews.profileReviewsStatus
export const selectIsReviewLoading = (state: RootState) => state.reviews.isReviewSending
