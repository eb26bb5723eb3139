import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { ApplePayMarkIcon, GooglePayMarkIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { device } from 'app/platform/device/device'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import { setWayToPay } from 'app/screens/NewBooking/checkoutSlice'
import { selectChosenWayToPay } from 'app/screens/NewBooking/newBookingSelectors'
import { selectProfileCreditCards } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'
import { PaymentProvidersIcons } from './cardIcons'
import { CheckoutRadioButton } from './CheckoutRadioButton'
import { CreditCard } from './CreditCard'
import { selectPaymentCard } from './wayToPay'
import { platformPaySelectionLabel, usePaymentOffers, useStripeProvider } from './useStripeProvider'

const ids = testIDs.components.payment
const shownBrands = Object.entries(PaymentProvidersIcons).slice(0, 4)

/** The card that pays, or the phone's wallet, and the way to another card. */
export function Payment({ listingId }: { listingId: string }) {
  const dispatch = useDispatch()
  const { initializePaymentSheet } = useStripeProvider(listingId)
  const { showPlatformPayMethod } = usePaymentOffers(listingId)
  const card = useAppSelector((state) => selectPaymentCard(state, listingId))
  const hasSavedCards = useAppSelector(selectProfileCreditCards).length > 0
  const way = useAppSelector((state) => selectChosenWayToPay(state, listingId))
  const isWallet = way === 'wallet'
  const isKlarna = way === 'klarna'
  const WalletMark = device.osName === 'android' ? GooglePayMarkIcon : ApplePayMarkIcon

  async function pressCard() {
    if (card && isWallet) return void dispatch(setWayToPay({ listingId, wayToPay: 'card' }))
    if (card || hasSavedCards) return Navigate('PaymentMethodSelectionScreen', { listingId })
    if (isKlarna) return Navigate('AddNewCreditCardScreen', { listingId, isForKlarna: true })
    await initializePaymentSheet()
    dispatch(setWayToPay({ listingId, wayToPay: 'card' }))
  }

  function pressWallet() {
    dispatch(setWayToPay({ listingId, wayToPay: 'wallet' }))
  }

  return (
    <ReplayMask>
      <View style={styles.header}>
        <Text
          role="heading"
          aria-level={2}
          style={typography.headline1M}
          testID={resolveTestID(ids.paymentTitle)}
        >
          {localized('booking.payment_v2.title')}
        </Text>
        <View style={styles.brands}>
          {shownBrands.map(
            ([brand, BrandIcon]) => BrandIcon && <BrandIcon key={brand} width={32} />,
          )}
        </View>
      </View>
      <View
        role="radiogroup"
        aria-label={localized('booking.payment_v2.title')}
        style={styles.choices}
      >
        <CreditCard
          card={card}
          isSelected={card !== null && !isWallet}
          onSelect={pressCard}
          withOutlinedContainer
          showArrowIcon
        />
        {showPlatformPayMethod && (
          <CheckoutRadioButton isSelected={isWallet} onPress={pressWallet} withOutlinedContainer>
            <View style={styles.wallet}>
              <WalletMark />
              <Text style={typography.body1M} testID={resolveTestID(ids.platformPaySelectionLabel)}>
                {platformPaySelectionLabel}
              </Text>
            </View>
          </CheckoutRadioButton>
        )}
      </View>
    </ReplayMask>
  )
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginBottom: 16,
  },
  brands: { flexDirection: 'row', gap: 8 },
  choices: { gap: 8 },
  wallet: { flexDirection: 'row', alignItems: 'center', gap: 8 },
})
