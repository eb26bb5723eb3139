import { useState } from 'react'
import { PanResponder, StyleSheet, View } from 'react-native'
import { useStableCallback } from 'app/basics/useStableCallback'
import { MOVE_MS, SWIPE_DISTANCE, type ToastMovementProps } from './toastMovementProps'

/** The toast appears from there with an animation, and disappears to there with a transition. */
const getAbsentStyle = (slide: number) => ({ opacity: 0, transform: [{ translateY: slide }] })

const getEntrance = (slide: number) =>
  StyleSheet.create({
    entrance: {
      animationKeyframes: { from: getAbsentStyle(slide) },
      animationDuration: `${MOVE_MS}ms`,
      transitionProperty: 'opacity, transform',
      transitionDuration: `${MOVE_MS}ms`,
      touchAction: 'pan-y',
    } as object,
  }).entrance

/** Moves a toast in and out with CSS: an error during the start is shown before the gestures have loaded. */
export function ToastMovement({
  slide,
  isLeaving,
  onSwipedAway,
  style,
  ...props
}: ToastMovementProps) {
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
      {...props}
      {...swipe.panHandlers}
      style={[
        style,
        getEntrance(slide),
        { transform: [{ translateX: aside }] },
        isLeaving && { opacity: 0, transform: [{ translateX: aside }, { translateY: slide }] },
        isDragged && styles.dragged,
      ]}
    />
  )
}

const styles = StyleSheet.create({ dragged: { transitionDuration: '0s' } as object })
