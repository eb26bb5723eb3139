/*
 * Renders the host's description, shortened until the guest expands it, followed by the categories
 * of practical details. Expanding the text is reported to analytics for this listing.
 */
import { StyleSheet } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { ReadMoreText } from 'app/components/text/ReadMoreText'
import { localized } from 'app/i18n/localized'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { ListingCategories } from 'app/screens/Listing/details/ListingCategories'
import { useListingAnalytics } from 'app/screens/Listing/useListingAnalytics'
import { SectionHeading } from './SectionHeading'
import { sectionStyles } from './sectionStyles'

/** The host's description, and the practical details of the space. */
export function AboutTheSpace({ listing }: { listing: ListingDetails }) {
  const { TrackListingDescriptionExpanded } = useListingAnalytics(listing._id)
  // A description of nothing but spaces counts as missing, and its heading and divider go with it.
  // The `!!` matters because React Native fails on an empty string rendered outside a `Text`.
  // Trimming serves the check alone; the text is shown as it was written.
  return (
    <>
      {!!listing.description?.trim() && (
        <>
          <SectionHeading>{localized('screens.listing.about_space.title')}</SectionHeading>
          <ReadMoreText
            style={[sectionStyles.text, styles.description]}
            onExpand={TrackListingDescriptionExpanded}
          >
            {listing.description}
          </ReadMoreText>
          <Divider variant="medium" />
        </>
      )}
      <ListingCategories listing={listing} />
    </>
  )
}

const styles = StyleSheet.create({ description: { marginTop: 16 } })
