import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { PendingContracts } from 'app/records/bookings/bookingContract'
import { WithdrawReasons } from 'app/screens/ManageBooking/reasons'
import type { BookingInformation } from 'app/records/prices/bookingInformation'
import { mergeListingAddons, resetGuestUpdate } from 'app/screens/UpdateBooking/updateBookingSlice'
import { AddOnCategory } from 'app/services/listings/enumerations'
import { startWorker } from 'app/services/state/requestReducers'
import type { OfferPayload, PrepaidMenuAddOn, TypedAmount } from './customOfferPayload'

const sending = {
  sendOfferLoading: false,
  sendOfferFailed: false,
  sendOfferSuccess: false,
  /** Why the offer could not be sent. */
  sendOfferError: '',
}

/** What depends on the booking for which the offer is written. */
const noOffer = {
  customOfferQuote: {} as PendingContracts,
  customOfferQuoteError: '',
  isQuoteLoading: false,
  /** The quote that is shown is not the price of what the host has written last. */
  hasQuoteFailed: false,
  prepaidMenuAddOns: [] as PrepaidMenuAddOn[],
}

/** The guest's answer to an offer. */
const noAnswer = {
  alcoholConsumed: false,
  hostRulesAccepted: false,
  hostRulesAcceptanceError: false,
  suggestedCredits: 0,
  creditsLoading: false,
  applyCreditsToOffer: false,
}

const initialState = {
  ...noAnswer,
  /** The booking whose offer the answer is meant for. */
  reviewedBookingId: '',
  // The host's withdrawal of an offer.
  offerWithdrawReason: WithdrawReasons.NeedsRevision as string,
  offerWithdrawOtherText: '',
  withdrawHasError: false,
  withdrawProcessing: false,
  withdrawComplete: false,
  // The offer that the host is writing.
  customSubtotal: 0 as TypedAmount,
  customCleaningTotal: 0 as TypedAmount,
  customGratuityPercent: 0 as TypedAmount,
  ...noOffer,
  ...sending,
}

/** What the guest accepts an offer with, and the total that was on the screen. */
export type OfferAcceptance = {
  bookingId: string
  /** What the guest has seen of the offer. */
  total: number
  terms: string
  alcohol_consumed: boolean
  guest_payment_card_id: string
  guest_payment_customer_id: string
  fc_token: string
  guest_payment_cv_credit_amount: number
}

