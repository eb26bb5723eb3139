import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { FeeProfile } from 'app/records/fees/feeProfile'
import { createBillingSuccess, updateBillingSuccess } from 'app/records/fees/feesSlice'
import { startWorker } from 'app/services/state/requestReducers'
import type { ListingAction } from './aboutListing'

/** A state or province. */
export type BillingState = { code: string; name?: string }

/** A country with its states, and its labels for the fields of an address. */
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

/** A full address, which the guest enters later, replaces the country that they have chosen first. */
const resetOnFullAddress = (
  state: typeof initialState,
  { payload }: PayloadAction<FeeProfile | undefined>,
) => (payload?.has_full_address ? initialState : state)

const billingSlice = createSlice({
  name: 'billing',
  initialState,
  reducers: {
    processBilling: startWorker<ListingAction['payload']>(),
    updateSelectedBillingCountry(state, { payload }: ListingAction<{ country: BillingCountry }>) {
      state.selectedBillingCountry = payload.country
    },
    updateSelectedBillingState(state, { payload }: ListingAction<{ state: BillingState | null }>) {
      state.selectedBillingState = payload.state
    },
    updateBillingAutoSaved(state, _action: ListingAction) {
      state.billingAutoSaved = true
    },
    updateBillingUserUpdated(state, _action: ListingAction) {
      state.billingUserUpdated = true
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(createBillingSuccess, resetOnFullAddress)
      .addCase(updateBillingSuccess, resetOnFullAddress),
})

export const {
  processBilling,
  updateSelectedBillingCountry,
  updateSelectedBillingState,
  updateBillingAutoSaved,
  updateBillingUserUpdated,
} = billingSlice.actions

export const billingReducer = billingSlice.reducer
