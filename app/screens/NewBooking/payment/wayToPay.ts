import { NEW_CARD_ID } from 'app/screens/NewBooking/checkout/paymentConstants'
import {
  selectIsKlarnaPayMethod,
  selectIsPlatformPayMethod,
  selectUseStripePaymentSheet,
} from 'app/screens/NewBooking/newBookingSelectors'
import { selectLastSelectedCard } from 'app/session/profileSelectors'
import type { RootState } from 'app/session/rootState'

/**
 * The card that pays this booking. The payment service keeps the last choice of its sheet alone: a former
 * one is gone, and no other card takes its place unasked.
 */
export function selectPaymentCard(state: RootState) {
  const card = state.createBooking.checkout.card ?? selectLastSelectedCard(state)
  return card?.id === NEW_CARD_ID && !selectUseStripePaymentSheet(state) ? null : card
}

/** What pays when the guest presses the checkout's button. */
export function selectWayToPay(state: RootState) {
  if (selectIsPlatformPayMethod(state)) return 'wallet'
  if (selectIsKlarnaPayMethod(state)) return 'klarna'
  const card = selectPaymentCard(state)
  if (!card?.id) return 'none'
  return card.id === NEW_CARD_ID ? 'sheet' : 'savedCard'
}
