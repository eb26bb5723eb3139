import { createSlice } from '@reduxjs/toolkit'
import type { AgreedTerms } from 'app/records/bookings/agreedTerms'
import type { PaymentCard } from 'app/services/profile/profile'
import { startWorker } from 'app/services/state/requestReducers'
import type { ListingAction } from './aboutListing'
import { clearCreateBookingFields } from './clearCreateBookingFields'
import { NEW_CARD_ID } from './payment/paymentConstants'
import { paymentMethods, type PaymentMethod } from './payment/paymentMethods'
import { SplitPaymentVariant } from './payment/splitPaymentVariant'

/** The amounts and terms that the guest has seen, and what they had chosen: another choice has another price. */
type Agreement = { choice: string; shown: AgreedTerms }

/** Reset by `clearCreateBookingFields`. */
const initialBookingFields = {
  isLoading: false,
  /** A new quote is loading, with or without credits. */
  loadingCVCredits: false,
  errorMessage: '',
  /** What the guest agreed to in the last request, if that has failed. */
  agreement: null as Agreement | null,
  /** The payment methods besides cards that the payment service supports for this booking. */
  availablePaymentMethods: [] as PaymentMethod[],
  applyCredits: false,
  /** Credits were applied when the checkout unmounted. They are applied again when the guest returns to it. */
  keepsCredits: false,
}

const initialState = {
  ...initialBookingFields,
  /** The fraud check has rejected the last request. */
  isFraudNoAuth: false,
  /** The card that pays for this booking. Until the guest chooses one, it is the one that they used last. */
  card: null as PaymentCard | null,
  /** The card chosen in the payment service's own sheet, as long as the service keeps it. */
  sheetCard: null as PaymentCard | null,
  /** Null until the guest chooses, or the app preselects an option. */
  splitPaymentVariant: null as SplitPaymentVariant | null,
  paymentMethod: 'card' as PaymentMethod,
}

type CheckoutState = typeof initialState

const endPayment = (state: CheckoutState) => {
  state.isLoading = false
  state.errorMessage = ''
}

/** Falls back to a card if the chosen payment method is no longer available. */
const offerPaymentMethods = (state: CheckoutState, methods: PaymentMethod[]) => {
  state.availablePaymentMethods = methods
  if (!methods.includes(state.paymentMethod)) state.paymentMethod = 'card'
}

const finishBooking = (state: CheckoutState, _action: ListingAction) => endPayment(state)

const checkoutSlice = createSlice({
  name: 'checkout',
  initialState,
  reducers: {
    /** `fc_token` identifies the device to the fraud check; without a saved card the id is empty. */
    createBooking(state, _action: ListingAction<{ fc_token: string; paymentMethodId: string }>) {
      state.isLoading = true
      state.errorMessage = ''
    },
    createBookingSuccessful: finishBooking,
    processingBookingSuccessful: finishBooking,
    createBookingFailure(
      state,
      {
        payload,
      }: ListingAction<{
        errorMessage: string
        isFraudNoAuth?: boolean
        agreement?: Agreement | null
      }>,
    ) {
      state.isLoading = false
      state.agreement = payload.agreement ?? null
      state.errorMessage = payload.errorMessage
      state.isFraudNoAuth = payload.isFraudNoAuth ?? false
    },
    applyCorvantiaCredits(state, { payload }: ListingAction<{ isApplied: boolean }>) {
      state.applyCredits = payload.isApplied
      state.loadingCVCredits = true
    },
    applyCorvantiaCreditsSuccessful(state, _action: ListingAction) {
      state.loadingCVCredits = false
    },
    applyCorvantiaCreditsFailure(state, _action: ListingAction) {
      // False also if removing them has failed: the price on the screen is without them already (optimistic).
      state.applyCredits = false
      state.loadingCVCredits = false
    },
    openCheckout(state, _action: ListingAction) {
      if (!state.keepsCredits) return
      state.applyCredits = true
      state.keepsCredits = false
    },
    /**
     * The checkout has unmounted, and no longer waits for a payment. The guest's choices stay, since they may return.
     * Only credits are removed, because the previous steps show prices without them.
     */
    closeCheckout(state, _action: ListingAction) {
      endPayment(state)
      state.isFraudNoAuth = false
      state.keepsCredits ||= state.applyCredits
      state.applyCredits = false
    },
    resetCheckout: (_state, _action: ListingAction) => initialState,
    chooseCard(state, { payload }: ListingAction<{ card: PaymentCard }>) {
      state.card = payload.card
      if (payload.card.id === NEW_CARD_ID) state.sheetCard = payload.card
      if (!paymentMethods[state.paymentMethod].needsCard) state.paymentMethod = 'card'
    },
    /** Keeps the card that the guest has seen here, even if they use another one elsewhere. */
    keepCard(state, { payload }: ListingAction<{ card: PaymentCard }>) {
      state.card ??= payload.card
    },
    /** The payment service's new sheet discards the card chosen in the previous one, for all bookings. */
    forgetSheetCard(state) {
      state.sheetCard = null
    },
    setSplitPaymentVariant(state, { payload }: ListingAction<{ variant: SplitPaymentVariant }>) {
      state.splitPaymentVariant = payload.variant
    },
    /** Preselects paying in parts, unless the guest has chosen already. */
    suggestSplitPayment(state, _action: ListingAction) {
      state.splitPaymentVariant ??= SplitPaymentVariant.PayPart
    },
    setPaymentMethod(state, { payload }: ListingAction<{ paymentMethod: PaymentMethod }>) {
      state.paymentMethod = payload.paymentMethod
    },
    getStripeConfigsRequest: startWorker<ListingAction['payload']>(),
    getStripeConfigsSuccess(state, { payload }: ListingAction<{ methods: PaymentMethod[] }>) {
      offerPaymentMethods(state, payload.methods)
    },
    getStripeConfigsFailure(state, _action: ListingAction) {
      offerPaymentMethods(
        state,
        state.availablePaymentMethods.filter((method) => !paymentMethods[method].isWallet),
      )
    },
  },
  extraReducers: (builder) =>
    builder.addCase(clearCreateBookingFields, (state) => {
      Object.assign(state, initialBookingFields)
      // The next checkout may not offer this method, and would then hide that a card is charged.
      if (paymentMethods[state.paymentMethod].choice) state.paymentMethod = 'card'
    }),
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
  keepCard,
  forgetSheetCard,
  setSplitPaymentVariant,
  suggestSplitPayment,
  setPaymentMethod,
  getStripeConfigsRequest,
  getStripeConfigsSuccess,
  getStripeConfigsFailure,
} = checkoutSlice.actions

export const checkoutReducer = checkoutSlice.reducer
