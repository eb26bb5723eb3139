import { createSlice } from '@reduxjs/toolkit'
import type { BookingInformation } from 'app/records/prices/bookingInformation'
import { keptWhileShown } from 'app/services/state/keptById'
import type { RootState } from 'app/session/rootState'
import type { OfListing } from './ofListing'

const initialState = {
  isFlexible: false,
  activity: '',
  numOfGuests: 1,
  introMessage: '',
  /** Null until the guest types one; their profile's counts until then. The same for the profession. */
  organization: null as string | null,
  profession: null as string | null,
  /** Its price is asked for, or the inquiry is on its way. */
  isSubmitting: false,
  isSending: false,
  inquiryFailed: false,
  inquirySuccess: false,
  alcoholConsumed: false,
  /** What the search has filled in. The guest may have changed it since. */
  prefilledFrom: '',
  /** The same for the space's own service. */
  isServiceAssumed: false,
}

/** A guest's first message to a host. Its days and its quote are those of the booking in progress. */
export const inquirySlice = createSlice({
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
    updateIntroMessage(state, { payload }: OfListing<{ message: string }>) {
      state.introMessage = payload.message
    },
    updateOrganization(state, { payload }: OfListing<{ organization: string }>) {
      state.organization = payload.organization
    },
    updateProfession(state, { payload }: OfListing<{ profession: string }>) {
      state.profession = payload.profession
    },
    setAlcoholConsumed(state, { payload }: OfListing<{ isConsumed: boolean }>) {
      state.alcoholConsumed = payload.isConsumed
    },
    setPrefilledFrom(state, { payload }: OfListing<{ search: string }>) {
      state.prefilledFrom = payload.search
    },
    /** What is served comes with the space until the guest says otherwise. */
    assumeService(state, _action: OfListing) {
      if (state.isServiceAssumed) return
      state.isServiceAssumed = true
      state.alcoholConsumed = true
    },
    getInquiryPricing(state, _action: OfListing) {
      state.isSubmitting = true
    },
    getInquiryPricingSuccess(state, _action: OfListing<{ quote: BookingInformation }>) {
      state.isSubmitting = state.isSending
    },
    getInquiryPricingFailure(state, _action: OfListing) {
      state.isSubmitting = state.isSending
    },
    postInquiry(state, _action: OfListing) {
      state.isSubmitting = true
      state.isSending = true
      state.inquiryFailed = false
      state.inquirySuccess = false
    },
    postInquirySuccess(state, _action: OfListing) {
      state.isSubmitting = false
      state.isSending = false
      state.inquiryFailed = false
      state.inquirySuccess = true
    },
    postInquiryFailure(state, _action: OfListing) {
      state.isSubmitting = false
      state.isSending = false
      state.inquiryFailed = true
      state.inquirySuccess = false
    },
    resetInquiryState: (_state, _action: OfListing) => initialState,
  },
})

export const {
  updateFlexible,
  updateActivity,
  updateNumOfGuests,
  updateIntroMessage,
  updateOrganization,
  updateProfession,
  setAlcoholConsumed,
  setPrefilledFrom,
  assumeService,
  getInquiryPricing,
  getInquiryPricingSuccess,
  getInquiryPricingFailure,
  postInquiry,
  postInquirySuccess,
  postInquiryFailure,
  resetInquiryState,
} = inquirySlice.actions

export const inquiryReducer = keptWhileShown('listingId', inquirySlice.reducer)

export const selectInquiry = (state: RootState, listingId: string) =>
  state.inquiry[listingId]?.state ?? initialState
export const selectInquiryLoader = (state: RootState, listingId: string) =>
  selectInquiry(state, listingId).isSubmitting
