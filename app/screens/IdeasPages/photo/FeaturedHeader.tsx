/*
 * Draws the row of buttons above a guest's photo and handles their taps. A tap on the heart is
 * counted and answered with a tooltip, which a timer hides again. Two ids are needed because the
 * heart counts for the photo that was opened, while sharing takes the one in view.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TrackIdeasShareButtonClicked, TrackPaintedDoorTest } from 'app/analytics/ideasEvents'
import { BackButton } from 'app/components/buttons/BackButton'
import { IconButton } from 'app/components/buttons/IconButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { ToolTip } from 'app/components/text/ToolTip'
import { localized } from 'app/i18n/localized'
import { NotFavoriteIcon, ShareIcon } from 'app/icons/namedIcons'
import { shareIdeaPhoto } from 'app/services/links/shareLinks'
import { colorTokens } from 'app/theme/colorTokens'

const ids = testIDs.screens.ugc.ideasPhotoDetails
const TIP_TIME = 2000

type Props = {
  externalId: string
  /** The photo in view, which may be another one of the same booking. */
  viewedId: string
}

/** Back, save and share. Photos can't be saved yet: the heart is a painted door test, which counts taps. */
export function FeaturedHeader({ externalId, viewedId }: Props) {
  const navigation = useNavigation()
  const [isTipShown, setIsTipShown] = useState(false)
  // Kept in a ref, because it must survive the renders between two taps without causing one
  // itself.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Stops a running timer when the header is unmounted, so that it doesn't set state afterwards.
  useEffect(() => () => clearTimeout(timer.current), [])

  const showTip = () => {
    setIsTipShown(true)
    TrackPaintedDoorTest(externalId)
    // A second tap restarts the time. Tapping at 0 and at 1500 ms keeps the tip until 3500 ms,
    // whereas the first timer would have hidden it at 2000.
    clearTimeout(timer.current)
    timer.current = setTimeout(() => setIsTipShown(false), TIP_TIME)
  }

  const share = () => {
    TrackIdeasShareButtonClicked()
    // After a swipe to another photo of the booking, that one is shared.
    void shareIdeaPhoto(viewedId)
  }

  return (
    <View style={styles.header}>
      <BackButton
        onPress={() => navigation.goBack()}
        style={styles.back}
        testID={resolveTestID(ids.backButton)}
      />
      <IconButton
        aria-label={localized('account_edit_screen.action_button.save')}
        hitSlop={10}
        onPress={showTip}
        testID={resolveTestID(ids.likeIcon)}
      >
        <NotFavoriteIcon />
      </IconButton>
      <IconButton
        aria-label={localized('common.actions.listing.share')}
        hitSlop={10}
        onPress={share}
        testID={resolveTestID(ids.shareIcon)}
      >
        <ShareIcon />
      </IconButton>
      {isTipShown && (
        <ToolTip
          text={localized('ideas_pages.featured.header.save_feature')}
          style={styles.tip}
          rectangleStyle={styles.bubble}
          textStyle={styles.text}
        />
      )}
    </View>
  )
}

/**
 * The `zIndex` keeps the tooltip, which reaches below the row, above the content that follows the
 * header. The automatic margin of the back button pushes the other two to the right edge.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    zIndex: 1,
  },
  back: { marginRight: 'auto' },
  tip: { top: 40, right: 58 },
  bubble: { maxWidth: 244, backgroundColor: colorTokens.gray200 },
  text: { color: colorTokens.gray900 },
})
