/*
 * Shows the quote for one listing in one of three states: a failure with a retry, a placeholder,
 * or the line items with their total. One hook supplies the quote, the failure flag and the retry,
 * and a second turns the quote's contract into rows. The failure is checked first, so an older
 * quote that is still around can't be shown in its place.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { PriceSummary } from 'app/components/text/PriceSummary'
import { ThemedMessage } from 'app/components/text/ThemedMessage'
import { localized } from 'app/i18n/localized'
import { selectReviewPricingLoading } from 'app/records/bookingInProgress/quoteSelectors'
import { PricingGhostState } from 'app/records/prices/PricingGhostState'
import { useGetBookingPrice } from 'app/screens/NewBooking/useGetBookingPrice'
import { useQuoteLineItems } from 'app/screens/NewBooking/useQuoteLineItems'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'

/** Why the host has to approve first. */
const InstantBookingMessage = ({ message }: { message: string }) => (
  <ThemedMessage>{message}</ThemedMessage>
)

/** The line items for the price of the selected days. */
export function Pricing({ listingId }: { listingId: string }) {
  const price = useGetBookingPrice(listingId, true)
  const { bookingInformation, spaceRental, hasFailed, trackBookingPriceCreated } = price
  const isLoading = useAppSelector((state) => selectReviewPricingLoading(state, listingId))
  // Hooks have to run on every render, so this one stays above the early returns and also runs
  // while there is no quote to show.
  const { lineItems, totalLineItem } = useQuoteLineItems(listingId, {
    contract: bookingInformation,
    disableSalesTax: true,
  })
  // Runs on each focus of the screen, and again while focused if the rental or the tracking
  // function changes. Without `useCallback` the effect would run after every render.
  useFocusEffect(
    useCallback(() => {
      if (spaceRental) trackBookingPriceCreated()
    }, [spaceRental, trackBookingPriceCreated]),
  )

  // The last quote is for other days.
  if (hasFailed) return <LoadFailure onRetry={price.refresh} isRetrying={isLoading} />
  // Failures have already returned, so a missing rental is treated as a price that is still on its
  // way.
  if (!spaceRental) return <PricingGhostState />
  // An empty message counts as none: `!!` turns it into false, since React Native can't render a
  // bare string inside a `View`.
  const { instantBookingFailedResponse } = bookingInformation
  return (
    <View style={styles.price}>
      {!!instantBookingFailedResponse && (
        <InstantBookingMessage message={instantBookingFailedResponse} />
      )}
      <Text role="heading" aria-level={2} style={typography.headline2M}>
        {localized('components.space_rental.title.price')}
      </Text>
      <PriceSummary lineItems={lineItems} total={totalLineItem} containerStyle={styles.lines} />
    </View>
  )
}

/**
 * The sheet's scroll view already pads its content by 16 at the sides, so the lines add no padding
 * of their own there.
 */
const styles = StyleSheet.create({
  price: { gap: 16 },
  lines: { paddingHorizontal: 0, paddingTop: 0 },
})
