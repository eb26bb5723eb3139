/*
 * Holds the photos of the listing while they are edited.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import type { ListingImage } from 'app/records/listings/listingDetails'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'

export const photosSlice = createFieldSlice({
  name: 'about/photos',
  initialState: { photos: [] as ListingImage[] },
  reducers: {
    // The payload replaces the whole list, so a caller that adds or moves one photo must pass all
    // the others too.
    setPhotos(state, { payload }: PayloadAction<ListingImage[]>) {
      state.photos = payload
    },
  },
})

export const { setPhotos } = photosSlice.actions
