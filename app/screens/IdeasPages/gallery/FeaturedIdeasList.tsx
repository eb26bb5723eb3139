/*
 * Shows the featured photos from the store in two columns and opens the detail screen on a tap.
 * Photos are dealt out by even and odd index, so a page added at the end leaves the earlier ones
 * in their columns. The list measures itself once for all photos and passes each the same width,
 * from which the image works out its height.
 */
import { memo, useDeferredValue, useState } from 'react'
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native'
import { referrerSources } from 'app/analytics/referrerSources'
import { useTapSource } from 'app/analytics/useTapSource'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { Navigate } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { describeIdea } from 'app/screens/IdeasPages/describeIdea'
import type { IdeasImage } from 'app/screens/IdeasPages/ideasRecords'
import { selectFeaturedIdeas } from 'app/screens/IdeasPages/ideasSelectors'
import { selectActivityTranslator } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { windowWidth } from 'app/theme/window'

/**
 * Lowest and highest height of a photo. The lowest is also the height of the placeholder and the
 * minimum of the tap area, so a photo takes up space before its image has loaded.
 */
const HEIGHTS = [136, 256] as const
/** The margins of a column. */
const MARGINS = 32
/** Enough photos to fill the screen. They render at once, the ones below are deferred. */
const INITIAL_COUNT = 8

/** The best photos in two columns. Each keeps its proportions, within `HEIGHTS`. */
export function FeaturedIdeasList() {
  const photos = useAppSelector(selectFeaturedIdeas)
  // When the store goes from 0 to 20 photos, the deferred length is still 0 in the first render,
  // so 8 are shown; a render of lower priority then shows all 20. From 20 to 40, the first 20 stay
  // while the others are prepared.
  const count = Math.max(useDeferredValue(photos.length), INITIAL_COUNT)
  // The window's width stands in until the first layout. A list 390 wide then gives 390 / 2 - 32 =
  // 163.
  const [width, setWidth] = useState(windowWidth / 2 - MARGINS)
  // Has to stay below the hooks, because React needs the same hooks in every render.
  if (!photos.length) return null

  /** Ignores the width of 0 that the list has behind the other tab or another screen. */
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const listWidth = nativeEvent.layout.width
    if (listWidth) setWidth(listWidth / 2 - MARGINS)
  }

  return (
    <View onLayout={measure} style={styles.columns}>
      {[0, 1].map((column) => (
        <View key={column} style={styles.column}>
          {photos
            .slice(0, count)
            .filter((_, index) => index % 2 === column)
            .map((photo) => (
              <FeaturedPhoto key={photo.external_id} photo={photo} width={width} />
            ))}
        </View>
      ))}
    </View>
  )
}

/**
 * The memo compares both props by identity. `width` is a plain number, so measuring the same width
 * again re-renders nothing, while a new width re-renders each photo.
 */
type Props = { photo: IdeasImage; width: number }

/** Memoised: another page doesn't re-render the hundreds of photos above it. */
const FeaturedPhoto = memo(function FeaturedPhoto({ photo, width }: Props) {
  const setTapSource = useTapSource()
  const nameActivity = useAppSelector(selectActivityTranslator)
  const { external_id: imageId, category_id: activityId, category_title: activityTitle } = photo

  const openPhoto = () => {
    setTapSource(referrerSources.PhotoCard, { imageID: imageId }, true)
    Navigate('IdeasPhotoDetailScreen', {
      imageId,
      imageType: 'featured',
      activityId,
      activityTitle,
    })
  }

  return (
    <TouchableOpacity
      role="button"
      aria-label={describeIdea(photo, nameActivity)}
      activeOpacity={opacityTokens.active}
      onPress={openPhoto}
      style={styles.photo}
      testID={resolveTestID(testIDs.screens.ugc.ideasScreen.featuredImage)}
    >
      <CloudinaryImage
        imageId={imageId}
        width={width}
        useScaledHeight
        heightBoundaries={HEIGHTS}
        defaultPlaceholderHeight={HEIGHTS[0]}
        useRelativePosition
      />
    </TouchableOpacity>
  )
})

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 16, paddingHorizontal: 16, paddingTop: 24 },
  column: { flex: 1, gap: 16, paddingBottom: 24 },
  photo: {
    minHeight: HEIGHTS[0],
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.gray200,
  },
})
