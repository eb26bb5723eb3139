/*
 * Shows the final amount of a booking as a single emphasized row below a divider. The total
 * arrives already calculated and is only formatted here, in the currency found in the listing's
 * prices.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { localized } from 'app/i18n/localized'
import { useMoney } from 'app/i18n/useMoney'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { SpaceRentalItem } from 'app/records/prices/receipt/SpaceRentalItem'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props = {
  total?: number
  prices?: ListingDetails['prices']
  totalLabel?: string
  /**
   * Applies to the amount as well as to the label, so that both keep the same look.
   */
  labelStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
  dividerStyle?: StyleProp<ViewStyle>
}

/**
 * The default label is looked up on each render that passes none, not once when the module loads.
 */
export function BookingTotal({
  total,
  prices = [],
  totalLabel = localized('components.space_rental.subtitle.total'),
  labelStyle,
  containerStyle,
  contentContainerStyle,
  dividerStyle,
}: Props) {
  const money = useMoney(getCurrencyFromListing({ prices }))
  // Later entries win, so the caller's style can override single properties of the headline style.
  const textStyle = [styles.text, labelStyle]
  // The polite live region lets a screen reader on Android read out a changed total without
  // interrupting current speech. It encloses only the row, not the divider.
  return (
    <View
      style={[styles.block, containerStyle]}
      testID={resolveTestID(testIDs.components.bookingTotal.bookingTotalContainer)}
    >
      <Divider style={[styles.divider, dividerStyle]} />
      <View aria-live="polite" style={[styles.line, contentContainerStyle]}>
        <SpaceRentalItem
          label={totalLabel}
          price={money(total)}
          toolTip={false}
          labelStyle={textStyle}
          priceStyle={textStyle}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 16 },
  divider: { marginBottom: 0 },
  line: { paddingVertical: 32 },
  text: legacyTheme.corvantiaHeadlines.H6,
})
