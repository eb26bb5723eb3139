/*
 * Keeps a load record for each listing that is being edited. The slice's reducers deal with a
 * single record, and `keptWhileMounted` applies them by `_id`, so the payload of each action has
 * to contain one. The selectors then index the kept records by listing id.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { LOADING } from 'app/basics/constants'
import { DEFAULT_LISTING, type ListingDetails } from 'app/records/listings/listingDetails'
import {
  startLoad,
  finishLoad,
  failLoad,
  initialRecord,
  type LoadedRecord,
} from 'app/records/loadedRecord'
import { keptWhileMounted } from 'app/services/state/keptById'
import type { RootState } from 'app/session/rootState'

const editedListingSlice = createSlice({
  name: 'edit_listing/listing',
  initialState: initialRecord as LoadedRecord<ListingDetails>,
  reducers: {
    getEditedListing: (
      state,
      { payload }: PayloadAction<{ _id: string; inBackground?: boolean }>,
    ) => startLoad(state, payload.inBackground),
    getEditedListingSuccess: (state, { payload }: PayloadAction<ListingDetails>) =>
      finishLoad(state, payload),
    // The payload serves to find the record; the reducer itself doesn't read it.
    getEditedListingFailure: (state, _action: PayloadAction<{ _id: string }>) =>
      failLoad(state, ''),
  },
})

export const { getEditedListing, getEditedListingSuccess, getEditedListingFailure } =
  editedListingSlice.actions

/**
 * Listings with their hosts' original texts. Those of `listingsSlice`, for guests, may be translated, and an editor
 * must not save a translation.
 */
export const editedListingsReducer = keptWhileMounted('_id', editedListingSlice.reducer)

export const selectEditedListings = (state: RootState) => state.editListing.listings
/**
 * A missing record and a record without a value both give `DEFAULT_LISTING`, so the result alone
 * doesn't tell whether the listing has loaded.
 */
export const selectEditedListing = (state: RootState, listingId: string) =>
  selectEditedListings(state)[listingId]?.state.value ?? DEFAULT_LISTING
export const selectIsEditedListingLoading = (state: RootState, listingId: string) =>
  selectEditedListings(state)[listingId]?.state.status === LOADING
