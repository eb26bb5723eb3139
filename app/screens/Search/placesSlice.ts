/*
 * Keeps the latest place predictions together with the state of their request. `getPlaces` marks
 * the start, and either outcome ends the loading.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { PlacesResponse } from 'app/services/places/googleApi'

export type PlacesQuery = {
  locationValue: string
  sessionToken: string
  /** The caller's name, if it also needs the response as an event (`LocationSearchLink$`). */
  from?: string
}

/**
 * `predictions` is undefined until the first success.
 */
const initialState = { places: {} as PlacesResponse, message: '', isLoading: false }

const placesSlice = createSlice({
  name: 'places',
  initialState,
  reducers: {
    // The reducer ignores the query, which travels in the action for other listeners.
    getPlaces(state, _action: PayloadAction<PlacesQuery>) {
      state.isLoading = true
    },
    getPlacesSuccess(state, { payload }: PayloadAction<{ data: PlacesResponse; message: string }>) {
      state.places = payload.data
      state.message = payload.message
      state.isLoading = false
    },
    // The earlier places stay in the state.
    getPlacesFailure(state, { payload }: PayloadAction<{ message: string }>) {
      state.message = payload.message
      state.isLoading = false
    },
  },
})

export const { getPlaces, getPlacesSuccess, getPlacesFailure } = placesSlice.actions

export const placesReducer = placesSlice.reducer
