import { createSlice } from '@reduxjs/toolkit'
import type { InquiryDate } from 'app/records/bookings/bookingSchedule'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import {
  type BookingInformation,
  DEFAULT_BOOKING_INFORMATION,
} from 'app/records/prices/bookingInformation'
import type { AddOnModel } from 'app/services/listings/addOnsConverter'
import { startWorker } from 'app/services/state/requestReducers'
import type { ListingAction } from './aboutListing'
import { applyCorvantiaCredits } from './checkoutSlice'
import { clearCreateBookingFields } from './clearCreateBookingFields'
import { getInquiryPricingSuccess } from './inquirySlice'

/** The request for a quote. */
export type BookingQuoteQuery = {
  listing: ListingDetails
  host_id: string
  /** "anonymous" when nobody is signed in. */
  guest_id: string
  space_id: string
  listing_id: string
  guest_sso_id: string
  host_sso_id: string
  number_of_guests: number
  schedule: InquiryDate[]
  addOns: AddOnModel[]
  sales_tax_disable?: boolean
  isRefetch?: boolean
}

/** Overrides the values of the booking in progress. */
export type QuoteOptions = {
  schedule?: InquiryDate[]
  numOfGuests?: number | string
  addOns?: AddOnModel[]
  disableSalesTax?: boolean
  /** Nobody has asked for it: without a response from the server, the price that is shown stays. */
  isRefetch?: boolean
}

const initialState = {
  isLoading: false,
  message: '',
  /** The choices for which a quote was last requested. */
  requestedFor: '',
  bookingInformation: DEFAULT_BOOKING_INFORMATION,
}

const reviewPricingSlice = createSlice({
  name: 'reviewPricing',
  initialState,
  reducers: {
    /** Fetches a quote for the values of the payload. */
    getBookingPricing: startWorker<ListingAction<BookingQuoteQuery>['payload']>(),
    /** Collects the guest's current choices, and dispatches `getBookingPricing` with them. */
    getBookingPricingNew: startWorker<ListingAction<QuoteOptions>['payload']>(),
    /** A request for a quote begins: the price is loading. */
    getBookingPricingIdle(state, { payload }: ListingAction<{ requestedFor: string }>) {
      state.isLoading = true
      state.requestedFor = payload.requestedFor
    },
    getBookingPricingSuccess(state, { payload }: ListingAction<{ data: BookingInformation }>) {
      state.isLoading = false
      state.message = ''
      state.bookingInformation = payload.data
    },
    getBookingPricingFailure(state, { payload }: ListingAction<{ message: string }>) {
      state.isLoading = false
      state.message = payload.message
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(getInquiryPricingSuccess, (state, { payload }) => {
        state.bookingInformation = payload.quote
      })
      .addCase(applyCorvantiaCredits, (state, { payload }) => {
        const details = state.bookingInformation.guest_payment_method_details
        if (payload.isApplied || !details) return
        // Optimistic update: every amount is shown without credits at once, before the new quote has loaded.
        details.subtotal_remaining = details.total
        details.subtotal_cv_credit = 0
      })
      .addCase(clearCreateBookingFields, () => initialState),
})

export const {
  getBookingPricing,
  getBookingPricingNew,
  getBookingPricingIdle,
  getBookingPricingSuccess,
  getBookingPricingFailure,
} = reviewPricingSlice.actions

export const reviewPricingReducer = reviewPricingSlice.reducer
