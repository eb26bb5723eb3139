/*
 * Lists the price lines of an inquiry with their total and records that the guest has viewed them.
 * Lines and total are taken from one hook, so both stem from the same calculation.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { TrackInquiryPriceBreakdownViewed } from 'app/analytics/listingEvents'
import { PriceSummary } from 'app/components/text/PriceSummary'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { usePriceBreakdown } from './usePriceBreakdown'

/** The price breakdown of an inquiry. */
export function InquiryPriceBreakdownBottomSheet({ listing }: { listing: ListingDetails }) {
  const listingId = listing._id
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const { breakdown, total } = usePriceBreakdown(listing)
  // In an effect, so that the view is recorded after mounting and not on each render; a changed
  // user or listing records it again.
  useEffect(() => TrackInquiryPriceBreakdownViewed({ ssoId, listingId }), [ssoId, listingId])
  return <PriceSummary lineItems={breakdown} total={total} containerStyle={styles.prices} />
}

// The sheet has its own horizontal padding.
const styles = StyleSheet.create({ prices: { paddingHorizontal: 0 } })
