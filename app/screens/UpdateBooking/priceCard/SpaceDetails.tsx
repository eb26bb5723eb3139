/*
 * Draws a listing as one row: a square picture, and beside it the title, the location and possibly
 * a rating. It keeps no state, so the props alone decide what appears.
 */
import { StyleSheet, Text, View } from 'react-native'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { Rating } from 'app/components/text/Rating'
import { LocationIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'

const ids = testIDs.screens.checkout
/**
 * Shared by the picture and the frame that clips its corners. If only one of them changed, the
 * picture would be cut off or leave a gap.
 */
const IMAGE_SIZE = 80

type Props = {
  imageId: string
  title: string
  location: string
  /**
   * The rating needs both a count and stars, so null, undefined and 0 all hide it: 4.5 stars with
   * 0 reviews show nothing. The `!!` matters, because a bare 0 would be rendered as text outside a
   * `Text`, which React Native rejects.
   */
  spaceReviewCount?: number | null
  spaceReviewStars?: number | null
  /**
   * For parents that bring their own side padding; otherwise the row adds 16 on both sides.
   */
  noPaddingHorizontal?: boolean
}

/** The listing that a price belongs to. */
export const SpaceDetails = ({
  imageId,
  title,
  location,
  spaceReviewCount = null,
  spaceReviewStars = null,
  noPaddingHorizontal = false,
}: Props) => (
  <View
    style={[styles.row, !noPaddingHorizontal && styles.padded]}
    testID={resolveTestID(ids.spaceDetailsContainer)}
  >
    <View style={styles.image}>
      <CloudinaryImage
        imageId={imageId}
        width={IMAGE_SIZE}
        height={IMAGE_SIZE}
        testID={resolveTestID(ids.listingImage)}
      />
    </View>
    <View style={styles.texts}>
      <Text
        numberOfLines={1}
        style={legacyTheme.corvantiaTypography.Medium}
        testID={resolveTestID(ids.listingTitle)}
      >
        {title}
      </Text>
      <View style={styles.place}>
        <LocationIcon />
        <Text
          numberOfLines={1}
          style={styles.location}
          testID={resolveTestID(ids.listingLocationLabel)}
        >
          {location}
        </Text>
      </View>
      {!!spaceReviewCount && !!spaceReviewStars && (
        <Rating rating={spaceReviewStars} reviewsAmount={spaceReviewCount} />
      )}
    </View>
  </View>
)

/**
 * `flex: 1` gives the texts the width that the picture leaves, so a long title or location is cut
 * to one line instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, width: '100%', marginBottom: 24 },
  padded: { paddingHorizontal: 16 },
  image: {
    width: IMAGE_SIZE,
    height: IMAGE_SIZE,
    overflow: 'hidden',
    borderRadius: radiusTokens.rounded6,
  },
  texts: { flex: 1, gap: 4 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  location: {
    ...legacyTheme.corvantiaTypography.Regular,
    color: colorTokens.gray600,
    flex: 1,
  },
})
