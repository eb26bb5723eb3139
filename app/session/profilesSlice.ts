import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { FormKey } from 'app/services/forms/formTitles'
import type { Profile, PushPermissions } from 'app/services/profile/profile'
import type { ProfileChanges } from 'app/services/profile/profileApi'
import { startWorker } from 'app/services/state/requestReducers'

type Message = { message: string }

type ProfilesState = {
  /** A profile is loading: the user's own, or another one. */
  isProfileLoading: boolean
  /** The profiles that could not be loaded last time, by id. */
  failedProfiles: Record<string, boolean>
  message: string
  /** "me" is the signed-in user's own profile; the others are kept by their ids. */
  profiles: Record<string, Profile | null>
  /** What keeps the user from booking; null when nothing does. */
  transactProblem: string[] | null
  transactPending: boolean
  pushPermissions: PushPermissions
  /** A change of the push permissions is being saved. */
  arePermissionsSending: boolean
}

const initialState: ProfilesState = {
  isProfileLoading: false,
  failedProfiles: {},
  message: '',
  profiles: {},
  transactProblem: null,
  transactPending: false,
  pushPermissions: { alerts: false, inspire: false, transactional: false },
  arePermissionsSending: false,
}

export const readPushPermissions = ({ push_permissions: stored }: Profile): PushPermissions => ({
  alerts: stored?.marketing_alerts ?? null,
  inspire: stored?.marketing_inspire ?? null,
  transactional: stored?.transactional ?? null,
})

type ProfileUpdate = ProfileChanges & {
  /** The form with these changes. A picture from a social sign-in has none. */
  form?: FormKey
  /** A photo that is still to be uploaded. */
  image?: { url?: string; name?: string }
}

/** The profile and permissions of the signed-in user, and the profiles of others that were opened. */
const profilesSlice = createSlice({
  name: 'profiles',
  initialState,
  reducers: {
    getProfileRequest(state, { payload }: PayloadAction<{ ssoId: string; identity?: boolean }>) {
      state.isProfileLoading = true
      delete state.failedProfiles[payload.ssoId]
    },
    getProfileSuccess(
      state,
      { payload }: PayloadAction<{ data: Record<string, Profile> } & Message>,
    ) {
      state.isProfileLoading = false
      state.message = payload.message
      Object.assign(state.profiles, payload.data)
      // A profile that loads while a change is being saved may not contain it yet.
      if (payload.data.me && !state.arePermissionsSending) {
        state.pushPermissions = readPushPermissions(payload.data.me)
      }
    },
    getProfileFailure(state, { payload }: PayloadAction<Message & { ssoId: string }>) {
      state.isProfileLoading = false
      state.failedProfiles[payload.ssoId] = true
      state.message = payload.message
    },

    updateProfileRequest: startWorker<ProfileUpdate>(),
    updateProfileSuccess(
      state,
      { payload }: PayloadAction<{ data: Record<string, Profile> } & Message>,
    ) {
      // The profile of another user may be open by the time the own one is saved.
      Object.assign(state.profiles, payload.data)
      state.message = payload.message
    },
    updateProfileFailure(state, { payload }: PayloadAction<Message>) {
      state.message = payload.message
    },

    getProfileTransactRequest(state) {
      state.transactPending = true
      state.transactProblem = null
      state.message = ''
    },
    getProfileTransactSuccess(
      state,
      { payload }: PayloadAction<{ data: string[] | null } & Message>,
    ) {
      state.transactPending = false
      state.transactProblem = payload.data
      state.message = payload.message
    },
    getProfileTransactFailure(state, { payload }: PayloadAction<Message>) {
      state.transactPending = false
      state.message = payload.message
    },

    verifyProfileContact(state, { payload }: PayloadAction<'email' | 'phone'>) {
      const own = state.profiles.me
      if (own) own[`${payload}_verified`] = true
    },
    requestAccountDeletion: startWorker(),
    /** Optimistic update: the change shows before the server has saved it. */
    setPushPermissions(state, { payload }: PayloadAction<Partial<PushPermissions>>) {
      state.pushPermissions = { ...state.pushPermissions, ...payload }
      state.arePermissionsSending = Boolean(state.profiles.me)
    },
    setPushPermissionsSuccess(
      state,
      { payload }: PayloadAction<NonNullable<Profile['push_permissions']>>,
    ) {
      if (state.profiles.me) state.profiles.me.push_permissions = payload
    },
    /**
     * The latest change was saved or rejected. Shows what the server has stored, if anything: a rollback after an
     * error.
     */
    settlePushPermissions(state) {
      const { me } = state.profiles
      state.arePermissionsSending = false
      if (me?.push_permissions) state.pushPermissions = readPushPermissions(me)
    },
  },
})

export const {
  getProfileFailure,
  getProfileRequest,
  getProfileSuccess,
  getProfileTransactFailure,
  getProfileTransactRequest,
  getProfileTransactSuccess,
  requestAccountDeletion,
  setPushPermissions,
  setPushPermissionsSuccess,
  settlePushPermissions,
  updateProfileFailure,
  updateProfileRequest,
  updateProfileSuccess,
  verifyProfileContact,
} = profilesSlice.actions

export const profilesReducer = profilesSlice.reducer
