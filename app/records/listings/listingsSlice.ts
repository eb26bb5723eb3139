import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { changeRecord, createHeldRecords, dropRecord, holdRecord } from 'app/records/heldRecords'
import type { PriceEstimate } from 'app/services/listings/convertPriceEstimateDto'
import { FAILURE, LOADING, SUCCESS } from 'app/services/values/constants'
import type { ListingDetails } from './listingDetails'
import type { ListingReview } from './listingReview'

export enum ImageViewMode {
  /** One photo a row. */
  Default = 'default',
  /** Two columns. */
  Panel = 'column',
}

type SpaceReviews = { list: ListingReview[]; hasFailed: boolean; isLoading: boolean }

type SpaceEstimate = { priceEstimate: PriceEstimate | null; isLoading: boolean }

const initialState = {
  records: createHeldRecords<ListingDetails>(),
  /** The reviews of each space that was looked at. */
  reviews: {} as Record<string, SpaceReviews | undefined>,
  /** What the shortest booking of each listing costs. */
  priceEstimates: Object.create(null) as Record<string, SpaceEstimate | undefined>,
  /** How the guest likes to see photos, in every gallery. */
  imageView: { mode: ImageViewMode.Default },
}

export const listingsSlice = createSlice({
  name: 'listings',
  initialState,
  reducers: {
    /** A screen shows this listing, until it drops it. */
    holdListing(state, { payload: listingId }: PayloadAction<string>) {
      holdRecord(state.records, listingId)
    },
    dropListing(state, { payload: listingId }: PayloadAction<string>) {
      dropRecord(state.records, listingId)
    },
    getListing(state, { payload: { listingId } }: PayloadAction<{ listingId: string }>) {
      changeRecord(state.records, listingId, { status: LOADING, message: '' })
    },
    getListingSuccess(state, { payload: listing }: PayloadAction<ListingDetails>) {
      changeRecord(state.records, listing._id, { value: listing, status: SUCCESS, message: '' })
    },
    getListingFailure(
      state,
      { payload: { listingId, message } }: PayloadAction<{ listingId: string; message: string }>,
    ) {
      changeRecord(state.records, listingId, { status: FAILURE, message })
    },
    getListingReviews(state, { payload }: PayloadAction<{ parentSpaceId: string }>) {
      const { list = [], hasFailed = false } = state.reviews[payload.parentSpaceId] ?? {}
      state.reviews[payload.parentSpaceId] = { list, hasFailed, isLoading: true }
    },
    getListingReviewsSuccess(
      state,
      { payload }: PayloadAction<{ parentSpaceId: string; data: ListingReview[] }>,
    ) {
      const { parentSpaceId, data: list } = payload
      state.reviews[parentSpaceId] = { list, hasFailed: false, isLoading: false }
    },
    getListingReviewsFailure(
      state,
      { payload }: PayloadAction<{ parentSpaceId: string; message: string }>,
    ) {
      const { list = [] } = state.reviews[payload.parentSpaceId] ?? {}
      state.reviews[payload.parentSpaceId] = { list, hasFailed: true, isLoading: false }
    },
    /** The token of a partner whose link brought the guest. */
    setRwgToken(_state, _action: PayloadAction<string>) {},
    getPriceEstimate(state, { payload }: PayloadAction<{ listingId: string; country: string }>) {
      const { priceEstimate = null } = state.priceEstimates[payload.listingId] ?? {}
      state.priceEstimates[payload.listingId] = { priceEstimate, isLoading: true }
    },
    getPriceEstimateSuccess(
      state,
      { payload }: PayloadAction<{ listingId: string; priceEstimate: PriceEstimate }>,
    ) {
      const { listingId, priceEstimate } = payload
      state.priceEstimates[listingId] = { priceEstimate, isLoading: false }
    },
    getPriceEstimateFailure(state, { payload: listingId }: PayloadAction<string>) {
      const estimate = state.priceEstimates[listingId]
      if (estimate) estimate.isLoading = false
    },
    resetPriceEstimate(state, { payload: listingId }: PayloadAction<string>) {
      delete state.priceEstimates[listingId]
    },
    setImageViewMode(state, { payload }: PayloadAction<ImageViewMode>) {
      state.imageView.mode = payload
    },
  },
})

export const {
  holdListing,
  dropListing,
  getListing,
  getListingSuccess,
  getListingFailure,
  getListingReviews,
  getListingReviewsSuccess,
  getListingReviewsFailure,
  setRwgToken,
  getPriceEstimate,
  getPriceEstimateSuccess,
  getPriceEstimateFailure,
  resetPriceEstimate,
  setImageViewMode,
} = listingsSlice.actions

export const listingsReducer = listingsSlice.reducer
