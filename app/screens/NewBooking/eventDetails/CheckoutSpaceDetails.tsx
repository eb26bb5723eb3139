/*
 * Shows a compact summary of the space being booked, with its first image beside its title,
 * address and marks. The listing id is the sole input: the listing comes from the store, and its
 * address from a hook that takes that listing. The rating and the host badge are optional, so the
 * last row can be empty.
 */
import { StyleSheet, Text, View } from 'react-native'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { selectListing } from 'app/records/listings/listingSelectors'
import { RatingShort } from 'app/screens/ListingCards/RatingShort'
import { useListingAddress } from 'app/services/listings/listingTexts'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { DravelHostBadge } from './DravelHostBadge'

const ids = testIDs.screens.checkout
/**
 * Serves both as the size asked of the image component and as the size of the box that clips it,
 * which keeps the two equal.
 */
const IMAGE_SIZE = 98

export function CheckoutSpaceDetails({ listingId }: { listingId: string }) {
  const listing = useAppSelector((state) => selectListing(state, listingId))
  const { address } = useListingAddress(listing)
  // An empty images array is allowed for, since the first entry is read with optional chaining
  // below. The array itself has to exist, as indexing null would throw.
  const { page_title, images, space_review_count, space_review_stars } = listing
  // The double negations turn the counts into booleans. A bare 0 before && would itself be
  // rendered, and React Native rejects a number outside a Text. A space with 0 reviews therefore
  // shows no rating at all.
  return (
    <View style={styles.row} testID={resolveTestID(ids.spaceDetailsContainer)}>
      <View style={styles.image}>
        <CloudinaryImage
          imageId={images[0]?.external_id ?? ''}
          width={IMAGE_SIZE}
          height={IMAGE_SIZE}
          testID={resolveTestID(ids.listingImage)}
        />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={typography.body2M} testID={resolveTestID(ids.listingTitle)}>
          {page_title}
        </Text>
        <Text
          numberOfLines={1}
          style={styles.address}
          testID={resolveTestID(ids.listingLocationLabel)}
        >
          {address}
        </Text>
        <View style={styles.marks}>
          {!!space_review_count && !!space_review_stars && (
            <RatingShort rating={space_review_stars} reviewsAmount={space_review_count} />
          )}
          {listing.is_dravel_host && <DravelHostBadge />}
        </View>
      </View>
    </View>
  )
}

/**
 * flex: 1 gives the texts the width left over by the 98 wide image and the gap of 16, so long
 * titles are cut off at the row's edge instead of widening it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  image: {
    width: IMAGE_SIZE,
    height: IMAGE_SIZE,
    overflow: 'hidden',
    borderRadius: radiusTokens.rounded6,
  },
  texts: { flex: 1, gap: 4 },
  address: { ...typography.body1, color: colorTokens.gray600 },
  marks: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
})
