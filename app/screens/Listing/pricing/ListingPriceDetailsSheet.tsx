/*
 * Shows the lines and the total of a listing's price, from the booking's quote if there is one and
 * otherwise from an estimate. Both sources return the same pair of line items and total, so the
 * summary doesn't need to know which was used.
 */
import { StyleSheet } from 'react-native'
import { PriceSummary } from 'app/components/text/PriceSummary'
import {
  selectBookingInformation,
  selectIsQuoted,
} from 'app/records/bookingInProgress/quoteSelectors'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { useEstimatedLineItems } from 'app/screens/Listing/useEstimatedLineItems'
import { useQuoteLineItems } from 'app/screens/NewBooking/useQuoteLineItems'
import { useAppSelector } from 'app/session/useAppSelector'

/** The breakdown of the price in the listing page's bottom sheet. */
export function ListingPriceDetailsSheet({ listing }: { listing: ListingDetails }) {
  const listingId = listing._id
  const quote = useAppSelector((state) => selectBookingInformation(state, listingId))
  const isQuoted = useAppSelector((state) => selectIsQuoted(state, listingId))
  const estimated = useEstimatedLineItems(listing)
  // Hooks can't be called conditionally, so this one also runs without a quote. It then gets a
  // null contract, and its result is ignored below.
  const quoted = useQuoteLineItems(listingId, {
    contract: isQuoted ? quote : null,
    disableSalesTax: true,
    hideCleaningFee: false,
  })
  const { lineItems, totalLineItem } = isQuoted ? quoted : estimated
  return (
    <PriceSummary lineItems={lineItems} total={totalLineItem} containerStyle={styles.summary} />
  )
}

const styles = StyleSheet.create({ summary: { paddingHorizontal: 0 } })
