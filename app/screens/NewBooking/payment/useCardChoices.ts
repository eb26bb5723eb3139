import { useDispatch } from 'react-redux'
import { chooseCard } from 'app/records/bookingInProgress/checkoutSlice'
import { selectNewBooking } from 'app/records/bookingInProgress/newBookingSelectors'
import {
  selectProfileCreditCards,
  saveProfileSelectedCreditCard,
} from 'app/records/cards/cardsSlice'
import type { PaymentCard } from 'app/services/profile/profile'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectPaymentCard } from './paymentSelectors'

/** The cards to choose from: first the one that was selected in the payment sheet, then the saved ones. */
export function useCardChoices(listingId: string) {
  const dispatch = useDispatch()
  const saved = useAppSelector(selectProfileCreditCards).filter(({ id }) => id)
  const fromSheet = useAppSelector((state) => selectNewBooking(state, listingId).checkout.sheetCard)
  return {
    cards: fromSheet ? [fromSheet, ...saved] : saved,
    chosen: useAppSelector((state) => selectPaymentCard(state, listingId)),
    choose(card: PaymentCard) {
      dispatch(chooseCard({ listingId, card }))
      // A saved card also becomes the default for the next payment.
      if (card !== fromSheet) dispatch(saveProfileSelectedCreditCard(card))
    },
  }
}
