import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { enableMouseDrag } from 'app/platform/views/mouseDrag'
import { LANDING_LIMITS, type HomePageSection } from 'app/screens/Landing/homePageSections'
import {
  FULL_CARD_WIDTH,
  HORIZONTAL_CARD_WIDTH,
  LIST_GAP,
  LIST_PADDING,
} from 'app/screens/Landing/landingLayout'
import { useLandingAnalytics } from 'app/screens/Landing/useLandingAnalytics'
import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'
import { GhostLandingListingCard, LandingListingCard } from './LandingListingCard'

type Props = {
  listings: ListingCardModel[]
  section: HomePageSection
  isVertical?: boolean
  isLoading?: boolean
}

const ghosts = ['first', 'second', 'third']
const STEP = HORIZONTAL_CARD_WIDTH + LIST_GAP
const { MAX_HORIZONTAL_LISTINGS } = LANDING_LIMITS.POPULAR_LISTINGS
const snapOffsets = Array.from({ length: MAX_HORIZONTAL_LISTINGS }, (_, card) => card * STEP)

/** A column of cards, or a carousel that snaps to each card. */
export function LandingListingList({
  listings,
  section,
  isVertical = false,
  isLoading = false,
}: Props) {
  if (isVertical) {
    return (
      // Nested in the home screen's list, it renders its cards as the outer list scrolls. Rendered cards stay
      // mounted: with a smaller `windowSize` the screen stayed blank until the next scroll.
      <FlatList
        data={listings}
        keyExtractor={(listing, index) => listing.id ?? String(index)}
        renderItem={({ item, index }) => (
          <View style={index > 0 && styles.below}>
            <LandingListingCard
              listing={item}
              index={index}
              section={section}
              optimizedWidth={FULL_CARD_WIDTH}
            />
          </View>
        )}
        initialNumToRender={1}
        maxToRenderPerBatch={2}
      />
    )
  }
  if (isLoading) {
    return (
      <View style={[styles.row, styles.ghosts]}>
        {ghosts.map((ghost) => (
          <GhostLandingListingCard key={ghost} width={HORIZONTAL_CARD_WIDTH} />
        ))}
      </View>
    )
  }
  return <ListingRow listings={listings} section={section} />
}

function ListingRow({ listings, section }: Pick<Props, 'listings' | 'section'>) {
  const { TrackHomePageCarouselScrolled } = useLandingAnalytics()
  // A card in a row shows a single photo.
  const cards = listings.map((listing) => ({ ...listing, images: listing.images.slice(0, 1) }))
  const list = useRef<FlatList<ListingCardModel>>(null)
  const firstCard = useRef(0)
  const isRewinding = useRef(false)
  const isReported = useRef(false)
  useFocusEffect(useCallback(() => void (isReported.current = false), []))

  useEffect(() => enableMouseDrag(list.current, snapOffsets), [])

  const firstId = listings[0]?.id
  useEffect(() => {
    isRewinding.current = firstCard.current > 0
    list.current?.scrollToOffset({ offset: 0, animated: true })
  }, [firstId])

  /** Tracks the guest's first scroll to another card, once per visit. */
  const trackScroll = (offset: number) => {
    const card = Math.round(offset / STEP)
    if (card === firstCard.current) return
    firstCard.current = card
    if (isRewinding.current) {
      isRewinding.current = card > 0
    } else if (!isReported.current) {
      isReported.current = true
      TrackHomePageCarouselScrolled(section)
    }
  }

  return (
    <FlatList
      ref={list}
      horizontal
      data={cards}
      keyExtractor={(listing, index) => listing.id ?? String(index)}
      renderItem={({ item, index }) => (
        <LandingListingCard
          listing={item}
          index={index}
          section={section}
          optimizedWidth={HORIZONTAL_CARD_WIDTH}
        />
      )}
      initialNumToRender={3}
      decelerationRate="fast"
      pagingEnabled
      snapToInterval={STEP}
      showsHorizontalScrollIndicator={false}
      style={styles.snapping}
      contentContainerStyle={[styles.row, styles.roomBelow]}
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => trackScroll(nativeEvent.contentOffset.x)}
    />
  )
}

/** Enlarges the touch area of a card's last line. */
const ROOM_BELOW = 10

const styles = StyleSheet.create({
  below: { marginTop: 32 },
  row: { flexDirection: 'row', gap: LIST_GAP, paddingHorizontal: LIST_PADDING },
  // Browsers don't support `snapToInterval`: there each card snaps to this distance from the left.
  snapping: { scrollPaddingLeft: LIST_PADDING, marginBottom: -ROOM_BELOW } as object,
  roomBelow: { paddingBottom: ROOM_BELOW },
  ghosts: { overflow: 'hidden' },
})
