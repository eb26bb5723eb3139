/*
 * Renders one row per discount of a space rental, with its label on the left and the amount as a
 * negative sum on the right. It returns a bare list of rows without a container, so the parent
 * sets the space between them, as `PriceBlock` does.
 */
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { useMoney } from 'app/i18n/useMoney'
import type { SpaceRentalBooking } from 'app/records/bookings/bookingContract'
import { getDiscountLabel } from 'app/records/prices/spaceRental'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const ids = testIDs.components.spaceRental

export type RentalDiscounts = NonNullable<SpaceRentalBooking['discounts']>

/**
 * `textStyle` applies to label and amount, but the amount's own green comes after it and wins.
 */
type Props = { currency: string; discounts?: RentalDiscounts; textStyle?: StyleProp<TextStyle> }

/** The discounts on a space rental. */
export function DiscountRows({ currency, discounts = [], textStyle }: Props) {
  // Discounts hold the amount taken off as a positive number, so 50 is formatted as -50.
  const money = useMoney(currency)
  return discounts.map((discount, index) => (
    <View key={index} style={styles.row}>
      <Text
        style={[styles.text, styles.label, textStyle]}
        testID={resolveTestID(ids.spaceRentalDiscountLabel)}
      >
        {getDiscountLabel(discount)}
      </Text>
      <Text
        style={[styles.text, textStyle, styles.amount]}
        testID={resolveTestID(ids.spaceRentalDiscountValueLabel)}
      >
        {money(-(discount.discount_amount ?? 0))}
      </Text>
    </View>
  ))
}

/**
 * A long label shrinks and wraps instead of pushing the amount out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  text: { ...legacyTheme.corvantiaTypography.Regular, color: colorTokens.gray600 },
  label: { flexShrink: 1 },
  amount: { color: colorTokens.green900 },
})
