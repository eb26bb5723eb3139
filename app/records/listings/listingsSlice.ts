import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { PriceEstimate } from 'app/services/listings/convertPriceEstimateDto'
import { DEFAULT_LISTING, type ListingDetails } from './listingDetails'
import type { ListingReview } from './listingReview'

export enum ImageViewMode {
  /** One photo a row. */
  Default = 'default',
  /** Two columns. */
  Panel = 'column',
}

type SpaceReviews = { list: ListingReview[]; hasFailed: boolean; isLoading: boolean }

type ListingRequest = {
  listingId: string
  forIdeas?: boolean
  fetchPriceEstimate?: boolean
  userShouldSeeTotalPrice?: boolean
  saveRecentlyViewed?: boolean
}

const initialState = {
  isLoading: true,
  message: '',
  activeListing: DEFAULT_LISTING,
  /** Outlives the active listing. */
  listingCountry: '',
  /** The reviews of each space that was looked at. */
  reviews: {} as Record<string, SpaceReviews | undefined>,
  errorMessage: '',
  priceEstimate: null as PriceEstimate | null,
  isPriceEstimateLoading: false,
  /** The listing whose estimate was asked for last, and the one whose estimate is held. */
  priceEstimateListingId: { requested: '', held: '' },
  imageView: { showingDetails: false, mode: ImageViewMode.Default, initialIndex: 0 },
}

export const listingsSlice = createSlice({
  name: 'listings',
  initialState,
  reducers: {
    getListing(state, { payload }: PayloadAction<ListingRequest>) {
      state.isLoading = true
      // Whoever opens a listing must not find another one in its place, should the load fail or last.
      if (payload.listingId !== state.activeListing._id) state.activeListing = DEFAULT_LISTING
    },
    getListingSuccess(state, { payload }: PayloadAction<ListingDetails>) {
      state.activeListing = payload
      state.listingCountry = payload.country
      state.message = ''
      state.errorMessage = ''
      state.isLoading = false
    },
    getListingFailure(state, { payload }: PayloadAction<{ message: string }>) {
      state.errorMessage = payload.message
      state.isLoading = false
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
      state.message = ''
      state.isLoading = false
    },
    getListingReviewsFailure(
      state,
      { payload }: PayloadAction<{ parentSpaceId: string; message: string }>,
    ) {
      const { list = [] } = state.reviews[payload.parentSpaceId] ?? {}
      state.reviews[payload.parentSpaceId] = { list, hasFailed: true, isLoading: false }
      state.message = payload.message
      state.isLoading = false
    },
    resetActiveListing(state) {
      state.activeListing = DEFAULT_LISTING
    },
    /** The token of a partner whose link brought the guest. */
    setRwgToken(_state, _action: PayloadAction<string>) {},
    getPriceEstimate(state, { payload }: PayloadAction<{ listingId: string; country: string }>) {
      state.isPriceEstimateLoading = true
      state.priceEstimateListingId.requested = payload.listingId
    },
    getPriceEstimateSuccess(state, { payload }: PayloadAction<PriceEstimate>) {
      state.priceEstimate = payload
      state.priceEstimateListingId.held = state.priceEstimateListingId.requested
      state.isPriceEstimateLoading = false
    },
    getPriceEstimateFailure(state) {
      state.isPriceEstimateLoading = false
    },
    resetPriceEstimate(state) {
      state.priceEstimate = null
      state.isPriceEstimateLoading = false
    },
    setShowingImageDetails(state, { payload }: PayloadAction<boolean>) {
      state.imageView.showingDetails = payload
    },
    setInitialImageIndex(state, { payload }: PayloadAction<number>) {
      state.imageView.initialIndex = payload
    },
    setImageViewMode(state, { payload }: PayloadAction<ImageViewMode>) {
      state.imageView.mode = payload
    },
    /** The chosen mode stays for the next gallery. */
    resetImageView(state) {
      state.imageView.showingDetails = false
      state.imageView.initialIndex = 0
    },
  },
})

export const {
  getListing,
  getListingSuccess,
  getListingFailure,
  getListingReviews,
  getListingReviewsSuccess,
  getListingReviewsFailure,
  resetActiveListing,
  setRwgToken,
  getPriceEstimate,
  getPriceEstimateSuccess,
  getPriceEstimateFailure,
  resetPriceEstimate,
  setShowingImageDetails,
  setInitialImageIndex,
  setImageViewMode,
  resetImageView,
} = listingsSlice.actions

export const listingsReducer = listingsSlice.reducer