export const customOfferSlice = createSlice({
  name: 'customOffer',
  initialState,
  reducers: {
    getCustomOfferQuote(state, _action: PayloadAction<OfferPayload>) {
      state.customOfferQuoteError = ''
      state.isQuoteLoading = true
      state.hasQuoteFailed = false
    },
    getCustomOfferQuoteSuccess(state, { payload }: PayloadAction<PendingContracts>) {
      state.customOfferQuote = payload
      state.customOfferQuoteError = ''
      state.isQuoteLoading = false
    },
    getCustomOfferQuoteFailure(state, { payload }: PayloadAction<string>) {
      state.customOfferQuoteError = payload
      state.isQuoteLoading = false
      state.hasQuoteFailed = true
    },
    sendCustomOffer(state, _action: PayloadAction<OfferPayload>) {
      state.sendOfferLoading = true
      state.sendOfferFailed = false
    },
    sendCustomOfferSuccess(state) {
      state.sendOfferLoading = false
      state.sendOfferSuccess = true
    },
    sendCustomOfferFailure(state, { payload }: PayloadAction<string>) {
      state.sendOfferLoading = false
      state.sendOfferFailed = true
      state.sendOfferError = payload
    },
    clearCustomOfferSubmissionState(state) {
      Object.assign(state, sending)
    },
    setCustomSubtotal(state, { payload }: PayloadAction<TypedAmount>) {
      state.customSubtotal = payload
    },
    setCustomCleaningTotal(state, { payload }: PayloadAction<TypedAmount>) {
      state.customCleaningTotal = payload
    },
    setCustomGratuityPercentage(state, { payload }: PayloadAction<TypedAmount>) {
      state.customGratuityPercent = payload
    },
    updatePrepaidMenuAddOnCost(
      state,
      { payload }: PayloadAction<{ id: string; customPrice: TypedAmount }>,
    ) {
      const addOn = state.prepaidMenuAddOns.find(({ id }) => id === payload.id)
      if (addOn) addOn.customPrice = payload.customPrice
    },

    acceptOfferRequest: startWorker<OfferAcceptance>(),
    acceptOfferRequestSuccess: () => initialState,
    acceptOfferRequestFailure: startWorker<string | undefined>(),
    /** What was agreed to for one host's offer is not given to another's. */
    reviewOffer(state, { payload }: PayloadAction<{ bookingId: string }>) {
      if (state.reviewedBookingId !== payload.bookingId) Object.assign(state, noAnswer)
      state.reviewedBookingId = payload.bookingId
    },
    setAlcoholConsumed(state, { payload }: PayloadAction<boolean>) {
      state.alcoholConsumed = payload
    },
    setHostRulesAcceptance(state, { payload }: PayloadAction<boolean>) {
      state.hostRulesAccepted = payload
      if (payload) state.hostRulesAcceptanceError = false
    },
    triggerHostRulesAcceptanceError(state) {
      state.hostRulesAcceptanceError = true
    },
    getPaymentOptions(
      state,
      _action: PayloadAction<{
        control_id: string
        guest_payment_cv_credit_amount: number
        total: number
      }>,
    ) {
      state.creditsLoading = true
    },
    getPaymentOptionsSuccess(
      state,
      { payload }: PayloadAction<Pick<BookingInformation, 'guest_payment_method_details'>>,
    ) {
      state.suggestedCredits = payload.guest_payment_method_details?.subtotal_cv_credit ?? 0
      state.creditsLoading = false
    },
    getPaymentOptionsFailure(state) {
      state.creditsLoading = false
    },
    toggleOfferCredits(state, { payload }: PayloadAction<boolean>) {
      state.applyCreditsToOffer = payload
    },

    setOfferWithdrawReason(state, { payload }: PayloadAction<string>) {
      state.offerWithdrawReason = payload
    },
    setOfferWithdrawOtherText(state, { payload }: PayloadAction<string>) {
      state.offerWithdrawOtherText = payload
    },
    withdrawOfferRequest(state, _action: PayloadAction<{ bookingId: string }>) {
      state.withdrawHasError = false
      state.withdrawComplete = false
      state.withdrawProcessing = true
    },
    withdrawOfferRequestSuccess(state) {
      state.withdrawProcessing = false
      state.withdrawComplete = true
    },
    withdrawOfferRequestFailure(state, _action: PayloadAction<string | undefined>) {
      state.withdrawHasError = true
      state.withdrawProcessing = false
    },

    resetCustomOfferState: () => initialState,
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
      // An offer that was given up must not leave its menu and its quote to the next one.
      .addCase(resetGuestUpdate, (state) => ({ ...state, ...noOffer })),
})

export const {
  getCustomOfferQuote,
  getCustomOfferQuoteSuccess,
  getCustomOfferQuoteFailure,
  sendCustomOffer,
  sendCustomOfferSuccess,
  sendCustomOfferFailure,
  clearCustomOfferSubmissionState,
  setCustomSubtotal,
  setCustomCleaningTotal,
  setCustomGratuityPercentage,
  updatePrepaidMenuAddOnCost,
  acceptOfferRequest,
  acceptOfferRequestSuccess,
  acceptOfferRequestFailure,
  reviewOffer,
  setAlcoholConsumed,
  setHostRulesAcceptance,
  triggerHostRulesAcceptanceError,
  getPaymentOptions,
  getPaymentOptionsSuccess,
  getPaymentOptionsFailure,
  toggleOfferCredits,
  setOfferWithdrawReason,
  setOfferWithdrawOtherText,
  withdrawOfferRequest,
  withdrawOfferRequestSuccess,
  withdrawOfferRequestFailure,
  resetCustomOfferState,
} = customOfferSlice.actions

export const customOfferReducer = customOfferSlice.reducer
