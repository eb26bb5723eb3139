import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { clearCreateBookingFields } from './clearCreateBookingFields'
import type { PaymentCard } from 'app/services/profile/profile'
import { NEW_CARD_ID } from './checkout/paymentConstants'
import { SplitPaymentVariant } from './splitPaymentVariant'

/** What does not outlive the booking in progress. */
const noBooking = {
  isLoading: false,
  /** The booking is being quoted anew, with credits or without. */
  loadingCVCredits: false,
  errorMessage: '',
  isPlatformPayPaymentAvailable: false,
  isKlarnaAvailable: false,
  isKlarnaPayMethod: false,
  applyCredits: false,
  /** They were applied when the checkout was left, and are again when the guest comes back to it. */
  keepsCredits: false,
}

const initialState = {
  ...noBooking,
  /** The fraud check refused the last request. */
  isFraudNoAuth: false,
  /** The card that was chosen for this booking. Until then the one that was used last pays. */
  card: null as PaymentCard | null,
  /** What was chosen in the payment service's own sheet, as long as the service keeps it. */
  sheetCard: null as PaymentCard | null,
  /** The payment service's own sheet pays, and not a saved card. */
  useStripePaymentSheet: false,
  /** Null until the guest chooses, or something is chosen for them. */
  splitPaymentVariant: null as SplitPaymentVariant | null,
  /** The payment method as analytics names it. */
  stripePaymentAnalytic: 'card',
  /** The guest pays with the phone's wallet. */
  isPlatformPayMethod: false,
}

type CheckoutState = typeof initialState

const finishBooking = (state: CheckoutState) => {
  state.isLoading = false
  state.errorMessage = ''
}

export const checkoutSlice = createSlice({
  name: 'checkout',
  initialState,
  reducers: {
    /** `fc_token` identifies the device to the fraud check; without a saved card the id is empty. */
    createBooking(state, _action: PayloadAction<{ fc_token: string; paymentMethodId: string }>) {
      state.isLoading = true
      state.errorMessage = ''
    },
    createBookingSuccessful: finishBooking,
    processingBookingSuccessful: finishBooking,
    createBookingFailure(
      state,
      { payload }: PayloadAction<{ errorMessage: string; isFraudNoAuth?: boolean }>,
    ) {
      state.isLoading = false
      state.errorMessage = payload.errorMessage
      state.isFraudNoAuth = payload.isFraudNoAuth ?? false
    },
    applyCorvantiaCredits(state, { payload }: PayloadAction<boolean>) {
      state.applyCredits = payload
      state.loadingCVCredits = true
    },
    applyCorvantiaCreditsSuccessful(state) {
      state.loadingCVCredits = false
    },
    applyCorvantiaCreditsFailure(state) {
      state.applyCredits = !state.applyCredits
      state.loadingCVCredits = false
    },
    openCheckout(state) {
      if (!state.keepsCredits) return
      state.applyCredits = true
      state.keepsCredits = false
    },
    /**
     * Nobody waits for a payment any more. What was chosen stays, for the guest may come back. Only the
     * steps before show prices without credits.
     */
    closeCheckout(state) {
      finishBooking(state)
      state.isFraudNoAuth = false
      state.keepsCredits ||= state.applyCredits
      state.applyCredits = false
    },
    resetCheckout: () => initialState,
    chooseCard(state, { payload }: PayloadAction<PaymentCard>) {
      state.card = payload
      state.useStripePaymentSheet = payload.id === NEW_CARD_ID
      if (state.useStripePaymentSheet) state.sheetCard = payload
      state.isPlatformPayMethod = false
    },
    forgetSheetCard(state) {
      state.sheetCard = null
      state.useStripePaymentSheet = false
    },
    setUseStripePaymentSheet(state, { payload }: PayloadAction<boolean>) {
      state.useStripePaymentSheet = payload
    },
    setStripePaymentAnalytic(state, { payload }: PayloadAction<string>) {
      state.stripePaymentAnalytic = payload
    },
    setSplitPaymentVariant(state, { payload }: PayloadAction<SplitPaymentVariant>) {
      state.splitPaymentVariant = payload
    },
    /** Pays in parts until the guest chooses. */
    suggestSplitPayment(state) {
      state.splitPaymentVariant ??= SplitPaymentVariant.PayPart
    },
    setPlatformPayMethod(state, { payload }: PayloadAction<boolean>) {
      state.isPlatformPayMethod = payload
    },
    setKlarnaPayMethod(state, { payload }: PayloadAction<boolean>) {
      state.isKlarnaPayMethod = payload
    },
    getStripeConfigsRequest() {},
    getStripeConfigsSuccess(
      state,
      { payload }: PayloadAction<{ platformPayMethod: boolean; klarnaPayMethod: boolean }>,
    ) {
      state.isPlatformPayPaymentAvailable = payload.platformPayMethod
      state.isKlarnaAvailable = payload.klarnaPayMethod
    },
    getStripeConfigsFailure(state) {
      state.isPlatformPayPaymentAvailable = false
    },
  },
  extraReducers: (builder) =>
    builder.addCase(clearCreateBookingFields, (state) => ({ ...state, ...noBooking })),
})

export const {
  createBooking,
  createBookingSuccessful,
  processingBookingSuccessful,
  createBookingFailure,
  applyCorvantiaCredits,
  applyCorvantiaCreditsSuccessful,
  applyCorvantiaCreditsFailure,
  openCheckout,
  closeCheckout,
  resetCheckout,
  chooseCard,
  forgetSheetCard,
  setUseStripePaymentSheet,
  setStripePaymentAnalytic,
  setSplitPaymentVariant,
  suggestSplitPayment,
  setPlatformPayMethod,
  setKlarnaPayMethod,
  getStripeConfigsRequest,
  getStripeConfigsSuccess,
  getStripeConfigsFailure,
} = checkoutSlice.actions

export const checkoutReducer = checkoutSlice.reducer
