/*
 * Keeps the lists of referrals, keyed by user id, apart from the detail of the one referral that a
 * new user has followed. The workers fill both through the success actions. A failed load of a
 * list only sets a flag, which the next request clears, so a list that was loaded earlier stays
 * available in the meantime.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { ReferralDetail, ReferralList } from 'app/services/profile/profile'
import { startWorker } from 'app/services/state/requestReducers'
import { profilesSsoIdSelector } from 'app/session/profileSelectors'
import type { RootState } from 'app/session/rootState'

const initialState = {
  /** The referrals that a user has made, by the user's id. */
  profileReferrals: {} as Record<string, ReferralList>,
  isReferralsLoadFailed: false,
  /** The referral that a new user has followed to the sign-up. */
  referralDetail: null as ReferralDetail | null,
}

/** The user's own referrals, and the one that has led to a sign-up. */
const referralsSlice = createSlice({
  name: 'referrals',
  initialState,
  reducers: {
    getReferralDetailRequest: startWorker<{ referralId: string }>(),
    getReferralDetailSuccess(state, { payload }: PayloadAction<{ data: ReferralDetail }>) {
      state.referralDetail = payload.data
    },
    // Changes nothing, so a detail that was loaded earlier stays.
    getReferralDetailFailure(_state, _action: PayloadAction<{ message: string }>) {},

    // The payload is meant for the worker, which reads the id to load from it. The reducer only
    // clears the last failure.
    getProfileReferrals(state, _action: PayloadAction<{ SSOid?: string } | undefined>) {
      state.isReferralsLoadFailed = false
    },
    getProfileReferralsSuccess(
      state,
      { payload }: PayloadAction<{ ssoId: string; data: ReferralList }>,
    ) {
      // Replaces the whole list of this user instead of merging into it, and leaves the lists
      // under other ids alone.
      state.profileReferrals[payload.ssoId] = payload.data
    },
    getProfileReferralsFailure(state) {
      state.isReferralsLoadFailed = true
    },
    clearProfileReferrals(state) {
      state.profileReferrals = {}
      state.referralDetail = null
    },
  },
})

export const {
  getReferralDetailRequest,
  getReferralDetailSuccess,
  getReferralDetailFailure,
  getProfileReferrals,
  getProfileReferralsSuccess,
  getProfileReferralsFailure,
  clearProfileReferrals,
} = referralsSlice.actions

export const referralsReducer = referralsSlice.reducer

export const referralDetailSelector = (state: RootState) => state.referrals.referralDetail
export const selectHaveReferralsFailed = (state: RootState) => state.referrals.isReferralsLoadFailed
/** Undefined until they have loaded once. */
export const selectMyReferrals = (state: RootState) =>
  state.referrals.profileReferrals[profilesSsoIdSelector(state) ?? '']
