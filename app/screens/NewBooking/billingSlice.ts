import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** A state or province. */
export type BillingState = { code: string; name?: string }

/** A country with its states, and what it calls the lines of an address. */
export type BillingCountry = {
  code: string
  name?: string
  labels?: Record<string, string>
  zones?: BillingState[]
}

const initialState = {
  selectedBillingCountry: null as BillingCountry | null,
  /** Asked for in Canada only. */
  selectedBillingState: null as BillingState | null,
  billingAutoSaved: false,
  /** The guest has picked the country or the state. */
  billingUserUpdated: false,
}

export const billingSlice = createSlice({
  name: 'billing',
  initialState,
  reducers: {
    processBilling() {},
    updateSelectedBillingCountry(state, { payload }: PayloadAction<BillingCountry | null>) {
      state.selectedBillingCountry = payload
    },
    updateSelectedBillingState(state, { payload }: PayloadAction<BillingState | null>) {
      state.selectedBillingState = payload
    },
    updateBillingAutoSaved(state, { payload }: PayloadAction<boolean>) {
      state.billingAutoSaved = payload
    },
    updateBillingUserUpdated(state, { payload }: PayloadAction<boolean>) {
      state.billingUserUpdated = payload
    },
    resetBillingDetails: () => initialState,
  },
})

export const {
  processBilling,
  updateSelectedBillingCountry,
  updateSelectedBillingState,
  updateBillingAutoSaved,
  updateBillingUserUpdated,
  resetBillingDetails,
} = billingSlice.actions

export const billingReducer = billingSlice.reducer
