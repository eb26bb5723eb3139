import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { shallowEqual } from 'react-redux'
import { FAILURE, LOADING, SUCCESS } from 'app/basics/constants'
import { initialRecord, type LoadedRecord } from 'app/records/loadedRecord'
import type { SearchHit } from 'app/records/search/searchSlice'
import { keptWhileMounted } from 'app/services/state/keptById'

/** How many similar spaces are requested at a time. */
export const RECOMMENDED_PAGE_SIZE = 5

/** A space like the one on the page, and the photo by which it was found. */
export type RecommendedListing = SearchHit & { similar_photo_external_id?: string | null }

type RecommendedListings = {
  listings: RecommendedListing[]
  /** How many pages have loaded. */
  page: number
  allItemsFetched: boolean
  isFeedbackSubmitted: boolean
}

/** Request parameters on which the spaces and their prices depend. */
type Kind = { isRecommendedListingsV2Enabled: boolean; showTotalPrice: boolean }
type PageQuery = Kind & { listingId: string }

const initialListings: RecommendedListings = {
  listings: [],
  page: 0,
  allItemsFetched: false,
  isFeedbackSubmitted: false,
}

const recommendedListingsSlice = createSlice({
  name: 'recommendedListings',
  initialState: initialRecord as LoadedRecord<RecommendedListings> & { kind?: Kind },
  reducers: {
    getRecommendedListingsRequest(state, { payload }: PayloadAction<PageQuery>) {
      const { listingId: _listingId, ...kind } = payload
      // With other parameters the list starts again from its first page.
      const value = shallowEqual(kind, state.kind) ? state.value : null
      return { ...state, value, kind, status: LOADING }
    },
    getRecommendedListingsSuccess(
      state,
      { payload }: PayloadAction<{ listingId: string; data: RecommendedListing[] }>,
    ) {
      const { listings, page, isFeedbackSubmitted } = state.value ?? initialListings
      const value = {
        listings: [...listings, ...payload.data],
        page: page + 1,
        allItemsFetched: payload.data.length < RECOMMENDED_PAGE_SIZE,
        isFeedbackSubmitted,
      }
      return { ...state, value, status: SUCCESS, message: '' }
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

/** The similar spaces of each listing whose page is open. */
export const recommendedListingsReducer = keptWhileMounted(
  'listingId',
  recommendedListingsSlice.reducer,
)
