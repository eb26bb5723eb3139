/*
 * Lists the cards of the profile and lets the guest pick the one to pay with. A tap stores the
 * card through the profile slice and turns the Stripe payment sheet off; the list then reads the
 * selection back from the store, so the screen holds no selection of its own. The button at the
 * foot just goes back, because the choice has been stored by then.
 */
import { useIsFocused } from '@react-navigation/native'
import { Fragment, useEffect } from 'react'
import { ScrollView, StyleSheet, Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { Divider } from 'app/components/layout/Divider'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { GoBack } from 'app/navigation/navigationService'
import { maskScreenForSentry, unmaskScreenForSentry } from 'app/navigation/privacyMask'
import { setUseStripePaymentSheet } from 'app/screens/NewBooking/checkoutSlice'
import type { PaymentCard } from 'app/services/profile/profile'
import { selectLastSelectedCard, selectProfileCreditCards } from 'app/session/profileSelectors'
import { saveProfileSelectedCreditCard } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'
import { CreditCard } from './CreditCard'

/** Picks the card that pays the booking. */
export function PaymentMethodSelectionScreen() {
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const cards = useAppSelector(selectProfileCreditCards)
  // May be undefined; no card id equals that, so no card is shown as selected.
  const chosen = useAppSelector(selectLastSelectedCard)

  // Follows focus rather than mounting, so coming back to a screen that stayed mounted reports
  // another view, while losing focus reports nothing.
  useEffect(() => {
    if (isFocused) ScreenAnalytics('Payment Methods')
  }, [isFocused])
  // Follows mounting rather than focus: the returned function lifts the mask at unmount, and
  // another screen lying on top of this one doesn't trigger it.
  useEffect(() => {
    maskScreenForSentry()
    return unmaskScreenForSentry
  }, [])

  function choose(card: PaymentCard) {
    dispatch(saveProfileSelectedCreditCard(card))
    // Without this, a flag set earlier would stay on beside the newly picked card.
    dispatch(setUseStripePaymentSheet(false))
  }

  return (
    <ScreenContainer edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {localized('screens.payments.title')}
        </Text>
        {cards.map((card, index) => (
          <Fragment key={card.id}>
            {index > 0 && <Divider style={styles.divider} />}
            <CreditCard
              card={card}
              isSelected={card.id === chosen?.id}
              onSelect={() => choose(card)}
            />
          </Fragment>
        ))}
      </ScrollView>
      <ScreenFooter>
        <PrimaryButton
          onPress={GoBack}
          testID={resolveTestID(testIDs.screens.checkout.checkoutButton)}
        >
          {localized('common.continue')}
        </PrimaryButton>
      </ScreenFooter>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  content: { paddingVertical: 24, paddingHorizontal: 16 },
  title: { ...typography.body2M, marginBottom: 24 },
  divider: { marginVertical: 16 },
})
