import { createSelector } from '@reduxjs/toolkit'
import type { RootState } from './rootState'
import { ssoIdSelector } from './userSelectors'

/** The signed-in user's own profile. */
export const profilesMeSelector = (state: RootState) => state.profiles.profiles.me
export const profilesSsoIdSelector = (state: RootState) => profilesMeSelector(state)?.SSOid ?? null
/** The server says so before the profile is in the store. */
export const profilesMeIsHostSelector = (state: RootState) =>
  profilesMeSelector(state)?.is_host ?? state.spaces.isHost ?? false
export const selectUserEmail = (state: RootState) => profilesMeSelector(state)?.email ?? ''

/** A user by id; the profile of the signed-in one is stored separately from the others. */
export const selectProfileOf = (state: RootState, id: string) =>
  (id === profilesSsoIdSelector(state) ? profilesMeSelector(state) : state.profiles.profiles[id]) ??
  null
export const selectIsProfileLoading = (state: RootState) => state.profiles.isProfileLoading
export const selectHasProfileFailed = (state: RootState, id: string) =>
  Boolean(state.profiles.failedProfiles[id])
/** The profile of the signed-in user could not be loaded, and there is no earlier one to show. */
export const selectHasOwnProfileFailed = (state: RootState) =>
  !profilesMeSelector(state) && selectHasProfileFailed(state, ssoIdSelector(state) ?? '')

export const selectPushPermissions = createSelector(
  [
    (state: RootState) => state.profiles.pushPermissions.alerts,
    (state: RootState) => state.profiles.pushPermissions.inspire,
    (state: RootState) => state.profiles.pushPermissions.transactional,
  ],
  (alerts, inspire, transactional) => ({ alerts, inspire, transactional }),
)

export const selectTransactProblem = (state: RootState) => state.profiles.transactProblem
export const selectTransactProblemLoader = (state: RootState) => state.profiles.transactPending

export const selectNuxAttachments = (state: RootState) => state.nux.inboxAttachments
export const selectShowNuxOverlay = (state: RootState) => state.nux.showShadowOverlay
