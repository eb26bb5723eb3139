import {
  selectChosenPaymentMethod,
  selectNewBooking,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { NEW_CARD_ID } from 'app/records/bookingInProgress/payment/paymentConstants'
import { walletName, paymentMethods } from 'app/records/bookingInProgress/payment/paymentMethods'
import { selectLastSelectedCard, selectSavedCard } from 'app/records/cards/cardsSlice'
import type { RootState } from 'app/session/rootState'

/**
 * The card that pays for this booking. The payment service keeps only the last selection of its sheet. A previous one
 * can't be charged, and no other card replaces it automatically.
 */
export function selectPaymentCard(state: RootState, listingId: string) {
  const { card, sheetCard } = selectNewBooking(state, listingId).checkout
  const chosen = card ?? selectLastSelectedCard(state)
  if (chosen?.id === NEW_CARD_ID) return sheetCard && chosen
  return card ? selectSavedCard(state, card) : chosen
}

/** How the guest pays when they tap the checkout's button. */
export function selectPaymentMethod(state: RootState, listingId: string) {
  const { paymentMethod } = selectNewBooking(state, listingId).checkout
  if (paymentMethod !== 'card') return paymentMethod
  const card = selectPaymentCard(state, listingId)
  if (!card?.id) return 'none'
  return card.id === NEW_CARD_ID ? 'sheet' : 'savedCard'
}

/** The payment method as analytics names it: also the wallet that was chosen in the payment service's sheet. */
export function selectStripePaymentAnalytic(state: RootState, listingId: string) {
  const isFromSheet = selectPaymentMethod(state, listingId) === 'sheet'
  const label = isFromSheet && selectPaymentCard(state, listingId)?.last4
  if (label === walletName) return walletName
  return paymentMethods[selectChosenPaymentMethod(state, listingId)].analyticsName
}
