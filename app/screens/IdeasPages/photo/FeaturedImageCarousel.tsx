/*
 * Shows the photos of a booking as a horizontal pager with dots, and the guest, activity, date and
 * address below. The layout settles in two steps: `measure` supplies the width, with which the
 * first photo is mounted, and the scaled height of that photo then sets the height of each page
 * and lets the others mount. Scrolling updates `position`, from which the photo in view is derived
 * and handed to `onView`.
 */
import { useEffect, useState } from 'react'
import {
  ScrollView,
  StyleSheet,
  Text,
  View,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native'
import { DotCarousel } from 'app/components/dots/DotCarousel'
import { Avatar } from 'app/components/images/Avatar'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { formatDateAs } from 'app/i18n/dates'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { describeIdea, getShortGuestName } from 'app/screens/IdeasPages/describeIdea'
import type { IdeasImage } from 'app/screens/IdeasPages/ideasRecords'
import { useListingAddress } from 'app/services/listings/listingTexts'
import { selectActivityTranslator } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.ugc.ideasPhotoDetails
/**
 * The height is at most 4/3 of the width, so a carousel 390 wide grows no higher than 520.
 */
const MAX_RATIO = 4 / 3

type Props = {
  listing: ListingDetails
  images: IdeasImage[]
  externalId: string
  /** Called with the photo in view. */
  onView: (imageId: string) => void
}

/** The photos of a booking, starting with the one that was opened, above the guest who took them. */
export function FeaturedImageCarousel({ listing, images, externalId, onView }: Props) {
  const nameActivity = useAppSelector(selectActivityTranslator)
  const [width, setWidth] = useState(0)
  // Stays 0 until the first photo has reported its scaled height. Until then the pages are square
  // and the other photos aren't mounted, as they would need a height.
  const [height, setHeight] = useState(0)
  const [position, setPosition] = useState(0)
  const { address } = useListingAddress(listing)
  const isOpened = ({ external_id }: IdeasImage) => external_id === externalId
  // The opened photo moves to the front and the others keep their order: 1, 2, 3 with 2 opened
  // becomes 2, 1, 3. `position` and the dots count in this order, not in that of `images`.
  const shown = [...images.filter(isOpened), ...images.filter((image) => !isOpened(image))]
  // Falls back to the opened photo if there is none at this position.
  const viewedId = shown[position]?.external_id ?? externalId

  // Also runs on mount, so the parent learns of the first photo without a scroll. `onView` should
  // keep its identity between renders, or it would be called again after each of them.
  useEffect(() => onView(viewedId), [onView, viewedId])

  const updatePosition = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Rounds to the nearest page, so the dot changes halfway through a swipe. At a width of 390,
    // an offset of 600 gives 1.54 and thus position 2. Without the check, a width of 0 would make
    // the position `NaN` or infinite.
    if (width) setPosition(Math.round(nativeEvent.contentOffset.x / width))
  }

  /** Ignores the width of 0 that the carousel has behind another screen. */
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    if (nativeEvent.layout.width) setWidth(nativeEvent.layout.width)
  }

  // The texts and the avatar come from this one image and don't change with the page, since the
  // photos share a booking. `images` must therefore hold at least one photo.
  const [first] = images
  return (
    <View onLayout={measure}>
      <View>
        <ScrollView
          horizontal
          pagingEnabled
          // Focusable, so that the arrow keys change the page.
          tabIndex={0}
          role="group"
          aria-label={describeIdea(first, nameActivity)}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={100}
          onScroll={updatePosition}
        >
          {width > 0 &&
            shown.map((image, index) => (
              <View key={image.external_id} style={{ width, height: height || width }}>
                {index === 0 ? (
                  <CloudinaryImage
                    imageId={image.external_id}
                    width={width}
                    useScaledHeight
                    heightBoundaries={[0, width * MAX_RATIO]}
                    handleScaledHeight={setHeight}
                    styles={styles.picture}
                    testID={resolveTestID(ids.carouselImage)}
                  />
                ) : (
                  height > 0 && (
                    <CloudinaryImage
                      imageId={image.external_id}
                      width={width}
                      height={height}
                      styles={styles.picture}
                      testID={resolveTestID(ids.carouselImage)}
                    />
                  )
                )}
              </View>
            ))}
        </ScrollView>
        {shown.length > 1 && (
          <DotCarousel numItems={shown.length} activeIndex={position} style={styles.dots} />
        )}
      </View>
      <View style={styles.guest}>
        <View style={styles.texts}>
          <Text
            role="heading"
            aria-level={1}
            style={typography.headline1M}
            testID={resolveTestID(ids.guestNamelabel)}
          >
            {getShortGuestName(first)}
          </Text>
          <Text style={typography.body2} testID={resolveTestID(ids.activityDateTitleLabel)}>
            {`${nameActivity(first.activity_title)} \u2219 ${formatDateAs(first.booking_date, 'MMM YYYY')}`}
          </Text>
          <Text style={styles.address} testID={resolveTestID(ids.activityAddressLabel)}>
            {address}
          </Text>
        </View>
        <Avatar
          imageId={first.guest_avatar_id}
          width={32}
          height={32}
          testID={resolveTestID(ids.guestAvatar)}
        />
      </View>
    </View>
  )
}

/**
 * The dots lie over the lower edge of the photos. They are placed relative to the inner view
 * around the scroll view, so the guest's details below don't shift them.
 */
const styles = StyleSheet.create({
  picture: { borderRadius: 0 },
  dots: { position: 'absolute', bottom: 16, left: 0, right: 0 },
  guest: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingTop: 16 },
  texts: { flex: 1, gap: 4 },
  address: { ...typography.body2, color: colorTokens.gray600 },
})
