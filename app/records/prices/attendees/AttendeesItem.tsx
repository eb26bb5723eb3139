/*
 * Draws one range of attendees as a row: a radio button, or plain text when disabled, and the
 * price per hour unless that is hidden. The selection is not stored here but derived from the
 * number passed in, so the parent's count decides which rows are marked, and a press reports the
 * range's maximum back to it.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { RadioButton } from 'app/components/selection/RadioButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getCurrencyFromListing, localizedCurrencyNative } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import type { AttendeeTier, ListingPrice } from 'app/records/listings/listingDetails'
import { isInTier } from 'app/records/prices/attendeePricing'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.components.attendees

type Props = {
  item: AttendeeTier
  /**
   * The current number of people, not an index; 0 selects no row.
   */
  attendees: number
  /** Is called with the tier's maximum, unless the tier contains the number already. */
  setAttendees: (attendees: number) => void
  /** Their currency is that of the tier. */
  prices?: ListingPrice[]
  /**
   * The first row has no divider above it, so that dividers stand between rows only.
   */
  isFirst: boolean
  /** Shows the tier and its price, without a radio button. */
  disabled?: boolean
  blackVariant?: boolean
  hidePrices?: boolean
}

/** A tier of attendees, with what it adds to the hourly price. */
export function AttendeesItem({
  item: { min = 0, max = 0, value = 0 },
  attendees,
  setAttendees,
  prices = [],
  isFirst,
  disabled = false,
  blackVariant,
  hidePrices = false,
}: Props) {
  const locale = useUserLocale()
  // Both ends belong to the range: 6 and 15 select 6-15, while 16 does not.
  const isSelected = isInTier({ min, max }, attendees)
  const label = `${min}-${max} ${localized('common.labels.people')}`
  // A disabled row is as dark as a selected one, since it is not an option that was left unchosen.
  const color = disabled || isSelected ? colorTokens.gray900 : colorTokens.gray600
  // Without `prices` the currency lookup gets an empty list.
  const money = localizedCurrencyNative(value, getCurrencyFromListing({ prices }), locale)
  // A price of 0 has no plus sign. Pressing the selected row reports nothing, so 8 within 6-15 is
  // not replaced by 15.
  return (
    <>
      {!isFirst && <Divider variant="medium" />}
      <View style={styles.row} testID={resolveTestID(ids.attendeesRangeContainer)}>
        {disabled ? (
          <Text style={[styles.label, { color }]} testID={resolveTestID(ids.attendeesRangeLabel)}>
            {label}
          </Text>
        ) : (
          <View style={styles.label}>
            <RadioButton
              label={label}
              labelStyle={{ color }}
              value={String(max)}
              isSelected={isSelected}
              onChange={() => !isSelected && setAttendees(max)}
              blackVariant={blackVariant}
              circleFirst
            />
          </View>
        )}
        {!hidePrices && (
          <Text
            style={[typography.body2, { color }]}
            testID={resolveTestID(ids.attendeesRangePriceLabel)}
          >
            {`${value ? '+' : ''}${money} / ${localized('common.labels.hour_abbreviation')}`}
          </Text>
        )}
      </View>
    </>
  )
}

/**
 * The label takes the free width, which puts the price at the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  label: { ...typography.body2, flex: 1 },
})
