import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { AddOnCategory } from 'app/basics/enumerations'
import type { PendingContracts } from 'app/records/bookings/bookingContract'
import type { BookingInformation } from 'app/records/prices/bookingInformation'
import { mergeListingAddons, resetGuestUpdate } from 'app/screens/UpdateBooking/updateBookingSlice'
import { keptById } from 'app/services/state/keptById'
import { startWorker } from 'app/services/state/requestReducers'
import type { OfferPayload, PrepaidMenuAddOn } from './customOfferPayload'

/** Reset together with the offer's days and add-ons (`resetGuestUpdate`). */
const initialQuote = {
  customOfferQuote: {} as PendingContracts,
  customOfferQuoteError: '',
  isQuoteLoading: false,
  /** The last request has failed, so `customOfferQuote` isn't the price of the host's latest input. */
  hasQuoteFailed: false,
  prepaidMenuAddOns: [] as PrepaidMenuAddOn[],
}

/** The guest's answer to an offer. */
const initialAnswer = {
  /** Null until the guest changes the answer that was given for the booking. */
  alcoholConsumed: null as boolean | null,
  hostRulesAccepted: false,
  hostRulesAcceptanceError: false,
  suggestedCredits: 0,
  creditsLoading: false,
  applyCreditsToOffer: false,
}

/** A booking without an offer or an answer. */
export const initialOffer = {
  ...initialAnswer,
  ...initialQuote,
}

type BookingPayload = { bookingId: string }
type Failure = BookingPayload & { message: string }

/** What the guest sends to accept an offer. */
export type OfferAcceptance = BookingPayload & {
  /** The price and the terms that the guest has seen. */
  total: number
  terms: string
  alcohol_consumed: boolean
  guest_payment_card_id: string
  guest_payment_customer_id: string
  fc_token: string
  guest_payment_cv_credit_amount: number
}

/** The offer for a booking and the guest's answer to it. Each action names the booking. @internal */
export const customOfferSlice = createSlice({
  name: 'customOffer',
  initialState: initialOffer,
  reducers: {
    getCustomOfferQuote(state, _action: PayloadAction<BookingPayload & { offer: OfferPayload }>) {
      state.customOfferQuoteError = ''
      state.isQuoteLoading = true
      state.hasQuoteFailed = false
    },
    getCustomOfferQuoteSuccess(
      state,
      { payload }: PayloadAction<BookingPayload & { quote: PendingContracts }>,
    ) {
      state.customOfferQuote = payload.quote
      state.customOfferQuoteError = ''
      state.isQuoteLoading = false
    },
    getCustomOfferQuoteFailure(state, { payload }: PayloadAction<Failure>) {
      state.customOfferQuoteError = payload.message
      state.isQuoteLoading = false
      state.hasQuoteFailed = true
    },
    sendCustomOffer: startWorker<BookingPayload & { offer: OfferPayload }>(),

    acceptOfferRequest: startWorker<OfferAcceptance>(),
    acceptOfferRequestSuccess: (_state, _action: PayloadAction<BookingPayload>) => initialOffer,
    setAlcoholConsumed(
      state,
      { payload }: PayloadAction<BookingPayload & { isConsumed: boolean }>,
    ) {
      state.alcoholConsumed = payload.isConsumed
    },
    setHostRulesAcceptance(
      state,
      { payload }: PayloadAction<BookingPayload & { isAccepted: boolean }>,
    ) {
      state.hostRulesAccepted = payload.isAccepted
      if (payload.isAccepted) state.hostRulesAcceptanceError = false
    },
    triggerHostRulesAcceptanceError(state, _action: PayloadAction<BookingPayload>) {
      state.hostRulesAcceptanceError = true
    },
    getPaymentOptions(
      state,
      _action: PayloadAction<
        BookingPayload & { guest_payment_cv_credit_amount: number; total: number }
      >,
    ) {
      state.creditsLoading = true
    },
    getPaymentOptionsSuccess(
      state,
      {
        payload,
      }: PayloadAction<BookingPayload & Pick<BookingInformation, 'guest_payment_method_details'>>,
    ) {
      state.suggestedCredits = payload.guest_payment_method_details?.subtotal_cv_credit ?? 0
      state.creditsLoading = false
    },
    getPaymentOptionsFailure(state, _action: PayloadAction<BookingPayload>) {
      state.creditsLoading = false
    },
    toggleOfferCredits(state, { payload }: PayloadAction<BookingPayload & { isApplied: boolean }>) {
      state.applyCreditsToOffer = payload.isApplied
    },

    withdrawOfferRequest: startWorker<BookingPayload & { reason: string; isUpdate: boolean }>(),

    resetCustomOfferState: (_state, _action: PayloadAction<BookingPayload>) => initialOffer,
  },
  extraReducers: (builder) =>
    builder
      .addCase(mergeListingAddons, (state, { payload }) => {
        if (!payload.mergePrepaidAddOns) return
        state.prepaidMenuAddOns = payload.listingAddOns
          .filter(
            ({ type, category_id }) =>
              type === 'included' && category_id === AddOnCategory.FOOD_DRINKS,
          )
          .map(({ _id, unitCost, name }) => ({ id: _id, customPrice: unitCost, name }))
      })
      // The next offer must not start with the menu and the quote of an abandoned one.
      .addCase(resetGuestUpdate, (state) => ({ ...state, ...initialQuote })),
})

export const {
  getCustomOfferQuote,
  getCustomOfferQuoteSuccess,
  getCustomOfferQuoteFailure,
  sendCustomOffer,
  acceptOfferRequest,
  acceptOfferRequestSuccess,
  setAlcoholConsumed,
  setHostRulesAcceptance,
  triggerHostRulesAcceptanceError,
  getPaymentOptions,
  getPaymentOptionsSuccess,
  getPaymentOptionsFailure,
  toggleOfferCredits,
  withdrawOfferRequest,
  resetCustomOfferState,
} = customOfferSlice.actions

export const customOfferReducer = keptById('bookingId', customOfferSlice.reducer)
