import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { unread, type LoadedRecord } from 'app/records/loadedRecord'
import { keptWhileShown } from 'app/services/state/keptById'
import { DEFAULT_LISTING, type ListingDetails } from 'app/records/listings/listingDetails'
import { FAILURE, LOADING, SUCCESS } from 'app/services/values/constants'
import type { RootState } from 'app/session/rootState'

const editedListingSlice = createSlice({
  name: 'edit_listing/listing',
  initialState: unread as LoadedRecord<ListingDetails>,
  reducers: {
    getEditedListing: (state, _action: PayloadAction<{ _id: string }>) => ({
      ...state,
      status: LOADING,
    }),
    getEditedListingSuccess: (state, { payload: value }: PayloadAction<ListingDetails>) => ({
      ...state,
      value,
      status: SUCCESS,
    }),
    getEditedListingFailure: (state, _action: PayloadAction<{ _id: string }>) => ({
      ...state,
      status: FAILURE,
    }),
  },
})

export const { getEditedListing, getEditedListingSuccess, getEditedListingFailure } =
  editedListingSlice.actions

/**
 * Listings in the words of their hosts. Those that guests read may be translations, which no editor may
 * store.
 */
export const editedListingsReducer = keptWhileShown('_id', editedListingSlice.reducer)

export const selectEditedListings = (state: RootState) => state.editListing.listings
export const selectEditedListing = (state: RootState, listingId: string) =>
  selectEditedListings(state)[listingId]?.state.value ?? DEFAULT_LISTING
export const selectIsEditedListingLoading = (state: RootState, listingId: string) =>
  selectEditedListings(state)[listingId]?.state.status === LOADING
