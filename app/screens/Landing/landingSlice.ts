import { createSlice } from '@reduxjs/toolkit'

export type LandingState = {
  /** The app's loader waits for the first listings of the home screen. */
  holdLoaderForInitialListings: boolean
}

const initialState: LandingState = { holdLoaderForInitialListings: true }

export const landingSlice = createSlice({
  name: 'landing',
  initialState,
  reducers: {
    releaseLoaderForInitialListings(state) {
      state.holdLoaderForInitialListings = false
    },
  },
})

export const { releaseLoaderForInitialListings } = landingSlice.actions

export const landingReducer = landingSlice.reducer
