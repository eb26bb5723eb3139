import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, Text } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { useAnnouncement } from 'app/platform/views/announcement'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import { shadowStyles } from 'app/theme/shadowStyles'
import type { Toast } from './toast'

const DEFAULT_DURATION = 5000
const MOVE_MS = 250
const SLIDE_DISTANCE = 96
/** A toast that is swiped further than this is dismissed. */
const SWIPE_DISTANCE = 80

export type ShownToast = Toast & { isLeaving?: boolean }

type Props = {
  toast: ShownToast
  /** Called when the toast's time is over, or when the user has swiped it away. */
  onDismiss: () => void
  /** Called when the toast has disappeared. */
  onHidden: () => void
}

export function ToastBox({ toast, onDismiss, onHidden }: Props) {
  const { content, type = 'normal', duration = DEFAULT_DURATION, isLeaving = false } = toast
  // Announces a plain text. Components, such as `ToastMessage`, announce their own.
  useAnnouncement(content)
  const slide = toast.animationType ? SLIDE_DISTANCE * (toast.placement === 'top' ? -1 : 1) : 0
  const presence = useSharedValue(0)
  const aside = useSharedValue(0)

  const dismiss = useEffectEvent(onDismiss)
  const reportHidden = useEffectEvent(onHidden)
  useEffect(() => {
    presence.set(withTiming(isLeaving ? 0 : 1, { duration: MOVE_MS }))
    const timer = isLeaving
      ? setTimeout(() => reportHidden(), MOVE_MS)
      : setTimeout(() => dismiss(), duration)
    return () => clearTimeout(timer)
  }, [presence, isLeaving, duration])

  const movement = useAnimatedStyle(() => ({
    opacity: presence.get(),
    transform: [{ translateX: aside.get() }, { translateY: (1 - presence.get()) * slide }],
  }))

  const swipe = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .onUpdate(({ translationX }) => aside.set(translationX))
    .onEnd(({ translationX }) => {
      const isAway = Math.abs(translationX) > SWIPE_DISTANCE
      aside.set(withTiming(isAway ? translationX * 4 : 0, { duration: MOVE_MS }))
      if (isAway) scheduleOnRN(onDismiss)
    })

  return (
    <GestureDetector gesture={swipe}>
      <Animated.View
        role={type === 'danger' ? 'alert' : 'status'}
        aria-live="polite"
        style={[styles.box, boxes[type], toast.style, movement]}
      >
        {typeof content === 'string' ? <Text style={styles.text}>{content}</Text> : content}
      </Animated.View>
    </GestureDetector>
  )
}

const { corvantiaTypography } = legacyTheme

const boxes = StyleSheet.create({
  success: { backgroundColor: colorTokens.green900 },
  danger: { backgroundColor: colorTokens.red800 },
  warning: { backgroundColor: colorTokens.gray900 },
  normal: { backgroundColor: colorTokens.gray700 },
})

const styles = StyleSheet.create({
  box: {
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: radiusTokens.rounded6,
    ...shadowStyles.shadowLg,
  },
  text: { ...corvantiaTypography.Medium, color: colorTokens.baseWhite },
})
