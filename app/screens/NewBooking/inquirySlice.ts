import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { BookingInformation } from 'app/records/prices/bookingInformation'

const initialState = {
  isFlexible: false,
  activity: '',
  numOfGuests: 1,
  introMessage: '',
  /** Null until the guest types one; their profile's counts until then. The same for the profession. */
  organization: null as string | null,
  profession: null as string | null,
  isSubmitting: false,
  inquiryFailed: false,
  inquirySuccess: false,
  alcoholConsumed: false,
}

/** A guest's first message to a host. Its days and its quote are those of the booking in progress. */
export const inquirySlice = createSlice({
  name: 'inquiry',
  initialState,
  reducers: {
    updateFlexible(state, { payload }: PayloadAction<boolean>) {
      state.isFlexible = payload
    },
    updateActivity(state, { payload }: PayloadAction<string>) {
      state.activity = payload
    },
    updateNumOfGuests(state, { payload }: PayloadAction<number>) {
      state.numOfGuests = payload
    },
    updateIntroMessage(state, { payload }: PayloadAction<string>) {
      state.introMessage = payload
    },
    updateOrganization(state, { payload }: PayloadAction<string>) {
      state.organization = payload
    },
    updateProfession(state, { payload }: PayloadAction<string>) {
      state.profession = payload
    },
    setAlcoholConsumed(state, { payload }: PayloadAction<boolean>) {
      state.alcoholConsumed = payload
    },
    getInquiryPricing(state) {
      state.isSubmitting = true
    },
    getInquiryPricingSuccess(state, _action: PayloadAction<BookingInformation>) {
      state.isSubmitting = false
    },
    getInquiryPricingFailure(state) {
      state.isSubmitting = false
    },
    postInquiry(state) {
      state.isSubmitting = true
      state.inquiryFailed = false
      state.inquirySuccess = false
    },
    postInquirySuccess(state) {
      state.isSubmitting = false
      state.inquiryFailed = false
      state.inquirySuccess = true
    },
    postInquiryFailure(state) {
      state.isSubmitting = false
      state.inquiryFailed = true
      state.inquirySuccess = false
    },
    resetInquiryState: () => initialState,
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
  getInquiryPricing,
  getInquiryPricingSuccess,
  getInquiryPricingFailure,
  postInquiry,
  postInquirySuccess,
  postInquiryFailure,
  resetInquiryState,
} = inquirySlice.actions

export const inquiryReducer = inquirySlice.reducer
