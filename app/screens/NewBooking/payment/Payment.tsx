/*
 * Lets the guest pick between the card and the immediate methods such as the wallet, and stores
 * the pick for this listing. The card row does more than select: depending on the chosen method
 * and the cards at hand, a tap selects the card, opens a screen or starts the payment sheet. The
 * properties of the chosen method come from the `paymentMethods` table, so this component need not
 * compare method names to know whether a card is needed.
 */
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import { setPaymentMethod } from 'app/records/bookingInProgress/checkoutSlice'
import { selectChosenPaymentMethod } from 'app/records/bookingInProgress/newBookingSelectors'
import {
  paymentMethods,
  type PaymentMethod,
} from 'app/records/bookingInProgress/payment/paymentMethods'
import { useOfferedPaymentMethods } from 'app/records/bookingInProgress/payment/useOfferedPaymentMethods'
import { selectProfileCreditCards } from 'app/records/cards/cardsSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'
import { PaymentProvidersIcons } from './cardIcons'
import { CheckoutRadioButton } from './CheckoutRadioButton'
import { CreditCard } from './CreditCard'
import { selectPaymentCard } from './paymentSelectors'
import { useStripeProvider } from './useStripeProvider'

const ids = testIDs.components.payment
/**
 * The header has room for the first four entries, so the order of keys in `PaymentProvidersIcons`
 * decides which brands appear.
 */
const shownBrands = Object.entries(PaymentProvidersIcons).slice(0, 4)

/** The choice between a card and the wallet. A tap on the selected card opens the list of cards. */
export function Payment({ listingId }: { listingId: string }) {
  const dispatch = useDispatch()
  const { initializePaymentSheet } = useStripeProvider(listingId)
  const { immediate } = useOfferedPaymentMethods(listingId)
  const card = useAppSelector((state) => selectPaymentCard(state, listingId))
  // Kept apart from `card`, because the guest can have saved cards while none is chosen for this
  // booking.
  const hasSavedCards = useAppSelector(selectProfileCreditCards).length > 0
  const chosen = useAppSelector((state) => selectChosenPaymentMethod(state, listingId))
  // `needsCard` also decides whether the card row is selected. It requires a card as well, so a
  // guest without one sees the row unselected even if the method is 'card'.
  const { needsCard, savedCardHint } = paymentMethods[chosen]
  const choose = (paymentMethod: PaymentMethod) =>
    void dispatch(setPaymentMethod({ listingId, paymentMethod }))

  // The order of the cases matters. With a card at hand but the wallet chosen, the first tap just
  // returns to the card; the next one finds the card in use and opens the list. With saved cards
  // but none chosen, the list opens at once.
  async function pressCard() {
    if (card && !needsCard) return choose('card')
    if (card || hasSavedCards) return Navigate('PaymentMethodSelectionScreen', { listingId })
    // From here on the guest has no card at all. Methods with a `savedCardHint` lead to the screen
    // for adding a card instead of the payment sheet.
    if (savedCardHint) return Navigate('AddNewCreditCardScreen', { listingId })
    // Waits for the sheet to finish before the method changes, so the earlier method stays
    // selected while it is open. If the call throws, the method is not changed.
    await initializePaymentSheet()
    choose('card')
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
          isSelected={card !== null && needsCard}
          onSelect={pressCard}
          withOutlinedContainer
          showArrowIcon
        />
        {immediate.map(({ method, name, Mark }) => (
          <CheckoutRadioButton
            key={method}
            isSelected={method === chosen}
            onPress={() => choose(method)}
            withOutlinedContainer
          >
            <View style={styles.wallet}>
              <Mark />
              <Text style={typography.body1M} testID={resolveTestID(ids.platformPaySelectionLabel)}>
                {name}
              </Text>
            </View>
          </CheckoutRadioButton>
        ))}
      </View>
    </ReplayMask>
  )
}

/**
 * The header may wrap, so a long title pushes the brand icons to a second line instead of
 * squeezing them.
 */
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
