import { useEffect, useEffectEvent, type ReactNode } from 'react'
import type { LayoutRectangle, ViewProps } from 'react-native'
import type * as Package from 'react-native-keyboard-controller'
import Animated, {
  makeMutable,
  measure,
  useAnimatedRef,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { optional } from 'app/platform/device/optional'
import { windowSize } from 'app/platform/device/windowSize'

/** The native part of a phone may be older than this code. */
const sdk = optional(() => require('react-native-keyboard-controller') as typeof Package)
const useKeyboardHandler = sdk?.useGenericKeyboardHandler ?? (() => {})

const { screenHeight } = windowSize

/** How much of the screen it covers now, while it moves as well. */
const keyboardHeight = makeMutable(0)

function follow({ height }: { height: number }) {
  'worklet'
  keyboardHeight.set(height)
}

function KeyboardFollower() {
  useKeyboardHandler({ onMove: follow, onInteractive: follow, onEnd: follow }, [])
  return null
}

/** Stands around the app, and hears of the keyboard: Android itself only says when that comes and goes. */
export const KeyboardProvider = ({ children }: { children: ReactNode }) =>
  sdk ? (
    // To make it ready in advance would cost the start of the app.
    <sdk.KeyboardProvider preload={false}>
      <KeyboardFollower />
      {children}
    </sdk.KeyboardProvider>
  ) : (
    children
  )

/** A view whose content ends at the keyboard. */
export function KeyboardAvoidingView({ style, onLayout, ...view }: ViewProps) {
  const ref = useAnimatedRef<Animated.View>()
  const layout = useSharedValue<LayoutRectangle | null>(null)
  const avoiding = useAnimatedStyle(() => {
    const height = keyboardHeight.get()
    // The tabs below it may go when the keyboard comes: each layout is another reason to look.
    const place = layout.get() && height > 0 ? measure(ref) : null
    // A card that still slides in lies lower than it will.
    const below = place ? Math.max(0, screenHeight - place.pageY - place.height) : 0
    return { paddingBottom: Math.max(0, height - below) }
  })
  return (
    <Animated.View
      ref={ref}
      {...view}
      onLayout={(event) => {
        layout.set(event.nativeEvent.layout)
        onLayout?.(event)
      }}
      style={[style, avoiding]}
    />
  )
}

/** Tells of a keyboard that has come, and again when it has grown. */
export function useShownKeyboard(tell: (height: number) => void) {
  const tellNow = useEffectEvent(tell)
  useEffect(() => {
    const listener = sdk?.KeyboardEvents.addListener('keyboardDidShow', (event) =>
      tellNow(event.height),
    )
    return () => listener?.remove()
  }, [])
}
