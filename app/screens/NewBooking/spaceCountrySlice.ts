/*
 * Keeps the countries and states of an owner's spaces in the store, next to a loading flag and a
 * message. The request action goes through the shared `begin`, and then either success stores the
 * payload or failure goes through the shared `fail`.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Space } from 'app/services/profile/profile'
import { begin, fail } from 'app/services/state/requestReducers'
import type { RootState } from 'app/session/rootState'

export type OwnerSpaces = { spaces?: Pick<Space, '_id' | 'country' | 'state'>[] }

const initialState = { isLoading: false, message: '', spaceCountryStatus: {} as OwnerSpaces }

/** The countries of the user's own spaces. That of the first one is the default billing country of a host. */
const spaceCountrySlice = createSlice({
  name: 'spaceCountry',
  initialState,
  reducers: {
    getSpaceCountryStatusRequest: begin<void>(),
    getSpaceCountryStatusSuccess(state, { payload }: PayloadAction<OwnerSpaces>) {
      state.isLoading = false
      // Replaces the earlier answer instead of merging with it, so a payload without `spaces`
      // drops those held before.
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
