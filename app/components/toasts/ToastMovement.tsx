/*
 * Drives the toast with two shared values, so that its frames need no React render. `presence`
 * runs from 0 to 1 and back, and sets the opacity and the vertical offset; `aside` follows the
 * finger.
 */
import { useEffect } from 'react'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { MOVE_MS, SWIPE_DISTANCE, type ToastMovementProps } from './toastMovementProps'

/** Moves a toast in and out, and lets the user swipe it away. */
export function ToastMovement({
  slide,
  isLeaving,
  onSwipedAway,
  style,
  ...props
}: ToastMovementProps) {
  const presence = useSharedValue(0)
  const aside = useSharedValue(0)
  useEffect(() => {
    presence.set(withTiming(isLeaving ? 0 : 1, { duration: MOVE_MS }))
  }, [presence, isLeaving])

  // With a slide of 96 and a presence of 0.25, the toast stands 72 from its place.
  const movement = useAnimatedStyle(() => ({
    opacity: presence.get(),
    transform: [{ translateX: aside.get() }, { translateY: (1 - presence.get()) * slide }],
  }))

  const swipe = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .onUpdate(({ translationX }) => aside.set(translationX))
    .onEnd(({ translationX }) => {
      // A swipe of 100 flies on to 400; one of exactly 80 returns to 0.
      const isAway = Math.abs(translationX) > SWIPE_DISTANCE
      aside.set(withTiming(isAway ? translationX * 4 : 0, { duration: MOVE_MS }))
      // Gesture callbacks run on the UI thread, but `onSwipedAway` belongs to the JavaScript
      // thread.
      if (isAway) scheduleOnRN(onSwipedAway)
    })

  return (
    <GestureDetector gesture={swipe}>
      <Animated.View {...props} style={[style, movement]} />
    </GestureDetector>
  )
}
