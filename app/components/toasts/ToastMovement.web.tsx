import { useState } from 'react'
import { PanResponder, StyleSheet, View } from 'react-native'
import { useStableCallback } from 'app/basics/useStableCallback'
import { useReducedMotion } from 'app/platform/device/reducedMotion'
import { MOVE_MS, SWIPE_DISTANCE, type ToastMovementProps } from './toastMovementProps'

/** The toast appears with an animation, and disappears with a transition. */
const getEntrance = (slide: number) =>
  StyleSheet.create({
    entrance: {
      // The transform is text: react-native-web drops a list of transforms from keyframes.
      animationKeyframes: { from: { opacity: 0, transform: `translateY(${slide}px)` } },
      animationDuration: `${MOVE_MS}ms`,
    } as object,
  }).entrance

/** Moves a toast in and out with CSS: an error during the start is shown before the gestures have loaded. */
export function ToastMovement({
  slide: fullSlide,
  isLeaving,
  onSwipedAway,
  style,
  ...props
}: ToastMovementProps) {
  const slide = useReducedMotion() ? 0 : fullSlide
  const [aside, setAside] = useState(0)
  const [isDragged, setIsDragged] = useState(false)
  const endSwipe = useStableCallback((distance: number) => {
    const isAway = Math.abs(distance) > SWIPE_DISTANCE
    setIsDragged(false)
    setAside(isAway ? distance * 4 : 0)
    if (isAway) onSwipedAway()
  })
  const [swipe] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx }) => Math.abs(dx) > 10,
      onPanResponderGrant: () => setIsDragged(true),
      onPanResponderMove: (_event, { dx }) => setAside(dx),
      onPanResponderRelease: (_event, { dx }) => endSwipe(dx),
      onPanResponderTerminate: () => endSwipe(0),
    }),
  )

  return (
    <View
      aria-live="polite"
      {...props}
      {...swipe.panHandlers}
      style={[
        style,
        styles.toast,
        getEntrance(slide),
        { transform: [{ translateX: aside }] },
        isLeaving && { opacity: 0, transform: [{ translateX: aside }, { translateY: slide }] },
        isDragged && styles.dragged,
      ]}
    />
  )
}

const styles = StyleSheet.create({
  toast: {
    transitionProperty: 'opacity, transform',
    transitionDuration: `${MOVE_MS}ms`,
    touchAction: 'pan-y',
    // Otherwise a mouse would select the text in place of swiping the toast.
    userSelect: 'none',
  } as object,
  dragged: { transitionDuration: '0s' } as object,
})
