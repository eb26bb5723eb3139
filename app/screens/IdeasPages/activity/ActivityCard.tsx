/*
 * Draws one photo of the activity list above its guest's name and opens the photo's detail screen
 * on a press. The card looks up the photo's height in the store; if there is none, it measures the
 * picture by its URL and stores the result under the photo's id. The stored height then sizes this
 * card and, through getCardHeight, the row layouts that the list computes.
 */
import { memo, useEffect } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { referrerSources } from 'app/analytics/referrerSources'
import { useTapSource } from 'app/analytics/useTapSource'
import { Avatar } from 'app/components/images/Avatar'
import { useImageProperties } from 'app/components/images/useImageProperties'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { Navigate } from 'app/navigation/navigationService'
import { Picture } from 'app/platform/views/picture'
import { describeIdea, getGuestName } from 'app/screens/IdeasPages/describeIdea'
import type { IdeasImage } from 'app/screens/IdeasPages/ideasRecords'
import { selectActivityImageHeight } from 'app/screens/IdeasPages/ideasSelectors'
import { setActivityImageHeight } from 'app/screens/IdeasPages/ideasSlice'
import { defaultCloudinaryOptions, urlForID } from 'app/services/images/imageService'
import { selectActivityTranslator } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { windowWidth } from 'app/theme/window'

const ids = testIDs.screens.ugc.ideasActivityList

/**
 * The 32 is the card's horizontal margin of 16 on both sides: a window 390 wide gives 358.
 */
const WIDTH = windowWidth - 32
/**
 * Caps tall pictures at a 3:4 shape: at a width of 358 the limit is about 477, so a picture
 * measured at 600 is shown 477 high.
 */
const MAX_HEIGHT = (WIDTH * 4) / 3
/** Until the picture is measured. */
const PLACEHOLDER_HEIGHT = 400
/**
 * Made up of the row's top margin of 12, the avatar's 24 and 20 of space before the next card.
 * Change it together with the guest style.
 */
const GUEST_ROW = 56
/** A touch that scrolls the list must not count as a press. */
const PRESS_DELAY = 100

/**
 * The cap applies to the placeholder too: at a width of 288 the limit is 384, so 400 shrinks to
 * that.
 */
const getPictureHeight = (measuredHeight = PLACEHOLDER_HEIGHT) =>
  Math.min(measuredHeight, MAX_HEIGHT)

/** The photo, or a placeholder until it is measured, and the row with the guest. */
export const getCardHeight = (measuredHeight?: number) =>
  getPictureHeight(measuredHeight) + GUEST_ROW

/**
 * The memo compares these props shallowly. Passing a new object or an inline callback from the
 * list would make it useless.
 */
type Props = { item: IdeasImage; activityId: string; activityLabel: string }

/** A photo as wide as the screen, above its guest. Memoised: the list re-renders its rows on every scroll. */
export const ActivityCard = memo(function ActivityCard({ item, activityId, activityLabel }: Props) {
  const dispatch = useDispatch()
  const setTapSource = useTapSource()
  const nameActivity = useAppSelector(selectActivityTranslator)
  const { external_id: id, guest_avatar_id: avatarId } = item
  const url = urlForID(id, defaultCloudinaryOptions, WIDTH)
  const measuredHeight = useAppSelector(selectActivityImageHeight(id))
  // Hooks can't be called conditionally, so a card whose height is stored passes false in place of
  // the URL.
  const { imageProperties } = useImageProperties(measuredHeight === undefined && url)
  const newHeight = imageProperties?.height

  useEffect(() => {
    // Storing the height makes measuredHeight defined, which resizes the card and ends the need to
    // measure.
    if (newHeight !== undefined) dispatch(setActivityImageHeight({ id, height: newHeight }))
  }, [dispatch, id, newHeight])

  const height = getPictureHeight(measuredHeight)

  const openPhoto = () => {
    setTapSource(referrerSources.PhotoCard, { imageID: id }, true)
    Navigate('IdeasPhotoDetailScreen', {
      imageId: id,
      imageType: activityId,
      activityId,
      activityTitle: activityLabel,
    })
  }

  return (
    <Pressable
      role="button"
      aria-label={describeIdea(item, nameActivity)}
      unstable_pressDelay={PRESS_DELAY}
      onPress={openPhoto}
      style={[styles.card, { height: getCardHeight(measuredHeight) }]}
      testID={resolveTestID(ids.activityImage)}
    >
      <Picture source={{ uri: url, cache: 'force-cache' }} style={[styles.picture, { height }]} />
      <View style={styles.guest}>
        <Avatar imageId={avatarId} width={24} height={24} testID={resolveTestID(ids.guestAvatar)} />
        <Text numberOfLines={1} style={typography.body1} testID={resolveTestID(ids.guestNamelabel)}>
          {getGuestName(item)}
        </Text>
      </View>
    </Pressable>
  )
})

/**
 * The margin of 16 is part of WIDTH's calculation. The grey background fills the picture's frame
 * until the photo is drawn.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16 },
  picture: {
    width: WIDTH,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.gray200,
  },
  guest: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
})
