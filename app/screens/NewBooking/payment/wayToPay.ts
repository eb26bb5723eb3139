import { NEW_CARD_ID } from 'app/screens/NewBooking/checkout/paymentConstants'
import {
  selectIsKlarnaPayMethod,
  selectIsPlatformPayMethod,
  selectUseStripePaymentSheet,
} from 'app/screens/NewBooking/newBookingSelectors'
import { selectLastSelectedCard } from 'app/session/profileSelectors'
import type { RootState } from 'app/session/rootState'

/** What pays when the guest presses the checkout's button. */
export function selectWayToPay(state: RootState) {
  if (selectIsPlatformPayMethod(state)) return 'wallet'
  if (selectIsKlarnaPayMethod(state)) return 'klarna'
  const card = selectLastSelectedCard(state)
  if (!card?.id) return 'none'
  if (card.id !== NEW_CARD_ID) return 'savedCard'
  // Another checkout's sheet holds nothing for this one.
  return selectUseStripePaymentSheet(state) ? 'sheet' : 'none'
}
