import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { FormKey } from 'app/services/forms/formTitles'
import { startWorker } from 'app/services/state/requestReducers'
import type { FeeProfile } from './feeProfile'

type SaveOptions = {
  /** Without a form, the address is saved in the background while a guest books. */
  form?: FormKey
  /** The offer whose price is recalculated with the address. */
  offeredBookingId?: string
}

type BillingCreation = SaveOptions & {
  billingPayload: FeeProfile & { fromCheckout?: boolean }
}
type BillingUpdate = SaveOptions & { feeProfileId: string; billingPayload: FeeProfile }

const initialAddress = {
  isPosting: false,
  isFetching: false,
  /** A request has ended, successfully or not. */
  hasFetched: false,
  hasFetchFailed: false,
  /** An empty record when there is none. */
  data: {} as FeeProfile,
}

const initialState = {
  billingAddress: initialAddress,
  vatAddress: initialAddress,
  /** The checkout has to ask for the address. */
  showBillingAddress: false,
  /** How often the billing address was saved, which may change what a booking costs. */
  billingSaves: 0,
}

type FeesState = typeof initialState
type AddressState = typeof initialAddress

const storeFetched = (address: AddressState, [profile = {}]: FeeProfile[]) => {
  address.hasFetched = true
  address.isFetching = false
  address.hasFetchFailed = false
  address.data = profile
}

const failFetch = (address: AddressState) => {
  address.hasFetched = true
  address.isFetching = false
  address.hasFetchFailed = true
}

const beginPost = <Payload>(state: FeesState, _action: PayloadAction<Payload>) => {
  state.billingAddress.isPosting = true
}

const storePosted = (state: FeesState, { payload }: PayloadAction<FeeProfile | undefined>) => {
  const { billingAddress } = state
  state.billingSaves++
  billingAddress.hasFetched = true
  billingAddress.isPosting = false
  billingAddress.hasFetchFailed = false
  billingAddress.data = payload ?? {}
}

const failPost = ({ billingAddress }: FeesState) => {
  billingAddress.hasFetched = true
  billingAddress.isFetching = false
  billingAddress.isPosting = false
}

const feesSlice = createSlice({
  name: 'fees',
  initialState,
  reducers: {
    fetchBillingRequest(state) {
      state.billingAddress.isFetching = true
    },
    fetchBillingSuccess(state, { payload }: PayloadAction<FeeProfile[]>) {
      storeFetched(state.billingAddress, payload)
      state.showBillingAddress = !state.billingAddress.data.has_full_address
    },
    fetchBillingFailure(state) {
      failFetch(state.billingAddress)
      // Paying requires a full address, so the user has to be able to enter one.
      state.showBillingAddress = !state.billingAddress.data.has_full_address
    },
    createBillingRequest: beginPost<BillingCreation>,
    createBillingSuccess: storePosted,
    createBillingFailure: failPost,
    updateBillingRequest: beginPost<BillingUpdate>,
    updateBillingSuccess: storePosted,
    updateBillingFailure: failPost,
    fetchVatRequest(state) {
      state.vatAddress.isFetching = true
    },
    fetchVatSuccess(state, { payload }: PayloadAction<FeeProfile[]>) {
      storeFetched(state.vatAddress, payload)
    },
    fetchVatFailure(state) {
      failFetch(state.vatAddress)
    },
    updateGuestBillingForOfferReview: startWorker<{ bookingId: string }>(),
  },
})

export const {
  fetchBillingRequest,
  fetchBillingSuccess,
  fetchBillingFailure,
  createBillingRequest,
  createBillingSuccess,
  createBillingFailure,
  updateBillingRequest,
  updateBillingSuccess,
  updateBillingFailure,
  fetchVatRequest,
  fetchVatSuccess,
  fetchVatFailure,
  updateGuestBillingForOfferReview,
} = feesSlice.actions

export const feesReducer = feesSlice.reducer
