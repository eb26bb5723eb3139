import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { changeRecord, createHeldRecords, dropRecord, holdRecord } from 'app/records/heldRecords'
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

/** The spaces like each listing whose page is open. */
export const recommendedListingsSlice = createSlice({
  name: 'recommendedListings',
  initialState: createHeldRecords<RecommendedListings>(),
  reducers: {
    holdRecommendedListings(state, { payload: listingId }: PayloadAction<string>) {
      holdRecord(state, listingId)
    },
    resetRecommendedListings(state, { payload: listingId }: PayloadAction<string>) {
      dropRecord(state, listingId)
    },
    getRecommendedListingsRequest(state, { payload }: PayloadAction<PageRequest>) {
      changeRecord(state, payload.listingId, { status: LOADING })
    },
    getRecommendedListingsSuccess(
      state,
      {
        payload: { listingId, data },
      }: PayloadAction<{ listingId: string; data: RecommendedListing[] }>,
    ) {
      const former = state[listingId]?.value ?? noListings
      const value = {
        ...former,
        listings: [...former.listings, ...data],
        page: former.page + 1,
        allItemsFetched: data.length < RECOMMENDED_PAGE_SIZE,
      }
      changeRecord(state, listingId, { value, status: SUCCESS, message: '' })
    },
    getRecommendedListingsFailure(
      state,
      { payload: { listingId, message } }: PayloadAction<{ listingId: string; message: string }>,
    ) {
      changeRecord(state, listingId, { status: FAILURE, message })
    },
    onFeedbackSubmit(state, { payload: listingId }: PayloadAction<string>) {
      const value = state[listingId]?.value
      if (value) value.isFeedbackSubmitted = true
    },
  },
})

export const {
  holdRecommendedListings,
  resetRecommendedListings,
  getRecommendedListingsRequest,
  getRecommendedListingsSuccess,
  getRecommendedListingsFailure,
  onFeedbackSubmit,
} = recommendedListingsSlice.actions

export const recommendedListingsReducer = recommendedListingsSlice.reducer
