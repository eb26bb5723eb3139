import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { SearchHit } from 'app/records/search/searchSlice'
import { fail } from 'app/services/state/requestReducers'
import { toggle } from 'app/services/state/toggle'
import type { FeedbackOption } from './recommendedFeedbackOptions'

/** How many similar spaces are asked for at a time. */
export const RECOMMENDED_PAGE_SIZE = 5

/** A space like the one on the page, and the photo by which it was found. */
export type RecommendedListing = SearchHit & { similar_photo_external_id?: string | null }

type PageRequest = {
  listingId: string
  isRecommendedListingsV2Enabled: boolean
  showTotalPrice: boolean
}

const initialState = {
  /** The listing that the page in front is about. */
  listingId: '',
  isLoading: false,
  message: '',
  recommendedListings: [] as RecommendedListing[],
  isFeedbackSheetVisible: false,
  page: 0,
  isFeedbackSubmitted: false,
  allItemsFetched: false,
  selectedFeedbackOptions: [] as string[],
  feedbackOptions: [] as FeedbackOption[],
}

export const recommendedListingsSlice = createSlice({
  name: 'recommendedListings',
  initialState,
  reducers: {
    getRecommendedListingsRequest(state, { payload }: PayloadAction<PageRequest>) {
      state.listingId = payload.listingId
      state.isLoading = true
    },
    getRecommendedListingsSuccess(
      state,
      { payload }: PayloadAction<{ listingId: string; data: RecommendedListing[] }>,
    ) {
      if (payload.listingId !== state.listingId) return
      state.isLoading = false
      state.message = ''
      state.recommendedListings.push(...payload.data)
      state.page++
      state.allItemsFetched = payload.data.length < RECOMMENDED_PAGE_SIZE
    },
    getRecommendedListingsFailure: fail,
    changeIsFeedbackSheetVisible(
      state,
      { payload }: PayloadAction<{ isVisible: boolean; options: FeedbackOption[] }>,
    ) {
      state.isFeedbackSheetVisible = payload.isVisible
      state.feedbackOptions = payload.options
      state.selectedFeedbackOptions = []
    },
    setSelectedFeedbackOptions(state, { payload }: PayloadAction<string>) {
      state.selectedFeedbackOptions = toggle(state.selectedFeedbackOptions, payload)
    },
    onFeedbackSubmit(state) {
      state.selectedFeedbackOptions = []
      state.isFeedbackSubmitted = true
      state.isFeedbackSheetVisible = false
      state.feedbackOptions = []
    },
    resetRecommendedListings: () => initialState,
  },
})

export const {
  getRecommendedListingsRequest,
  getRecommendedListingsSuccess,
  getRecommendedListingsFailure,
  changeIsFeedbackSheetVisible,
  setSelectedFeedbackOptions,
  onFeedbackSubmit,
  resetRecommendedListings,
} = recommendedListingsSlice.actions

export const recommendedListingsReducer = recommendedListingsSlice.reducer
