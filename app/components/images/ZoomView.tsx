import { useState, type ReactNode } from 'react'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'

type Props = {
  width: number
  height: number
  maxZoom?: number
  /** Called with the zoom level whenever the picture moves. */
  onTransform?: (zoomLevel: number) => void
  children: ReactNode
}

const clamp = (value: number, limit: number) => Math.max(-limit, Math.min(value, limit))

/** The zoom level after a double tap or a double click. */
const DOUBLE_TAP_ZOOM = 2

/** A picture with pinch to zoom, double tap to zoom, and panning within its edges. */
export function ZoomView({ width, height, maxZoom = 3, onTransform, children }: Props) {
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
  // At zoom level 1 the pan gesture is left to the list around the picture.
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
      const scale = Math.min(DOUBLE_TAP_ZOOM, maxZoom)
      // Keeps the tapped point below the finger.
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
