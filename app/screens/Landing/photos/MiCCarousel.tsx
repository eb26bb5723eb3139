import { useEffect } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { LANDING_HORIZONTAL_PADDING } from 'app/screens/Landing/landingLayout'
import { selectMiCActivityId, selectMiCImages } from 'app/screens/Landing/landingSelectors'
import { getMiCImages } from 'app/screens/Landing/landingSlice'
import { findActivityTitle } from 'app/screens/Landing/useTypes'
import { useAppSelector } from 'app/store/useAppSelector'
import { calculateOffsets, CARD_HEIGHT, CARD_WIDTH, CAROUSEL_GAP } from './carouselGeometry'
import { MiCCard } from './MiCCard'

/** The best photos of the guest's own kind of activity. */
export function MiCCarousel() {
  const dispatch = useDispatch()
  const activityId = useAppSelector(selectMiCActivityId)
  const photos = useAppSelector(selectMiCImages)

  useEffect(() => void dispatch(getMiCImages()), [dispatch, activityId])

  return (
    <FlatList
      horizontal
      data={photos}
      keyExtractor={(photo, index) => photo.external_id ?? String(index)}
      renderItem={({ item }) => (
        <MiCCard
          item={item}
          activityId={activityId}
          activityLabel={findActivityTitle(activityId)}
          imageWidth={CARD_WIDTH}
          imageHeight={CARD_HEIGHT}
        />
      )}
      showsHorizontalScrollIndicator={false}
      bounces={false}
      decelerationRate="fast"
      pagingEnabled
      snapToOffsets={calculateOffsets(photos.length)}
      contentContainerStyle={styles.row}
    />
  )
}

const styles = StyleSheet.create({
  row: { gap: CAROUSEL_GAP, paddingHorizontal: LANDING_HORIZONTAL_PADDING },
})
