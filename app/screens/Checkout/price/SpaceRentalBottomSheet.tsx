/*
 * Breaks the price of a rental down into hours at a rate, discounts, cleaning and a total. The
 * rental is extracted once from the contract, and the cleaning fee and the total are derived from
 * it by shared helpers. Discounts and cleaning bring their own divider, so when one is absent no
 * stray line is left.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizedCurrencyNative } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { getCleaningFeeFromSpaceRentalBooking } from 'app/screens/Bookings/activeBookingTerms'
import type { BookingInformation } from 'app/screens/NewBooking/bookingInformation'
import { useAppSelector } from 'app/session/useAppSelector'
import { preferredLangSelector } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { extractSpaceRentalBooking, getDiscountLabel, getRentalTotal } from './spaceRental'

const ids = testIDs.components

/** What the rental of a space is made of. */
export function SpaceRentalBottomSheet({
  contract,
  currency,
}: {
  contract: BookingInformation
  currency: string
}) {
  const locale = useAppSelector(preferredLangSelector)
  const booking = extractSpaceRentalBooking(contract)
  const cleaning = getCleaningFeeFromSpaceRentalBooking(booking)
  const discounts = booking?.discounts ?? []
  // The default replaces undefined alone, so a missing amount is shown as zero in the currency of
  // the contract.
  const money = (amount = 0) => localizedCurrencyNative(amount, currency, locale)
  // The empty object lets this work without a rental or rate details; the first row then shows a
  // rate of zero and 0 hours.
  const { rate, calendar_pricing } = booking?.rate_details ?? {}
  // With 5 hours at a rate of 40, the first row reads 40 x 5 hours, the rate being formatted as
  // money. The amount beside it is the rental's own subtotal, not a product worked out here.
  const hours = `${calendar_pricing?.total_hours ?? 0} ${localized('common.labels.hours')}`
  const text = (key: string) => localized(`components.${key}`)

  // The minus sign is written in front of the formatted discount, so a discount_amount of 15
  // appears as a deduction of 15. A cleaning fee of 0 hides its divider, row and description
  // together.
  return (
    <View
      style={styles.sheet}
      testID={resolveTestID(ids.spaceRentalBottomSheet.spaceRentalBottomSheetContainer)}
    >
      <Row label={`${money(rate)} x ${hours}`}>{money(booking?.subtotal_amount)}</Row>
      <Text style={styles.description}>
        {text('space_rental_bottom_sheet_v2.hourly_price.description')}
      </Text>
      {discounts.length > 0 && <Line />}
      {discounts.map((discount, index) => (
        <View key={index} style={styles.row}>
          <Text
            style={styles.label}
            testID={resolveTestID(ids.spaceRental.spaceRentalDiscountLabel)}
          >
            {getDiscountLabel(discount)}
          </Text>
          <Text
            style={styles.discount}
            testID={resolveTestID(ids.spaceRental.spaceRentalDiscountValueLabel)}
          >
            -{money(discount.discount_amount)}
          </Text>
        </View>
      ))}
      {cleaning > 0 && (
        <>
          <Line />
          <Row label={text('space_rental.subtitle.cleaning')}>{money(cleaning)}</Row>
          <Text style={styles.description}>
            {text('space_rental_bottom_sheet_v2.cleaning.description')}
          </Text>
        </>
      )}
      <Line />
      <View style={styles.row}>
        <Text style={styles.total}>{text('space_rental.subtitle.total')}</Text>
        <Text style={typography.headline2M}>{money(getRentalTotal(booking))}</Text>
      </View>
    </View>
  )
}

const Line = () => <Divider style={styles.line} />

/**
 * Serves the rows in plain style; discounts and the total are written out above because they need
 * their own styles or test ids.
 */
const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={typography.body2}>{children}</Text>
  </View>
)

/**
 * Labels may shrink, so a long one wraps instead of pushing its amount off the row.
 */
const styles = StyleSheet.create({
  sheet: { paddingTop: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { ...typography.body2, flexShrink: 1 },
  discount: { ...typography.body2, color: colorTokens.green700 },
  description: {
    ...typography.body1,
    color: colorTokens.gray600,
    maxWidth: '65%',
    marginTop: 4,
  },
  total: { ...typography.headline2M, flexShrink: 1 },
  line: { marginVertical: 12 },
})
