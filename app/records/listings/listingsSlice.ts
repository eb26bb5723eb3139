/*
 * Keeps two kinds of state: a load record for each listing, and one shared state with the reviews
 * by space and the gallery's view mode. `getListing` and `getListingReviews` only mark a load as
 * begun; the sagas that watch them fetch the data and dispatch the matching success or failure.
 * `listingsApi` dispatches `getListingSuccess` too, so a success may arrive without a `getListing`
 * before it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import {
  startLoad,
  finishLoad,
  failLoad,
  initialRecord,
  type LoadedRecord,
} from 'app/records/loadedRecord'
import { keptWhileMounted } from 'app/services/state/keptById'
import { startWorker } from 'app/services/state/requestReducers'
import type { ListingDetails } from './listingDetails'
import type { ListingReview } from './listingReview'

export enum ImageViewMode {
  /** One photo a row. */
  Default = 'default',
  /** Two columns. */
  Panel = 'column',
}

/**
 * A filled `list` and `hasFailed` can occur together: the older reviews stay when a reload fails.
 */
type SpaceReviews = { list: ListingReview[]; hasFailed: boolean; isLoading: boolean }

const initialState = {
  /** The reviews by the id of their space. */
  reviews: {} as Record<string, SpaceReviews | undefined>,
  /** How the guest likes to see photos, in every gallery. */
  imageView: { mode: ImageViewMode.Default },
}

/**
 * Describes the record of a single listing. `keptWhileMounted` files the records by `_id`, which
 * is why each payload carries one, even where the reducer doesn't read it.
 */
const listingSlice = createSlice({
  name: 'listing',
  initialState: initialRecord as LoadedRecord<ListingDetails>,
  reducers: {
    getListing: (state, { payload }: PayloadAction<{ _id: string; inBackground?: boolean }>) =>
      startLoad(state, payload.inBackground),
    getListingSuccess: (state, { payload }: PayloadAction<ListingDetails>) =>
      finishLoad(state, payload),
    getListingFailure: (state, { payload }: PayloadAction<{ _id: string; message: string }>) =>
      failLoad(state, payload.message),
  },
})

export const { getListing, getListingSuccess, getListingFailure } = listingSlice.actions

/** Listings by their id. Each is kept while a screen shows it. */
export const listingRecordsReducer = keptWhileMounted('_id', listingSlice.reducer)

const listingsSlice = createSlice({
  name: 'listings',
  initialState,
  reducers: {
    getListingReviews(state, { payload }: PayloadAction<{ parentSpaceId: string }>) {
      // The old list and failure flag survive the start of a reload, so after a failure
      // `hasFailed` stays true during the retry until a success clears it. A space without an
      // entry starts with no reviews and no failure.
      const { list = [], hasFailed = false } = state.reviews[payload.parentSpaceId] ?? {}
      state.reviews[payload.parentSpaceId] = { list, hasFailed, isLoading: true }
    },
    getListingReviewsSuccess(
      state,
      { payload }: PayloadAction<{ parentSpaceId: string; data: ListingReview[] }>,
    ) {
      const { parentSpaceId, data: list } = payload
      // The new list replaces the old one and is not appended to it.
      state.reviews[parentSpaceId] = { list, hasFailed: false, isLoading: false }
    },
    getListingReviewsFailure(
      state,
      { payload }: PayloadAction<{ parentSpaceId: string; message: string }>,
    ) {
      // The message in the payload is not stored; the state records only that the load has failed.
      const { list = [] } = state.reviews[payload.parentSpaceId] ?? {}
      state.reviews[payload.parentSpaceId] = { list, hasFailed: true, isLoading: false }
    },
    /** The token of a partner whose link brought the guest. */
    setRwgToken: startWorker<string>(),
    setImageViewMode(state, { payload }: PayloadAction<ImageViewMode>) {
      state.imageView.mode = payload
    },
  },
})

export const {
  getListingReviews,
  getListingReviewsSuccess,
  getListingReviewsFailure,
  setRwgToken,
  setImageViewMode,
} = listingsSlice.actions

export const listingsReducer = listingsSlice.reducer
