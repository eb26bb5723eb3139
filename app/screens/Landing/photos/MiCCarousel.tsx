/*
 * Requests the photos for the current activity and shows them from the store as a horizontal row
 * of snapping cards. The activity id drives both the request and the cards' labels, while the
 * number of photos alone determines the snap offsets, which native scrolling and mouse dragging
 * share.
 */
import { useEffect, useRef } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { enableMouseDrag } from 'app/platform/views/mouseDrag'
import { findActivityTitle } from 'app/records/listings/photoCategories'
import { LANDING_HORIZONTAL_PADDING } from 'app/screens/Landing/landingLayout'
import { selectMiCActivityId, selectMiCImages } from 'app/screens/Landing/landingSelectors'
import { getMiCImages, type GuestPhoto } from 'app/screens/Landing/landingSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { windowWidth } from 'app/theme/window'
import { calculateOffsets, CARD_HEIGHT, CARD_WIDTH, CAROUSEL_GAP } from './carouselGeometry'
import { MiCCard } from './MiCCard'

/** The best photos of the guest's own kind of activity. */
export function MiCCarousel() {
  const dispatch = useDispatch()
  const activityId = useAppSelector(selectMiCActivityId)
  const photos = useAppSelector(selectMiCImages)

  // The activity id isn't used inside, but a change of it has to request the photos again. `void`
  // keeps the result of dispatch from React, which would take a returned value for a cleanup
  // function.
  useEffect(() => void dispatch(getMiCImages()), [dispatch, activityId])

  const list = useRef<FlatList<GuestPhoto>>(null)
  // Runs after the list has mounted, so the ref is set. Whatever the call returns serves as the
  // effect's cleanup before the next count is applied.
  useEffect(() => enableMouseDrag(list.current, calculateOffsets(photos.length)), [photos.length])

  return (
    <FlatList
      ref={list}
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
      style={styles.list}
      contentContainerStyle={styles.row}
    />
  )
}

/**
 * A card 276 wide in a window 400 wide gets (400 - 276) / 2 = 62 on its left, which centres it.
 * The negative margin takes back the row's bottom padding of 10, so the larger touch area adds no
 * space below.
 */
const styles = StyleSheet.create({
  // Browsers don't support `snapToOffsets`: there each card snaps to this distance from the left.
  list: { scrollPaddingLeft: (windowWidth - CARD_WIDTH) / 2, marginBottom: -10 } as object,
  // The padding below enlarges the touch area of a card's link.
  row: { gap: CAROUSEL_GAP, paddingHorizontal: LANDING_HORIZONTAL_PADDING, paddingBottom: 10 },
})
