import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { UseType } from 'app/records/listings/useTypes'
import type { RootState } from 'app/session/rootState'

/** An amenity that the server offers: its fixed English id and its name in the user's language. */
export type AmenityCatalogEntry = { id: string; name: string }

type Catalogue = Record<string, AmenityCatalogEntry[] | undefined>

const catalogueKeys: Record<string, string> = {
  [UseType.Meeting]: 'offsite',
  [UseType.Production]: 'production',
  [UseType.Event]: 'events',
}

/** The catalogue of amenities that hosts can select. */
export const amenitiesSlice = createSlice({
  name: 'edit_listing/about/amenities',
  initialState: { isLoading: false, errorMessage: '', amenitiesList: {} as Catalogue },
  reducers: {
    getAmenitiesListRequest(state) {
      state.isLoading = true
    },
    getAmenitiesListSuccess(state, { payload }: PayloadAction<Catalogue>) {
      state.isLoading = false
      state.errorMessage = ''
      state.amenitiesList = payload
    },
    getAmenitiesListFailure(state, { payload }: PayloadAction<string>) {
      state.isLoading = false
      state.errorMessage = payload
    },
  },
})

export const { getAmenitiesListRequest, getAmenitiesListSuccess, getAmenitiesListFailure } =
  amenitiesSlice.actions

export const selectAmenitiesList = (state: RootState) => state.editListing.amenities.amenitiesList

/** The part of the catalogue for a use type, sorted by name. */
export const getOfferedAmenities = (catalogue: Catalogue, useType: string) =>
  [...(catalogue[catalogueKeys[useType] ?? ''] ?? [])].sort(
    (a, b) => +(a.name > b.name) - +(a.name < b.name),
  )
