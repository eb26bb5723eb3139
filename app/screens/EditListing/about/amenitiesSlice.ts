import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { v4 } from 'uuid'
import { clearEditListingFields } from 'app/screens/EditListing/editListingActions'
import { isFilled } from 'app/screens/EditListing/checkedText'
import { UseType } from 'app/records/listings/useTypes'

/** An amenity that the server offers: its fixed English id and its name in the user's language. */
export type AmenityCatalogEntry = { id: string; name: string }

/** One that the listing will have. Its name is a catalogue id, or what the host typed. */
export type SelectedAmenity = { _id: string; name: string }

type Catalogue = Record<string, AmenityCatalogEntry[] | undefined>

const catalogueKeys: Record<string, string> = {
  [UseType.Meeting]: 'offsite',
  [UseType.Production]: 'production',
  [UseType.Event]: 'events',
}

/** What a listing of the use type has to have; the host cannot take it away. */
export const requiredFor: Record<string, string[] | undefined> = {
  [UseType.Meeting]: ['WiFi', 'Chairs', 'Tables'],
  [UseType.Production]: [],
  [UseType.Event]: [],
}

const noCustomAmenity = { id: undefined as string | undefined, title: '', isValid: false }

export const amenitiesSlice = createSlice({
  name: 'edit_listing/about/amenities',
  initialState: {
    isLoading: false,
    errorMessage: '',
    amenitiesList: {} as Catalogue,
    /** The part of the catalogue that fits the open listing. */
    allAmenities: [] as AmenityCatalogEntry[],
    selectedAmenities: [] as SelectedAmenity[],
    customAmenity: noCustomAmenity,
  },
  reducers: {
    updateAmenitiesList(state, { payload: useType }: PayloadAction<string>) {
      const entries = state.amenitiesList[catalogueKeys[useType] ?? ''] ?? []
      state.allAmenities = [...entries].sort((a, b) => +(a.name > b.name) - +(a.name < b.name))
    },
    setAmenities(state, { payload }: PayloadAction<SelectedAmenity[]>) {
      state.selectedAmenities = payload
    },
    setSelectedAmenity: {
      prepare: (name: string) => ({ payload: name, meta: { newId: v4() } }),
      reducer(state, { payload: name, meta }: PayloadAction<string, string, { newId: string }>) {
        const others = state.selectedAmenities.filter((amenity) => amenity.name !== name)
        const wasSelected = others.length < state.selectedAmenities.length
        state.selectedAmenities = wasSelected ? others : [...others, { _id: meta.newId, name }]
      },
    },
    removeCustomAmenity(state, { payload }: PayloadAction<string>) {
      state.selectedAmenities = state.selectedAmenities.filter(({ _id }) => _id !== payload)
    },
    changeCustomAmenityTitle(state, { payload }: PayloadAction<{ id?: string; title: string }>) {
      const { id, title } = payload
      state.customAmenity = { id, title, isValid: isFilled(title) }
    },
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
  extraReducers: (builder) => {
    // The catalogue serves the next listing too.
    builder.addCase(clearEditListingFields, (state) => {
      state.selectedAmenities = []
      state.customAmenity = noCustomAmenity
    })
  },
})

export const {
  updateAmenitiesList,
  setAmenities,
  setSelectedAmenity,
  removeCustomAmenity,
  changeCustomAmenityTitle,
  getAmenitiesListRequest,
  getAmenitiesListSuccess,
  getAmenitiesListFailure,
} = amenitiesSlice.actions
