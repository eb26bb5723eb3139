/*
 * Merges the saved cards with the last chosen one and records a new choice in both the profile and
 * the checkout.
 */
import { useDispatch } from 'react-redux'
import { setUseStripePaymentSheet } from 'app/screens/NewBooking/checkoutSlice'
import type { PaymentCard } from 'app/services/profile/profile'
import { selectLastSelectedCard, selectProfileCreditCards } from 'app/session/profileSelectors'
import { saveProfileSelectedCreditCard } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { NEW_CARD_ID } from './paymentConstants'

/** The cards that can pay. One that was chosen in the payment sheet stands before the saved ones. */
export function useCardChoices() {
  const dispatch = useDispatch()
  const saved = useAppSelector(selectProfileCreditCards).filter(({ id }) => id)
  const chosen = useAppSelector(selectLastSelectedCard)
  // With a and b saved, choosing c gives c, a, b, while choosing a leaves a, b, so no card is
  // listed twice.
  const isUnsaved = chosen?.id && !saved.some(({ id }) => id === chosen.id)
  return {
    cards: isUnsaved ? [chosen, ...saved] : saved,
    chosen,
    // Both dispatches belong together: the second switches the payment sheet off again when a
    // saved card replaces the new one.
    choose(card: PaymentCard) {
      dispatch(saveProfileSelectedCreditCard(card))
      dispatch(setUseStripePaymentSheet(card.id === NEW_CARD_ID))
    },
  }
}
