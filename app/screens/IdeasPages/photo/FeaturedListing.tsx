/*
 * Shows up to three pictures of a listing, a large one beside two small ones stacked in a column,
 * with a button below. Tapping either the pictures or the button records the tap and opens the
 * listing. The sizes are computed once from the window width when the module loads, so they don't
 * follow a later change of it.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { TrackIdeasListingPress } from 'app/analytics/ideasEvents'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { windowWidth } from 'app/theme/window'

const ids = testIDs.screens.ugc.ideasPhotoDetails

const GAP = 4
const LARGE_HEIGHT = 180
/**
 * Two small pictures and the gap are as high as the large one: 88 + 4 + 88 = 180.
 */
const SMALL_HEIGHT = (LARGE_HEIGHT - GAP) / 2
/**
 * The 32 is the padding of 16 on both sides of `block`. In a window 400 wide, 364 remain for the
 * pictures, of which the large one gets 243.
 */
const LARGE_WIDTH = Math.round(((windowWidth - 32 - GAP) * 2) / 3)
/**
 * Takes what is left instead of rounding a third, so that the row fills the width exactly: 243 + 4
 * + 121 = 368.
 */
const SMALL_WIDTH = windowWidth - 32 - GAP - LARGE_WIDTH

type Props = { externalId: string; listing: ListingDetails }

/** The space in which the photo was taken. */
export function FeaturedListing({ externalId, listing: { _id, images } }: Props) {
  const openListing = () => {
    TrackIdeasListingPress({ imageId: externalId, listingId: _id })
    Navigate('ListingScreen', { _id })
  }
  const picture = (index: number, width: number, height: number) => {
    // A listing with fewer than three pictures leaves empty frames, which keep the layout in
    // place.
    const imageId = images[index]?.external_id
    return (
      <View style={[styles.frame, { width, height }]}>
        {!!imageId && <CloudinaryImage imageId={imageId} width={width} height={height} />}
      </View>
    )
  }
  // The pictures are kept out of the tab order and hidden from screen readers as a control,
  // because the button does the same and would otherwise be met twice.
  return (
    <View style={styles.block}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={openListing}
        style={({ pressed }) => [styles.pictures, pressed && styles.pressed]}
        testID={resolveTestID(ids.listingImages)}
      >
        {picture(0, LARGE_WIDTH, LARGE_HEIGHT)}
        <View style={styles.column}>
          {picture(1, SMALL_WIDTH, SMALL_HEIGHT)}
          {picture(2, SMALL_WIDTH, SMALL_HEIGHT)}
        </View>
      </Pressable>
      <PrimaryButton
        containerStyle={styles.button}
        titleStyle={styles.title}
        onPress={openListing}
        testID={resolveTestID(ids.exploreListingButton)}
      >
        {localized('ideas_pages.featured.explore_listing.button')}
      </PrimaryButton>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 16, gap: 16 },
  pictures: { flexDirection: 'row', gap: GAP },
  pressed: { opacity: opacityTokens.active },
  column: { gap: GAP },
  frame: { borderRadius: radiusTokens.rounded4, overflow: 'hidden' },
  button: { alignSelf: 'flex-start', minHeight: 40 },
  title: { ...typography.body2M, color: colorTokens.baseWhite },
})
