import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { changeRecord, createHeldRecords, dropRecord, holdRecord } from 'app/records/heldRecords'
import { DEFAULT_LISTING, type ListingDetails } from 'app/records/listings/listingDetails'
import { FAILURE, LOADING, SUCCESS } from 'app/services/values/constants'
import type { RootState } from 'app/session/rootState'

/**
 * Listings in the words of their hosts. Those that guests read may be translations, which no editor may
 * store.
 */
export const editedListingsSlice = createSlice({
  name: 'edit_listing/listings',
  initialState: createHeldRecords<ListingDetails>(),
  reducers: {
    holdEditedListing(state, { payload: listingId }: PayloadAction<string>) {
      holdRecord(state, listingId)
    },
    dropEditedListing(state, { payload: listingId }: PayloadAction<string>) {
      dropRecord(state, listingId)
    },
    getEditedListing(state, { payload: listingId }: PayloadAction<string>) {
      changeRecord(state, listingId, { status: LOADING })
    },
    getEditedListingSuccess(state, { payload: listing }: PayloadAction<ListingDetails>) {
      changeRecord(state, listing._id, { value: listing, status: SUCCESS })
    },
    getEditedListingFailure(state, { payload: listingId }: PayloadAction<string>) {
      changeRecord(state, listingId, { status: FAILURE })
    },
  },
})

export const {
  holdEditedListing,
  dropEditedListing,
  getEditedListing,
  getEditedListingSuccess,
  getEditedListingFailure,
} = editedListingsSlice.actions

export const selectEditedListings = (state: RootState) => state.editListing.listings
export const selectEditedListing = (state: RootState, listingId: string) =>
  selectEditedListings(state)[listingId]?.value ?? DEFAULT_LISTING
export const selectIsEditedListingLoading = (state: RootState, listingId: string) =>
  selectEditedListings(state)[listingId]?.status === LOADING
