/*
 * Draws one toast and times its life, while the parent owns the list it is in. The box first waits
 * for its duration and calls `onDismiss`; the parent is expected to answer by setting `isLeaving`.
 * That starts the way out, after which `onHidden` tells the parent to drop the toast. The box
 * never removes itself.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, Text } from 'react-native'
import { useAnnouncement } from 'app/platform/views/announcement'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import { shadowStyles } from 'app/theme/shadowStyles'
import type { Toast } from './toast'
import { ToastMovement } from './ToastMovement'
import { MOVE_MS } from './toastMovementProps'

/**
 * In milliseconds. Applies when the duration is undefined, as it is when `NotifyUser` gets none.
 */
const DEFAULT_DURATION = 5000
const SLIDE_DISTANCE = 96

/**
 * A leaving toast stays in the list until it has moved out; removing it at once would cut the
 * animation off.
 */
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
  // A toast at the bottom starts 96 below its place, one at the top 96 above it (-96). With '' or
  // null as the animation the distance is 0, and the toast only fades.
  const slide = toast.animationType ? SLIDE_DISTANCE * (toast.placement === 'top' ? -1 : 1) : 0

  // The parent may pass new functions on each render. As effect events they are up to date without
  // being dependencies, which would restart the timer each time.
  const dismiss = useEffectEvent(onDismiss)
  const reportHidden = useEffectEvent(onHidden)
  useEffect(() => {
    const timer = isLeaving
      ? setTimeout(() => reportHidden(), MOVE_MS)
      : setTimeout(() => dismiss(), duration)
    // When a swipe sets `isLeaving` early, this cancels the rest of the display time before the
    // timer for the way out starts.
    return () => clearTimeout(timer)
  }, [isLeaving, duration])

  return (
    <ToastMovement
      slide={slide}
      isLeaving={isLeaving}
      onSwipedAway={onDismiss}
      role={type === 'danger' ? 'alert' : 'status'}
      style={[styles.box, boxes[type], toast.style]}
    >
      {typeof content === 'string' ? <Text style={styles.text}>{content}</Text> : content}
    </ToastMovement>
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
