/*
 * Shows one selected photo with a remove button, and marks it with a red border and a grey veil if
 * its size is invalid. Pressing remove starts an animation that shrinks and fades the frame, and
 * only its completion tells the parent which uri to drop. The parent therefore keeps the photo in
 * its list while the animation runs.
 */
import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { localizedWithArgs } from 'app/i18n/localized'
import { CloseIcon } from 'app/icons/namedIcons'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { selectIsUploading } from 'app/screens/IdeasPages/ideasSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

/**
 * Photos are square. The veil measures 200 - 2 = 198 and sits 1 from the top and left, which keeps
 * it inside the border of 1 around an invalid photo.
 */
const IMAGE_WIDTH = 200
const FADE = { duration: 200 }

type Props = {
  uri: string
  name: string
  isValidSize: boolean
  /** Called after the photo has faded out. */
  onPressRemove: (uri: string) => void
}

export function IdeasCarouselImage({ uri, name, isValidSize, onPressRemove }: Props) {
  const isUploading = useAppSelector(selectIsUploading)
  // Disables the button from the first press, so a second press during the fade cannot start
  // another removal.
  const [isLeaving, setIsLeaving] = useState(false)
  const width = useSharedValue(IMAGE_WIDTH)
  const opacity = useSharedValue(1)
  const frame = useAnimatedStyle(() => ({ width: width.get(), opacity: opacity.get() }))

  const remove = () => {
    setIsLeaving(true)
    // The width shrinks along with the opacity, so the photos after it slide up gradually instead
    // of jumping when this one unmounts. Both use the same 200 ms timing.
    width.set(withTiming(0, FADE))
    opacity.set(
      withTiming(0, FADE, (isDone) => {
        // The callback runs on the UI thread, so the parent's handler has to be scheduled on the
        // JavaScript thread. isDone is false when the animation was interrupted, and the photo is
        // then not reported.
        if (isDone) scheduleOnRN(onPressRemove, uri)
      }),
    )
  }

  return (
    <Animated.View style={frame}>
      <ReplayMask>
        <Image
          source={{ uri, cache: 'force-cache' }}
          style={[styles.photo, !isValidSize && styles.invalid]}
        />
      </ReplayMask>
      {!isValidSize && <View style={styles.overlay} />}
      <TouchableOpacity
        role="button"
        aria-label={localizedWithArgs('screens.add_collaborators.remove_email', name)}
        disabled={isUploading || isLeaving}
        hitSlop={10}
        onPress={remove}
        style={styles.remove}
      >
        <CloseIcon width={16} height={16} color={colorTokens.baseWhite} />
      </TouchableOpacity>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  photo: { width: IMAGE_WIDTH, height: IMAGE_WIDTH, borderRadius: radiusTokens.rounded6 },
  invalid: { borderWidth: 1, borderColor: colorTokens.feedbackRed },
  overlay: {
    position: 'absolute',
    top: 1,
    left: 1,
    width: IMAGE_WIDTH - 2,
    height: IMAGE_WIDTH - 2,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.gray200,
    opacity: 0.6,
  },
  remove: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radiusTokens.roundedCircular,
    // gray900 behind a white cross
    backgroundColor: 'rgba(18,18,18,0.7)',
  },
})
