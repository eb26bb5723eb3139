import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Space } from 'app/services/profile/profile'
import { begin, fail } from 'app/services/state/requestReducers'
import type { RootState } from 'app/session/rootState'

export type OwnerSpaces = { spaces?: Pick<Space, '_id' | 'country' | 'state'>[] }

const initialState = { isLoading: false, message: '', spaceCountryStatus: {} as OwnerSpaces }

/** Where the user's own spaces are: a host's bills go there until the host says otherwise. */
const spaceCountrySlice = createSlice({
  name: 'spaceCountry',
  initialState,
  reducers: {
    getSpaceCountryStatusRequest: begin<void>(),
    getSpaceCountryStatusSuccess(state, { payload }: PayloadAction<OwnerSpaces>) {
      state.isLoading = false
      state.spaceCountryStatus = payload
    },
    getSpaceCountryStatusFailure: fail,
  },
})

export const {
  getSpaceCountryStatusRequest,
  getSpaceCountryStatusSuccess,
  getSpaceCountryStatusFailure,
} = spaceCountrySlice.actions

export const spaceCountryReducer = spaceCountrySlice.reducer

export const selectSpaceCountryStatus = (state: RootState) => state.spaceCountry.spaceCountryStatus
export const selectIsSpaceCountryLoading = (state: RootState) => state.spaceCountry.isLoading
