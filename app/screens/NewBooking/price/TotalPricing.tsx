/*
 * Shows the total of the booking with a button that opens its breakdown. `useGetBookingPrice`
 * supplies the price, its labels and the retry; `Total` picks between a failure, a placeholder and
 * the amount, in that order. The price is also tracked when the screen has focus.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { selectReviewPricingLoading } from 'app/records/bookingInProgress/quoteSelectors'
import { openExplainingSheet } from 'app/records/prices/explainingSheets'
import { PricingGhostState } from 'app/records/prices/PricingGhostState'
import { useGetBookingPrice } from 'app/screens/NewBooking/useGetBookingPrice'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { PriceDetailsBottomSheet } from './PriceDetails'

const ids = testIDs.screens.bookingDetails

type Props = { listingId: string; disableSalesTax?: boolean }

/** The total of the booking in progress. Screen readers announce it whenever it changes. */
export const TotalPricing = (props: Props) => (
  <View aria-live="polite">
    <Total {...props} />
  </View>
)

/**
 * Kept apart from the live region around it: that `View` stays mounted while this component
 * switches between its three results, so the change happens inside a region that is already known.
 */
function Total({ listingId, disableSalesTax = false }: Props) {
  const price = useGetBookingPrice(listingId, disableSalesTax)
  const { spaceRental, hasFailed, trackBookingPriceCreated } = price
  const isLoading = useAppSelector((state) => selectReviewPricingLoading(state, listingId))
  // The effect runs on focus, and again when the callback changes while the screen is focused.
  // Without `useCallback` it would run after every render and track the same price repeatedly.
  useFocusEffect(
    useCallback(() => {
      if (spaceRental) trackBookingPriceCreated()
    }, [spaceRental, trackBookingPriceCreated]),
  )

  // The previous price may be for other days or guests.
  if (hasFailed) {
    return <LoadFailure onRetry={price.refresh} isRetrying={isLoading} style={styles.failure} />
  }
  // Reached only without a failure, so a missing price here means that none has arrived yet.
  if (!spaceRental) {
    return <PricingGhostState hideTitle bottomContainerStyle={styles.ghost} />
  }
  // The sheet gets the listing id instead of the price shown here, and reads the quote from the
  // store itself.
  const showDetails = () =>
    openExplainingSheet(
      <PriceDetailsBottomSheet listingId={listingId} disableSalesTax={disableSalesTax} />,
      'components.price_details_bottom_sheet.title',
    )
  return (
    <View style={styles.row} testID={resolveTestID(ids.totalPricingContainer)}>
      <View style={styles.amount}>
        <Text style={typography.body2M} testID={resolveTestID(ids.totalAmountLabel)}>
          {price.totalAmountLabel}
        </Text>
        <Text style={styles.caption}>{price.totalLabel}</Text>
      </View>
      <Text
        role="button"
        onPress={showDetails}
        style={typography.body2Link}
        testID={resolveTestID(ids.totalPricingDetailsButton)}
      >
        {localized('screens.booking_details_v2.button.details')}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  amount: { flex: 1 },
  caption: { ...typography.body1, color: colorTokens.gray600 },
  ghost: { marginBottom: 0 },
  failure: { paddingVertical: 0 },
})
