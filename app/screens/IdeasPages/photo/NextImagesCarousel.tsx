/*
 * Shows the photos that come next in a horizontal list, under a heading that opens the whole
 * gallery of the activity. Both kinds of tap set the tap source for analytics first and then
 * navigate. Scrolling is reported as a single event once the list has come to rest. A tapped photo
 * opens on a new screen of the same kind, so a user can go from photo to photo and back again.
 */
import { StackActions, useNavigation } from '@react-navigation/native'
import { useRef } from 'react'
import { FlatList, StyleSheet, Text, View } from 'react-native'
import { TrackIdeasCarousel } from 'app/analytics/ideasEvents'
import { referrerSources } from 'app/analytics/referrerSources'
import { useTapSource } from 'app/analytics/useTapSource'
import { Avatar } from 'app/components/images/Avatar'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizedWithArgs } from 'app/i18n/localized'
import { ChevronRightIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { nameIdeasActivity } from 'app/records/listings/photoCategories'
import { describeIdea, getShortGuestName } from 'app/screens/IdeasPages/describeIdea'
import type { IdeasImage } from 'app/screens/IdeasPages/ideasRecords'
import { selectActivityTranslator } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.ugc.ideasPhotoDetails
/**
 * Longer lists are cut to this length before rendering. Shorter ones are shown in full.
 */
const MAX_SHOWN = 10
/**
 * The cards have a fixed size with a ratio of 4:5, whatever the shape of the photo.
 */
const WIDTH = 164
const HEIGHT = 205
/** Without a scroll event for this long, the scroll has ended. */
const SCROLL_END_MS = 300

type Props = {
  images: IdeasImage[]
  activityId: string
  activityTitle: string
  externalId: string
}

/** The photos that follow this one. */
export function NextImagesCarousel({ images, activityId, activityTitle, externalId }: Props) {
  const navigation = useNavigation()
  const setTapSource = useTapSource()
  const nameActivity = useAppSelector(selectActivityTranslator)
  const title = localizedWithArgs(
    'ideas_pages.featured.next_carousel.title',
    nameIdeasActivity(activityTitle),
  )

  // Debounces the scroll events: browsers have no event for the end of the momentum.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Each scroll event cancels the report planned by the one before. Events at 0, 100 and 200 ms
  // thus lead to one report, at 500 ms. The list's throttle of 100 ms has to stay below
  // `SCROLL_END_MS`, or a scroll still in motion could be reported as ended.
  const reportScrollEnd = () => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => TrackIdeasCarousel(externalId), SCROLL_END_MS)
  }

  // The source is set before navigating, so that it is in place when the next screen opens.
  const seeMore = () => {
    setTapSource(`see more ${activityTitle} ideas button`, { activity: activityTitle }, true)
    Navigate('IdeasActivityScreen', { activityId, activityLabel: activityTitle })
  }

  const openPhoto = (imageId: string) => {
    // The first id is the tapped photo, the second the photo under which this carousel is shown.
    const properties = { imageID: imageId, referrer_tap_source_imageID: externalId }
    setTapSource(referrerSources.PhotoCard, properties, true)
    // Passing the activity id as `imageType` makes the next screen continue with photos of this
    // activity, even if the current one was opened from the featured photos.
    const params = { imageId, imageType: activityId, activityId, activityTitle }
    // Pushes explicitly, because this screen is already on top: `navigate` with the same name
    // could just change its params, and going back would then skip the current photo.
    navigation.dispatch(StackActions.push('IdeasPhotoDetailScreen', params))
  }

  return (
    <View style={styles.block}>
      <TouchableOpacity
        role="button"
        activeOpacity={opacityTokens.active}
        onPress={seeMore}
        style={styles.header}
        testID={resolveTestID(ids.moreIdeasCarot)}
      >
        <Text style={styles.title}>{title}</Text>
        <ChevronRightIcon width={20} height={20} color={colorTokens.gray600} />
      </TouchableOpacity>
      <FlatList
        horizontal
        data={images.slice(0, MAX_SHOWN)}
        keyExtractor={({ external_id }) => external_id}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.list}
        scrollEventThrottle={100}
        onScroll={reportScrollEnd}
        renderItem={({ item }) => (
          <TouchableOpacity
            role="button"
            aria-label={describeIdea(item, nameActivity)}
            activeOpacity={opacityTokens.active}
            onPress={() => openPhoto(item.external_id)}
            style={styles.card}
            testID={resolveTestID(ids.moreIdeasCarouselImage)}
          >
            <View style={styles.frame}>
              <CloudinaryImage imageId={item.external_id} width={WIDTH} height={HEIGHT} />
            </View>
            <View style={styles.guest}>
              <Avatar imageId={item.guest_avatar_id} width={24} height={24} />
              <Text numberOfLines={1} style={styles.name}>
                {getShortGuestName(item)}
              </Text>
            </View>
          </TouchableOpacity>
        )}
      />
    </View>
  )
}

/**
 * The padding is on the content of the list and not on the list itself, so the first card lines up
 * with the heading while the others can scroll to the edge of the screen. `flex: 1` confines the
 * guest's name to the fixed card width, where a long one is cut to one line.
 */
const styles = StyleSheet.create({
  block: { gap: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  title: { ...typography.headline2M, flex: 1 },
  list: { gap: 12, paddingHorizontal: 16 },
  card: { width: WIDTH },
  frame: { height: HEIGHT, borderRadius: radiusTokens.rounded6, overflow: 'hidden' },
  guest: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  name: { ...typography.body1, flex: 1 },
})
