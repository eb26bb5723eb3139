import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { OwnerListing, Space } from 'app/services/profile/profile'
import {
  profilesMeIsHostSelector,
  profilesSsoIdSelector,
  selectHasOwnProfileFailed,
} from 'app/session/profileSelectors'
import type { RootState } from 'app/session/rootState'
import { ssoIdSelector } from 'app/session/userSelectors'

const initialState = {
  /** Null until the server has responded. The profile itself reaches the store later, after the user's cards. */
  isHost: null as boolean | null,
  /** Since the user signed in, or since the app has started. Android can start it again in the same process. */
  areSpacesRequested: false,
  /** The spaces of the signed-in host, by the host's id. */
  profileSpaces: {} as Record<string, Space[]>,
  haveSpacesFailed: false,
  /** The host has changed one since they were loaded. */
  haveSpacesChanged: false,
  /** By their owners' ids. */
  profileListings: {} as Record<string, OwnerListing[]>,
  haveListingsFailed: false,
}

/** The spaces of the signed-in host, and the listings of hosts. */
const spacesSlice = createSlice({
  name: 'spaces',
  initialState,
  reducers: {
    recognizeHost(state, { payload }: PayloadAction<boolean>) {
      state.isHost = payload
    },
    getProfileSpacesRequest(
      state,
      { payload }: PayloadAction<{ ssoId?: string; haveChanged?: boolean } | undefined>,
    ) {
      state.areSpacesRequested = true
      state.haveSpacesFailed = false
      if (payload?.haveChanged) state.haveSpacesChanged = true
    },
    forgetSpacesRequest(state) {
      state.areSpacesRequested = false
    },
    getProfileSpacesSuccess(
      state,
      { payload }: PayloadAction<{ ssoId: string; data: { spaces: Space[] } }>,
    ) {
      state.profileSpaces = { [payload.ssoId]: payload.data.spaces }
      state.haveSpacesChanged = false
    },
    /** Without a payload it clears the spaces. */
    getProfileSpacesFailure(
      state,
      { payload }: PayloadAction<{ ssoId: string; data: Space[] } | undefined>,
    ) {
      state.profileSpaces = payload ? { [payload.ssoId]: payload.data } : {}
      state.haveSpacesFailed = true
    },

    getProfileListingsRequest(state, _action: PayloadAction<{ ssoId: string }>) {
      state.haveListingsFailed = false
    },
    getProfileListingsSuccess(
      state,
      { payload }: PayloadAction<{ ssoId: string; listings: OwnerListing[] }>,
    ) {
      state.profileListings[payload.ssoId] = payload.listings
    },
    getProfileListingsFailure(state, _action: PayloadAction<{ message: string }>) {
      state.haveListingsFailed = true
    },
  },
})

export const {
  recognizeHost,
  getProfileSpacesRequest,
  forgetSpacesRequest,
  getProfileSpacesSuccess,
  getProfileSpacesFailure,
  getProfileListingsRequest,
  getProfileListingsSuccess,
  getProfileListingsFailure,
} = spacesSlice.actions

export const spacesReducer = spacesSlice.reducer

const noSpaces: Space[] = []
const noListings: OwnerListing[] = []

export const selectProfileSpaces = (state: RootState) => state.spaces.profileSpaces
export const selectAreSpacesRequested = (state: RootState) => state.spaces.areSpacesRequested
export const selectHaveSpacesFailed = (state: RootState) => state.spaces.haveSpacesFailed
/** The spaces are stale: the host has changed one, and the refetch has failed. */
export const selectAreSpacesStale = (state: RootState) =>
  state.spaces.haveSpacesFailed && state.spaces.haveSpacesChanged
export const selectMySpaces = (state: RootState) =>
  selectProfileSpaces(state)[profilesSsoIdSelector(state) ?? ''] ?? noSpaces
export const selectListingsOf = (state: RootState, id: string) =>
  state.spaces.profileListings[id] ?? noListings
export const selectMyListings = (state: RootState) =>
  selectListingsOf(state, profilesSsoIdSelector(state) ?? '')

const selectHostSpaces = (state: RootState) =>
  selectProfileSpaces(state)[profilesSsoIdSelector(state) ?? ssoIdSelector(state) ?? '']

/** Only a host with at least one space has the Calendar tab. */
export const selectShowCalendarTab = (state: RootState) =>
  profilesMeIsHostSelector(state) && Boolean(selectHostSpaces(state)?.length)

/** False for guests as soon as the server has responded, and once the profile has failed to load. */
export const selectMayBeHost = (state: RootState) =>
  Boolean(ssoIdSelector(state)) &&
  state.spaces.isHost !== false &&
  !selectHasOwnProfileFailed(state)

/** Whether a host's Calendar tab may still appear. False for guests, and once a request has failed. */
export const selectIsCalendarTabPending = (state: RootState) =>
  selectMayBeHost(state) &&
  !(profilesMeIsHostSelector(state) && selectHostSpaces(state)) &&
  !selectHaveSpacesFailed(state)

/** The space that holds a listing, when its owner's spaces are loaded. */
export const selectSpaceOfListing = (
  state: RootState,
  { ownerId, parentSpaceId }: { ownerId: string; parentSpaceId: string },
) => selectProfileSpaces(state)[ownerId]?.find(({ _id }) => _id === parentSpaceId)
