/*
 * Keeps the guest's consent to the host's rules and the host's points on social events. A request
 * raises the loading flag, and its success or failure lowers it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const initialState = {
  acceptAgreement: false,
  isLoading: false,
  /** The points of the host's policy on social events. */
  socialEventsPolicy: [] as string[],
}

export const hostRulesSlice = createSlice({
  name: 'hostRules',
  initialState,
  reducers: {
    // Consent goes one way: no action of this slice withdraws it.
    agreeToAcceptanceAgreement(state) {
      state.acceptAgreement = true
    },
    getSocialEventsPolicy(state) {
      state.isLoading = true
    },
    getSocialEventsPolicySuccess(state, { payload }: PayloadAction<string[]>) {
      state.isLoading = false
      state.socialEventsPolicy = payload
    },
    // The points loaded earlier stay in place.
    getSocialEventsPolicyFailure(state) {
      state.isLoading = false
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
