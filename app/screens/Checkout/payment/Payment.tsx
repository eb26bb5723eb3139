/*
 * Shows the card that will pay, under a heading with a few brand icons, and opens the card picker
 * on a press. The card is the one last selected in the store, the same that the checkout footer
 * pays with, so a choice made on the other screen appears here without being passed back.
 */
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import { selectLastSelectedCard } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'
import { PaymentProvidersIcons } from './cardIcons'
import { CreditCard } from './CreditCard'

/**
 * The first four entries in the order in which the icons are declared, so reordering that object
 * changes what is shown. Worked out once, when the module loads.
 */
const shownBrands = Object.entries(PaymentProvidersIcons).slice(0, 4)

/** The card that pays, and the way to another one. */
export function Payment() {
  const card = useAppSelector(selectLastSelectedCard)
  // Card details belong inside `ReplayMask`, so anything added about the card should stay within
  // it. A brand without an icon is skipped rather than rendered. The row appears without a card as
  // well, only not selected, because its press is also the way to add the first one.
  return (
    <ReplayMask>
      <View style={styles.header}>
        <Text
          role="heading"
          aria-level={2}
          style={typography.headline1M}
          testID={resolveTestID(testIDs.components.payment.paymentTitle)}
        >
          {localized('booking.payment_v2.title')}
        </Text>
        <View style={styles.brands}>
          {shownBrands.map(
            ([brand, BrandIcon]) => BrandIcon && <BrandIcon key={brand} width={32} />,
          )}
        </View>
      </View>
      <CreditCard
        card={card}
        isSelected={card !== null}
        onSelect={() => Navigate('PaymentMethodSelectionScreen')}
        withOutlinedContainer
        showArrowIcon
      />
    </ReplayMask>
  )
}

/**
 * The header may wrap, so a long translated heading pushes the icons to a second line instead of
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
})
