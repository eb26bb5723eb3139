import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { RootState } from './rootState'

const initialState = {
  /** Requests that the host has accepted since the app started. */
  reviewableBookingIds: [] as string[],
  isAppRated: false,
}

/** When to ask for a rating in the app store. */
const appRatingSlice = createSlice({
  name: 'appRating',
  initialState,
  reducers: {
    addReviewableBookingIds(state, { payload }: PayloadAction<string>) {
      state.reviewableBookingIds.push(payload)
    },
    setIsAppRated(state) {
      state.isAppRated = true
    },
  },
})

export const { addReviewableBookingIds, setIsAppRated } = appRatingSlice.actions
export const selectReviewableBookingIds = (state: RootState) => state.appRating.reviewableBookingIds
export const selectAppReviewed = (state: RootState) => state.appRating.isAppRated
export const appRatingReducer = appRatingSlice.reducer
