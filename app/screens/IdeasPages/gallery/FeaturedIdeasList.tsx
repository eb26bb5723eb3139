import { useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { referrerSources } from 'app/analytics/referrerSources'
import { useTapSource } from 'app/analytics/useTapSource'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { Navigate } from 'app/navigation/navigationService'
import { describeIdea } from 'app/screens/IdeasPages/describeIdea'
import type { IdeasImage } from 'app/screens/IdeasPages/ideasRecords'
import { selectFeaturedIdeas } from 'app/screens/IdeasPages/ideasSelectors'
import { addNavHistory } from 'app/screens/IdeasPages/ideasSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'

const HEIGHTS = [136, 256] as const
const SIDE_MARGINS = 32

/** The best photos in two columns, each as high as its picture wants. */
export function FeaturedIdeasList() {
  const photos = useAppSelector(selectFeaturedIdeas)
  const [width, setWidth] = useState(0)
  if (!photos.length) return null
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width / 2 - SIDE_MARGINS)}
      style={styles.columns}
    >
      {[0, 1].map((column) => (
        <View key={column} style={styles.column}>
          {width > 0 &&
            photos
              .filter((_, place) => place % 2 === column)
              .map((photo) => (
                <FeaturedPhoto key={photo.external_id} photo={photo} width={width} />
              ))}
        </View>
      ))}
    </View>
  )
}

function FeaturedPhoto({ photo, width }: { photo: IdeasImage; width: number }) {
  const dispatch = useDispatch()
  const setTapSource = useTapSource()
  const { external_id: imageId, category_id: activityId, category_title: activityTitle } = photo

  const openPhoto = () => {
    dispatch(addNavHistory({ imageId, imageType: 'featured', activityId, activityTitle }))
    setTapSource(referrerSources.PhotoCard, { imageID: imageId }, true)
    Navigate('IdeasPhotoDetailScreen')
  }

  return (
    <TouchableOpacity
      role="button"
      aria-label={describeIdea(photo)}
      activeOpacity={legacyTheme.opacity.active}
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
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 16, paddingHorizontal: 16, paddingTop: 24 },
  column: { flex: 1, gap: 16, paddingBottom: 24 },
  photo: { minHeight: HEIGHTS[0] },
})
