import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { clearCreateBookingFields } from './clearCreateBookingFields'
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
}

const initialState = {
  ...noBooking,
  /** The fraud check refused the last request. */
  isFraudNoAuth: false,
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
    resetCheckout: () => initialState,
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
  resetCheckout,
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
