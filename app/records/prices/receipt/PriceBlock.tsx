/*
 * Lays out a price table from top to bottom: an optional title, the price rows, the total,
 * highlighted extra payments and, below a divider, further payments. The amounts arrive as plain
 * numbers and are formatted here in one currency, then passed as text to `SpaceRentalItem`;
 * discounts go to `DiscountRows`, which formats its own. The total is given by the caller and not
 * summed from the rows.
 */
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { useMoney } from 'app/i18n/useMoney'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { DiscountRows, type RentalDiscounts } from './DiscountRows'
import { SpaceRentalItem } from './SpaceRentalItem'

export type PriceRow = {
  label: string
  /**
   * A missing price is shown as 0, not left blank.
   */
  price?: number
  /** The amount is subtracted. */
  minus?: boolean
  /** Explains the charge; the label is then a link. */
  onPress?: () => void
  testID?: string
}

/** A highlighted payment. An icon opens its explanation. */
export type ExtraPayment = PriceRow & { style?: StyleProp<TextStyle> }

type Props = {
  /** The code of the currency. */
  currency: string
  title?: string
  totalLabel: string
  totalPrice: number
  /**
   * An entry with the key `discounts` is drawn as a group of discount rows, any other as a normal
   * row; the order of the list is kept.
   */
  prices?: (PriceRow | { discounts: RentalDiscounts })[]
  /**
   * Stands directly below the total; null or nothing adds no rows.
   */
  additionalPaymentInfo?: ExtraPayment[] | null
  /** Shown below a divider. */
  payments?: PriceRow[]
  itemContainerTestId?: string
}

/** The price table of a receipt or an offer, with its total. Elsewhere use `PriceSummary`. */
export function PriceBlock({
  currency,
  title,
  totalLabel,
  totalPrice,
  prices = [],
  additionalPaymentInfo,
  payments = [],
  itemContainerTestId,
}: Props) {
  const money = useMoney(currency)
  // Amounts come in positive and `minus` turns the sign: a fee of 60 with `minus` is formatted as
  // -60.
  const formatPrice = ({ price = 0, minus }: PriceRow) => money(minus ? -price : price)
  // Serves both the price rows and the payments. The icon is off here, so the underline is what
  // marks a label that can be pressed.
  const renderRow = (row: PriceRow, index: number) => (
    <SpaceRentalItem
      key={index}
      label={row.label}
      price={formatPrice(row)}
      toolTip={false}
      onPress={row.onPress}
      labelStyle={[styles.regular, !!row.onPress && styles.link]}
      priceStyle={styles.regular}
      itemContainerTestId={resolveTestID(row.testID)}
    />
  )
  // The highlighted payments differ from normal rows: with `onPress` they get the icon instead of
  // an underline, and their own style comes last, so it can override the purple.
  return (
    <View>
      {!!title && (
        <Text role="heading" aria-level={2} style={legacyTheme.corvantiaHeadlines.H6}>
          {title}
        </Text>
      )}
      <View style={styles.rows}>
        {prices.map((row, index) =>
          'discounts' in row ? (
            <View key={index} style={styles.discounts}>
              <DiscountRows currency={currency} discounts={row.discounts} />
            </View>
          ) : (
            renderRow(row, index)
          ),
        )}
        <SpaceRentalItem
          label={totalLabel}
          price={money(totalPrice)}
          toolTip={false}
          labelStyle={styles.total}
          priceStyle={styles.total}
          itemContainerTestId={resolveTestID(itemContainerTestId)}
        />
        {additionalPaymentInfo?.map((row, index) => (
          <SpaceRentalItem
            key={index}
            label={row.label}
            price={formatPrice(row)}
            toolTip={!!row.onPress}
            onPress={row.onPress}
            labelStyle={[styles.extra, row.style]}
            priceStyle={[styles.extra, row.style]}
            itemContainerTestId={resolveTestID(row.testID)}
          />
        ))}
      </View>
      {payments.length > 0 && (
        <>
          <Divider variant="medium" />
          <View style={styles.payments}>{payments.map(renderRow)}</View>
        </>
      )}
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * Discounts stand closer together than other rows, 12 against 24, so they read as one group.
 */
const styles = StyleSheet.create({
  rows: { marginTop: 24, gap: 24 },
  discounts: { gap: 12 },
  payments: { gap: 24 },
  regular: corvantiaTypography.Regular,
  link: { textDecorationLine: 'underline' },
  total: corvantiaTypography.Medium,
  extra: { ...corvantiaTypography.Medium, color: colorTokens.purple600 },
})
