/*
 * Connects the card picker to the store for one booking. The saved cards are requested on mount
 * and read back through a selector, a choice is dispatched and returns as the booking's card, and
 * that card enables the button in the footer. Paying or confirming is left to the caller's
 * `onPress`.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { Navigate } from 'app/navigation/navigationService'
import { chooseBookingCard } from 'app/records/bookings/bookingCardSlice'
import { useBookingCard } from 'app/records/bookings/useBookingCard'
import {
  selectProfileCreditCards,
  getCreditCardsRequest,
  saveProfileSelectedCreditCard,
} from 'app/records/cards/cardsSlice'
import { AccountPaymentCreditsView } from 'app/screens/NewBooking/AccountPaymentCreditsView'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'

type Props = {
  bookingId: string
  pageTitle: string
  subtitle?: string
  showCredits?: boolean
  buttonTitle: string
  /**
   * Isn't given the chosen card, which is kept in the store under the booking's id.
   */
  onPress: () => unknown
  isLoading: boolean
  testID: string
}

/** Lets a guest choose the card that pays what a booking still costs. */
export function CardChoice({
  bookingId,
  buttonTitle,
  onPress,
  isLoading,
  testID,
  ...texts
}: Props) {
  // The rest props, `texts`, are the page title, the subtitle and `showCredits`. They are spread
  // first, so the props written after them would win.
  const dispatch = useDispatch()
  const card = useBookingCard(bookingId)
  // `dispatch` is stable, so the request goes out on mount and not again on re-renders.
  useEffect(() => {
    dispatch(getCreditCardsRequest())
  }, [dispatch])

  return (
    <AccountPaymentCreditsView
      {...texts}
      comesFromBooking
      creditCards={useAppSelector(selectProfileCreditCards)}
      selectedCard={card}
      selectCard={(chosen) => {
        // The choice is stored twice: for this booking, which `useBookingCard` reads, and for the
        // profile, without a booking id.
        dispatch(chooseBookingCard({ bookingId, card: chosen }))
        dispatch(saveProfileSelectedCreditCard(chosen))
      }}
      onPressAddNewCard={() => Navigate('AddNewCreditCardScreen', { bookingId })}
      footer={
        <ScreenFooter>
          <PrimaryButton
            onPress={onPress}
            disabled={!card?.id}
            loading={isLoading}
            spinnerColor={colorTokens.baseWhite}
            containerStyle={styles.button}
            testID={resolveTestID(testID)}
          >
            {buttonTitle}
          </PrimaryButton>
        </ScreenFooter>
      }
    />
  )
}

const styles = StyleSheet.create({
  button: { backgroundColor: colorTokens.purple600 },
})
