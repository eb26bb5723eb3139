/*
 * Breaks the price of a space rental down into the hourly price, discounts, a cleaning fee and the
 * total. `useSpaceRental` derives the labels and amounts from the contract and the currency, and
 * the component only arranges them. `Row` and `Line` keep the sections alike.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { textsUnder } from 'app/i18n/localized'
import type { BookingInformation } from 'app/records/prices/bookingInformation'
import { DiscountRows } from 'app/records/prices/receipt/DiscountRows'
import { useSpaceRental } from 'app/records/prices/receipt/useSpaceRental'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.components

/** The breakdown of a space rental's price. */
export function SpaceRentalBottomSheet({
  contract,
  currency,
}: {
  contract: BookingInformation
  currency: string
}) {
  const rental = useSpaceRental({ bookingInformation: contract, currency })
  const text = textsUnder('components')

  // An optional section brings its own line above it, so leaving one out doesn't put two lines in
  // a row. Without discounts and a cleaning fee, a single line remains, between the hourly price
  // and the total.
  return (
    <View
      style={styles.sheet}
      testID={resolveTestID(ids.spaceRentalBottomSheet.spaceRentalBottomSheetContainer)}
    >
      <Row label={rental.hourlyPriceLabel}>{rental.hourlyPriceTotal}</Row>
      <Text style={styles.description}>
        {text('space_rental_bottom_sheet_v2.hourly_price.description')}
      </Text>
      {rental.discounts.length > 0 && <Line />}
      <DiscountRows currency={currency} discounts={rental.discounts} textStyle={typography.body2} />
      {rental.showCleaningFee && (
        <>
          <Line />
          <Row label={text('space_rental.subtitle.cleaning')}>{rental.cleaningPrice}</Row>
          <Text style={styles.description}>
            {text('space_rental_bottom_sheet_v2.cleaning.description')}
          </Text>
        </>
      )}
      <Line />
      <View style={styles.row}>
        <Text style={styles.total}>{text('space_rental.subtitle.total')}</Text>
        <Text style={typography.headline2M}>{rental.spaceRentalTotalLabel}</Text>
      </View>
    </View>
  )
}

const Line = () => <Divider style={styles.line} />

/**
 * The label comes from the caller already translated, and the amount is passed as children,
 * already formatted.
 */
const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={typography.body2}>{children}</Text>
  </View>
)

/**
 * React Native doesn't shrink flex items by default. `flexShrink` on `label` and `total` lets a
 * long translation wrap instead of pushing the amount out of the row.
 */
const styles = StyleSheet.create({
  sheet: { paddingTop: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { ...typography.body2, flexShrink: 1 },
  description: {
    ...typography.body1,
    color: colorTokens.gray600,
    maxWidth: '65%',
    marginTop: 4,
  },
  total: { ...typography.headline2M, flexShrink: 1 },
  line: { marginVertical: 12 },
})
