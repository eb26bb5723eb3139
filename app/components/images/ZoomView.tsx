import { useState, type ReactNode } from 'react'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'

type Properties = {
  width: number
  height: number
  maxZoom?: number
  /** Told the zoom level whenever the picture moves. */
  onTransform?: (zoomLevel: number) => void
  children: ReactNode
}

const clamp = (value: number, most: number) => Math.max(-most, Math.min(value, most))

/** What a double tap, or the double click of a mouse, enlarges to. */
const CLOSER = 2

/** A picture that two fingers or a double tap enlarge, and one finger then moves, never beyond its edges. */
export function ZoomView({ width, height, maxZoom = 3, onTransform, children }: Properties) {
  const [isZoomed, setIsZoomed] = useState(false)
  const view = useSharedValue({ scale: 1, x: 0, y: 0 })
  const start = useSharedValue({ scale: 1, x: 0, y: 0 })

  const move = (scale: number, x: number, y: number) => {
    const zoom = Math.max(1, Math.min(scale, maxZoom))
    const spareX = Math.max(0, (width * zoom - width) / 2)
    const spareY = Math.max(0, (height * zoom - height) / 2)
    view.set({ scale: zoom, x: clamp(x, spareX), y: clamp(y, spareY) })
    setIsZoomed(zoom > 1)
    onTransform?.(zoom)
  }
  const begin = () => start.set(view.get())

  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onStart(begin)
    .onUpdate(({ scale }) => {
      const from = start.get()
      move(from.scale * scale, from.x * scale, from.y * scale)
    })
  // A picture of its own size leaves the finger to the list around it.
  const pan = Gesture.Pan()
    .runOnJS(true)
    .enabled(isZoomed)
    .onStart(begin)
    .onUpdate(({ translationX, translationY }) => {
      const from = start.get()
      move(from.scale, from.x + translationX, from.y + translationY)
    })

  const doubleTap = Gesture.Tap()
    .runOnJS(true)
    .numberOfTaps(2)
    .onEnd(({ x, y }) => {
      if (isZoomed) return move(1, 0, 0)
      const scale = Math.min(CLOSER, maxZoom)
      // What was pressed stays below the finger.
      move(scale, (width / 2 - x) * (scale - 1), (height / 2 - y) * (scale - 1))
    })

  const transform = useAnimatedStyle(() => {
    const { scale, x, y } = view.get()
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] }
  })

  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, pan, doubleTap)}>
      <Animated.View style={[{ width, height }, transform]}>{children}</Animated.View>
    </GestureDetector>
  )
}
