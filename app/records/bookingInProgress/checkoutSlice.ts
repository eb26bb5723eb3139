import { createSlice } from '@reduxjs/toolkit'
import type { AgreedTerms } from 'app/records/bookings/agreedTerms'
import type { PaymentCard } from 'app/services/profile/profile'
import { startWorker } from 'app/services/state/requestReducers'
import { clearCreateBookingFields } from './clearCreateBookingFields'
import type { OfListing } from './ofListing'
import { NEW_CARD_ID } from './payment/paymentConstants'
import { SplitPaymentVariant } from './payment/splitPaymentVariant'
import { waysToPay, type WayToPay } from './payment/waysToPay'

/** The sums and terms of a booking, and what the guest had chosen: another choice has another price. */
type Agreement = { choice: string; shown: AgreedTerms }

/** What does not outlive the booking in progress. */
const noBooking = {
  isLoading: false,
  /** The booking is being quoted anew, with credits or without. */
  loadingCVCredits: false,
  errorMessage: '',
  /** What the guest agreed to with the last press, whose request has failed. */
  agreement: null as Agreement | null,
  /** What the payment service can take for this booking besides cards. */
  availableWays: [] as WayToPay[],
  applyCredits: false,
  /** Credits were applied when the checkout was left, and are again when the guest comes back to it. */
  keepsCredits: false,
}

const initialState = {
  ...noBooking,
  /** The fraud check refused the last request. */
  isFraudNoAuth: false,
  /** The card that pays this booking. Until the guest chooses, it is the one that they used last before. */
  card: null as PaymentCard | null,
  /** What was chosen in the payment service's own sheet, as long as the service keeps it. */
  sheetCard: null as PaymentCard | null,
  /** Null until the guest chooses, or something is chosen for them. */
  splitPaymentVariant: null as SplitPaymentVariant | null,
  wayToPay: 'card' as WayToPay,
}

type CheckoutState = typeof initialState

const endPayment = (state: CheckoutState) => {
  state.isLoading = false
  state.errorMessage = ''
}

/** What was chosen before may be offered no longer. */
const offerWays = (state: CheckoutState, ways: WayToPay[]) => {
  state.availableWays = ways
  if (!ways.includes(state.wayToPay)) state.wayToPay = 'card'
}

const finishBooking = (state: CheckoutState, _action: OfListing) => endPayment(state)

const checkoutSlice = createSlice({
  name: 'checkout',
  initialState,
  reducers: {
    /** `fc_token` identifies the device to the fraud check; without a saved card the id is empty. */
    createBooking(state, _action: OfListing<{ fc_token: string; paymentMethodId: string }>) {
      state.isLoading = true
      state.errorMessage = ''
    },
    createBookingSuccessful: finishBooking,
    processingBookingSuccessful: finishBooking,
    createBookingFailure(
      state,
      {
        payload,
      }: OfListing<{ errorMessage: string; isFraudNoAuth?: boolean; agreement?: Agreement | null }>,
    ) {
      state.isLoading = false
      state.agreement = payload.agreement ?? null
      state.errorMessage = payload.errorMessage
      state.isFraudNoAuth = payload.isFraudNoAuth ?? false
    },
    applyCorvantiaCredits(state, { payload }: OfListing<{ isApplied: boolean }>) {
      state.applyCredits = payload.isApplied
      state.loadingCVCredits = true
    },
    applyCorvantiaCreditsSuccessful(state, _action: OfListing) {
      state.loadingCVCredits = false
    },
    applyCorvantiaCreditsFailure(state, _action: OfListing) {
      // Where they were removed, the price on the screen is without them already.
      state.applyCredits = false
      state.loadingCVCredits = false
    },
    openCheckout(state, _action: OfListing) {
      if (!state.keepsCredits) return
      state.applyCredits = true
      state.keepsCredits = false
    },
    /**
     * Nobody waits for a payment any more. What was chosen stays, for the guest may come back. Only the
     * steps before show prices without credits.
     */
    closeCheckout(state, _action: OfListing) {
      endPayment(state)
      state.isFraudNoAuth = false
      state.keepsCredits ||= state.applyCredits
      state.applyCredits = false
    },
    resetCheckout: (_state, _action: OfListing) => initialState,
    chooseCard(state, { payload }: OfListing<{ card: PaymentCard }>) {
      state.card = payload.card
      if (payload.card.id === NEW_CARD_ID) state.sheetCard = payload.card
      if (!waysToPay[state.wayToPay].needsCard) state.wayToPay = 'card'
    },
    /** What the guest has seen here stays, whatever they pay with elsewhere. */
    keepCard(state, { payload }: OfListing<{ card: PaymentCard }>) {
      state.card ??= payload.card
    },
    /** The payment service's new sheet forgets what was chosen in the last one, for whichever booking. */
    forgetSheetCard(state) {
      state.sheetCard = null
    },
    setSplitPaymentVariant(state, { payload }: OfListing<{ variant: SplitPaymentVariant }>) {
      state.splitPaymentVariant = payload.variant
    },
    /** Pays in parts until the guest chooses. */
    suggestSplitPayment(state, _action: OfListing) {
      state.splitPaymentVariant ??= SplitPaymentVariant.PayPart
    },
    setWayToPay(state, { payload }: OfListing<{ wayToPay: WayToPay }>) {
      state.wayToPay = payload.wayToPay
    },
    getStripeConfigsRequest: startWorker<OfListing['payload']>(),
    getStripeConfigsSuccess(state, { payload }: OfListing<{ ways: WayToPay[] }>) {
      offerWays(state, payload.ways)
    },
    getStripeConfigsFailure(state, _action: OfListing) {
      offerWays(
        state,
        state.availableWays.filter((way) => !waysToPay[way].isWallet),
      )
    },
  },
  extraReducers: (builder) =>
    builder.addCase(clearCreateBookingFields, (state) => {
      Object.assign(state, noBooking)
      // The next checkout may not offer it, and would hide that a card is charged.
      if (waysToPay[state.wayToPay].choice) state.wayToPay = 'card'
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
  setWayToPay,
  getStripeConfigsRequest,
  getStripeConfigsSuccess,
  getStripeConfigsFailure,
} = checkoutSlice.actions

export const checkoutReducer = checkoutSlice.reducer
