import { createSlice } from '@reduxjs/toolkit'
import type { BookingInformation } from 'app/records/prices/bookingInformation'
import { keptWhileMounted } from 'app/services/state/keptById'
import type { RootState } from 'app/session/rootState'
import type { OfListing } from './ofListing'

const initialState = {
  isFlexible: false,
  activity: '',
  numOfGuests: 1,
  /** The inquiry's price is loading. */
  isPricing: false,
  alcoholConsumed: false,
  /** The search that has prefilled the inquiry. It does so only once: the guest may have changed the values since. */
  prefilledFrom: '',
  /** Alcohol was preselected (`assumeService`). The guest may have changed that since. */
  isServiceAssumed: false,
  /** The ids of the guest's earlier inquiries; undefined until they are loaded. */
  earlierIds: undefined as string[] | undefined,
}

/**
 * What a guest's first message to a host is about. Its days and its quote are those of the booking in
 * progress, and its text is in a form (`messageForms.ts`).
 */
const inquirySlice = createSlice({
  name: 'inquiry',
  initialState,
  reducers: {
    updateFlexible(state, { payload }: OfListing<{ isFlexible: boolean }>) {
      state.isFlexible = payload.isFlexible
    },
    updateActivity(state, { payload }: OfListing<{ activity: string }>) {
      state.activity = payload.activity
    },
    updateNumOfGuests(state, { payload }: OfListing<{ guests: number }>) {
      state.numOfGuests = payload.guests
    },
    setAlcoholConsumed(state, { payload }: OfListing<{ isConsumed: boolean }>) {
      state.alcoholConsumed = payload.isConsumed
    },
    setPrefilledFrom(state, { payload }: OfListing<{ search: string }>) {
      state.prefilledFrom = payload.search
    },
    /** Full service includes drinks: preselects alcohol once, until the guest changes it. */
    assumeService(state, _action: OfListing) {
      if (state.isServiceAssumed) return
      state.isServiceAssumed = true
      state.alcoholConsumed = true
    },
    getEarlierInquiriesSuccess(state, { payload }: OfListing<{ ids: string[] }>) {
      state.earlierIds = payload.ids
    },
    getInquiryPricing(state, _action: OfListing) {
      state.isPricing = true
    },
    getInquiryPricingSuccess(state, _action: OfListing<{ quote: BookingInformation }>) {
      state.isPricing = false
    },
    getInquiryPricingFailure(state, _action: OfListing) {
      state.isPricing = false
    },
    resetInquiryState: (_state, _action: OfListing) => initialState,
  },
})

export const {
  updateFlexible,
  updateActivity,
  updateNumOfGuests,
  setAlcoholConsumed,
  setPrefilledFrom,
  assumeService,
  getEarlierInquiriesSuccess,
  getInquiryPricing,
  getInquiryPricingSuccess,
  getInquiryPricingFailure,
  resetInquiryState,
} = inquirySlice.actions

export const inquiryReducer = keptWhileMounted('listingId', inquirySlice.reducer)

export const selectInquiry = (state: RootState, listingId: string) =>
  state.inquiry[listingId]?.state ?? initialState
