import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { unread, type LoadedRecord } from 'app/records/loadedRecord'
import { keptWhileShown } from 'app/services/state/keptById'
import type { SearchHit } from 'app/records/search/searchSlice'
import { FAILURE, LOADING, SUCCESS } from 'app/services/values/constants'

/** How many similar spaces are asked for at a time. */
export const RECOMMENDED_PAGE_SIZE = 5

/** A space like the one on the page, and the photo by which it was found. */
export type RecommendedListing = SearchHit & { similar_photo_external_id?: string | null }

type RecommendedListings = {
  listings: RecommendedListing[]
  /** How many pages there are yet. */
  page: number
  allItemsFetched: boolean
  isFeedbackSubmitted: boolean
}

type PageRequest = {
  listingId: string
  isRecommendedListingsV2Enabled: boolean
  showTotalPrice: boolean
}

const noListings: RecommendedListings = {
  listings: [],
  page: 0,
  allItemsFetched: false,
  isFeedbackSubmitted: false,
}

export const recommendedListingsSlice = createSlice({
  name: 'recommendedListings',
  initialState: unread as LoadedRecord<RecommendedListings>,
  reducers: {
    getRecommendedListingsRequest: (state, _action: PayloadAction<PageRequest>) => ({
      ...state,
      status: LOADING,
    }),
    getRecommendedListingsSuccess(
      { value: former },
      { payload }: PayloadAction<{ listingId: string; data: RecommendedListing[] }>,
    ) {
      const { listings, page, isFeedbackSubmitted } = former ?? noListings
      const value = {
        listings: [...listings, ...payload.data],
        page: page + 1,
        allItemsFetched: payload.data.length < RECOMMENDED_PAGE_SIZE,
        isFeedbackSubmitted,
      }
      return { value, status: SUCCESS, message: '' }
    },
    getRecommendedListingsFailure: (
      state,
      { payload }: PayloadAction<{ listingId: string; message: string }>,
    ) => ({ ...state, status: FAILURE, message: payload.message }),
    onFeedbackSubmit({ value }, _action: PayloadAction<{ listingId: string }>) {
      if (value) value.isFeedbackSubmitted = true
    },
  },
})

export const {
  getRecommendedListingsRequest,
  getRecommendedListingsSuccess,
  getRecommendedListingsFailure,
  onFeedbackSubmit,
} = recommendedListingsSlice.actions

/** The spaces like each listing whose page is open. */
export const recommendedListingsReducer = keptWhileShown(
  'listingId',
  recommendedListingsSlice.reducer,
)
