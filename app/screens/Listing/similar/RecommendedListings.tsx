/*
 * Shows similar spaces in a horizontal carousel with arrows, a feedback link and a sheet for the
 * answers. A hook supplies the list, its ref, the scroll and arrow handlers and the loading state,
 * and this component lays them out and does the navigation. A press on a card pushes another page
 * of the same route and passes the current listing's ID and the card's position, counted from 1.
 * The sizes at the top tie the card width, the snapping and the mouse dragging together, so they
 * have to agree. Without recommendations nothing is rendered.
 */
import { StackActions, useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useState, type ComponentType } from 'react'
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { useRecommendedListingsV2Experiment } from 'app/analytics/useExperimentValues'
import { Spinner } from 'app/components/buttons/Spinner'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { activityInSentence } from 'app/i18n/labels'
import { localizeEventDescriptionPlaceholder } from 'app/i18n/listingLabels'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { ArrowLeftIcon, ArrowRightIcon } from 'app/icons/namedIcons'
import { enableMouseDrag } from 'app/platform/views/mouseDrag'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import {
  onFeedbackSubmit,
  type RecommendedListing,
} from 'app/screens/Listing/recommendedListingsSlice'
import { convertListingItemProps } from 'app/services/listings/convertListingItemProps'
import { useListingAddress } from 'app/services/listings/listingTexts'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { windowWidth } from 'app/theme/window'
import { ListingItem } from './ListingItem'
import { RecommendationsFeedbackSheet } from './RecommendationsFeedbackSheet'
import { MAX_SHOWN, useRecommendedListings } from './useRecommendedListings'

/**
 * The gap between two cards. It is part of the card width and of the step, and the list's `gap`
 * must use it too.
 */
const SEPARATOR_SIZE = 32
const PADDING = 16
/** The visible part of the next card. */
const NEXT_ITEM_OVERLAY = 24
/**
 * At a window width of 390 this gives 390 - 32 - 16 - 24 = 318. The padding, the card and the gap
 * then fill 366, which leaves 24 for the edge of the next card.
 */
const CARD_WIDTH = windowWidth - SEPARATOR_SIZE - PADDING - NEXT_ITEM_OVERLAY
/**
 * The distance from the start of one card to the next, 318 + 32 = 350 in the same example.
 */
const STEP = CARD_WIDTH + SEPARATOR_SIZE
/**
 * One resting position per card up to the maximum: 0, 350, 700 and so on. The left padding isn't
 * added, as it scrolls along with the content and each card comes to rest 16 from the edge.
 */
const snapOffsets = Array.from({ length: MAX_SHOWN }, (_, card) => card * STEP)

const ids = testIDs.screens.listing

