import { createSlice } from '@reduxjs/toolkit'
import type { BookingInformation } from 'app/records/prices/bookingInformation'
import { keptWhileMounted } from 'app/services/state/keptById'
import type { RootState } from 'app/session/rootState'
import type { ListingAction } from './aboutListing'

const initialState = {
  isFlexible: false,
  activity: '',
  /** 0 until the guest has said how many. */
  numOfGuests: 0,
  /** The inquiry's price is loading. */
  isPricing: false,
  alcoholConsumed: false,
  /** The searched activity, once it has been filled in: the guest may have changed it since. */
  prefilledActivity: '',
  /** Alcohol was preselected (`assumeService`). The guest may have changed that since. */
  isAlcoholPreselected: false,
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
    updateFlexible(state, { payload }: ListingAction<{ isFlexible: boolean }>) {
      state.isFlexible = payload.isFlexible
    },
    updateActivity(state, { payload }: ListingAction<{ activity: string }>) {
      state.activity = payload.activity
    },
    updateNumOfGuests(state, { payload }: ListingAction<{ guests: number }>) {
      state.numOfGuests = payload.guests
    },
    setAlcoholConsumed(state, { payload }: ListingAction<{ isConsumed: boolean }>) {
      state.alcoholConsumed = payload.isConsumed
    },
    prefillActivity(state, { payload }: ListingAction<{ activity: string }>) {
      if (payload.activity !== state.prefilledActivity) state.activity = payload.activity
      state.prefilledActivity = payload.activity
    },
    /** Full service includes drinks: preselects alcohol once, until the guest changes it. */
    preselectAlcohol(state, _action: ListingAction) {
      if (state.isAlcoholPreselected) return
      state.isAlcoholPreselected = true
      state.alcoholConsumed = true
    },
    getEarlierInquiriesSuccess(state, { payload }: ListingAction<{ ids: string[] }>) {
      state.earlierIds = payload.ids
    },
    getInquiryPricing(state, _action: ListingAction) {
      state.isPricing = true
    },
    getInquiryPricingSuccess(state, _action: ListingAction<{ quote: BookingInformation }>) {
      state.isPricing = false
    },
    getInquiryPricingFailure(state, _action: ListingAction) {
      state.isPricing = false
    },
    resetInquiryState: (_state, _action: ListingAction) => initialState,
  },
})

export const {
  updateFlexible,
  updateActivity,
  updateNumOfGuests,
  setAlcoholConsumed,
  prefillActivity,
  preselectAlcohol,
  getEarlierInquiriesSuccess,
  getInquiryPricing,
  getInquiryPricingSuccess,
  getInquiryPricingFailure,
  resetInquiryState,
} = inquirySlice.actions

export const inquiryReducer = keptWhileMounted('listingId', inquirySlice.reducer)

export const selectInquiry = (state: RootState, listingId: string) =>
  state.inquiry[listingId]?.state ?? initialState
