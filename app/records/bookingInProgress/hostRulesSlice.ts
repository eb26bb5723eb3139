import { createSlice } from '@reduxjs/toolkit'
import type { ListingAction } from './aboutListing'

const initialState = {
  acceptAgreement: false,
  /** The rules that the guest has accepted, as `describeRules` returns them. */
  acceptedRules: '',
  isLoading: false,
  /** The last load of the policy has failed. */
  hasFailed: false,
  /** The points of the host's policy on social events. */
  socialEventsPolicy: [] as string[],
}

const hostRulesSlice = createSlice({
  name: 'hostRules',
  initialState,
  reducers: {
    agreeToAcceptanceAgreement(state, { payload }: ListingAction<{ rules: string }>) {
      state.acceptAgreement = true
      state.acceptedRules = payload.rules
    },
    getSocialEventsPolicy(state, _action: ListingAction) {
      state.isLoading = true
      state.hasFailed = false
    },
    getSocialEventsPolicySuccess(state, { payload }: ListingAction<{ policy: string[] }>) {
      state.isLoading = false
      state.socialEventsPolicy = payload.policy
    },
    getSocialEventsPolicyFailure(state, _action: ListingAction) {
      state.isLoading = false
      state.hasFailed = true
    },
  },
})

export const {
  agreeToAcceptanceAgreement,
  getSocialEventsPolicy,
  getSocialEventsPolicySuccess,
  getSocialEventsPolicyFailure,
} = hostRulesSlice.actions

export const hostRulesReducer = hostRulesSlice.reducer