/** Spaces like the one on the page. */
export function RecommendedListings({ listing }: { listing: ListingDetails }) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  // Its name is used again for the push, so the new page opens in the stack that the guest is
  // already in.
  const route = useRoute()
  const [isAskingForFeedback, setIsAskingForFeedback] = useState(false)
  // Within this component the experiment decides only whether a divider follows the section.
  const { isRecommendedListingsV2Enabled } = useRecommendedListingsV2Experiment()
  const { city } = useListingAddress(listing)
  // The hook gets the same step that the list snaps to, so that both count in whole cards.
  // Everything but the list and its ref stays grouped in `carousel`.
  const { listings, listRef, ...carousel } = useRecommendedListings(listing._id, STEP)

  const hasListings = listings.length > 0
  // The list isn't rendered until there are spaces, so its ref is still empty on the first run.
  // Depending on `hasListings` runs the effect again once the list exists. The return value of
  // `enableMouseDrag` is handed to React as the cleanup.
  useEffect(() => {
    if (hasListings) return enableMouseDrag(listRef.current, snapOffsets)
  }, [hasListings, listRef])
  // This early return has to stay below the hooks, because React needs them called in the same
  // order on each render.
  if (!hasListings) return null

  // The route of the listing page has another name in each stack.
  const open = ({ _id, similar_photo_external_id = null }: RecommendedListing, index: number) =>
    navigation.dispatch(
      StackActions.push(route.name, {
        _id,
        coverImageExternalId: similar_photo_external_id,
        recommendedFrom: { id: listing._id, order: index + 1 },
      }),
    )

  // More spaces are requested when the end is less than 1.5 list widths away, so they can load
  // before the guest gets there, with a spinner as the last item meanwhile. The feedback link
  // disappears once feedback was submitted. The sheet stands outside that condition, so submitting
  // removes the link but not the sheet component, which can still close normally.
  return (
    <>
      <View style={styles.band} testID={resolveTestID(ids.recommendedListingsContainer)}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {localizedWithArgs(
            'screens.listing.recommended_listing.subtitle_without_guests',
            activityInSentence(localizeEventDescriptionPlaceholder(listing.use_type) ?? ''),
            city,
          )}
        </Text>
        <FlatList
          ref={listRef}
          horizontal
          data={listings}
          keyExtractor={({ _id }) => _id}
          renderItem={({ item, index }) => (
            <ListingItem
              item={convertListingItemProps(item)}
              width={CARD_WIDTH}
              onPress={() => open(item, index)}
            />
          )}
          ListFooterComponent={carousel.isLoading ? <Spinner /> : null}
          decelerationRate="fast"
          pagingEnabled
          snapToInterval={STEP}
          showsHorizontalScrollIndicator={false}
          onEndReached={carousel.onEndReached}
          onEndReachedThreshold={1.5}
          scrollEventThrottle={100}
          onScroll={carousel.onScroll}
          style={styles.snapping}
          contentContainerStyle={styles.cards}
        />
        <View style={styles.arrows}>
          <Arrow
            Icon={ArrowLeftIcon}
            disabled={carousel.isFirstItem}
            onPress={carousel.onLeftPress}
            testID={ids.recommendedListingsLeftArrow}
          />
          <Arrow
            Icon={ArrowRightIcon}
            disabled={carousel.isLastItem}
            onPress={carousel.onRightPress}
            testID={ids.recommendedListingsRightArrow}
          />
        </View>
        {!carousel.isFeedbackSubmitted && (
          <Text role="button" onPress={() => setIsAskingForFeedback(true)} style={styles.feedback}>
            {localized('screens.listing.recommended_listing_feedback.feedback_button')}
          </Text>
        )}
        <RecommendationsFeedbackSheet
          isVisible={isAskingForFeedback}
          close={() => setIsAskingForFeedback(false)}
          onSubmit={() => dispatch(onFeedbackSubmit({ listingId: listing._id }))}
        />
      </View>
      {isRecommendedListingsV2Enabled && <Divider variant="medium" />}
    </>
  )
}

/**
 * `testID` is the plain entry from the ID table. The arrow resolves it itself, so callers must not
 * do so beforehand.
 */
type ArrowProps = {
  Icon: ComponentType<{ color?: string }>
  disabled: boolean
  onPress: () => void
  testID: string
}

/** Hidden from the keyboard and screen readers, which reach the cards one by one. */
const Arrow = ({ Icon, disabled, onPress, testID }: ArrowProps) => (
  <Pressable
    aria-hidden
    tabIndex={-1}
    disabled={disabled}
    hitSlop={12}
    onPress={onPress}
    style={({ pressed }) => [pressed && styles.pressed, disabled && styles.disabled]}
    testID={resolveTestID(testID)}
  >
    <Icon color={colorTokens.gray900} />
  </Pressable>
)

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * `PADDING` appears in the cards' padding and again as the browser's snap distance. If the two
 * differed, cards would come to rest out of line with the title.
 */
const styles = StyleSheet.create({
  band: { marginTop: 32, paddingVertical: 32, backgroundColor: colorTokens.gray100 },
  title: { ...corvantiaHeadlines.H5, marginBottom: 20, paddingHorizontal: PADDING },
  cards: { gap: SEPARATOR_SIZE, paddingHorizontal: PADDING },
  // Browsers don't support `snapToInterval`: there each card snaps to this distance from the left.
  snapping: { scrollPaddingLeft: PADDING } as object,
  arrows: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 24,
    paddingHorizontal: PADDING,
  },
  pressed: { opacity: opacityTokens.active },
  disabled: { opacity: opacityTokens.inactive },
  feedback: {
    ...corvantiaTypography.Medium,
    alignSelf: 'center',
    marginTop: 24,
    textDecorationLine: 'underline',
  },
})
