import { useEffect, useEffectEvent, type ReactNode } from 'react'
import { Keyboard, type LayoutRectangle, type ViewProps } from 'react-native'
import type * as Package from 'react-native-keyboard-controller'
import Animated, {
  makeMutable,
  measure,
  useAnimatedRef,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { optional } from 'app/platform/device/optional'

/** The native part of a phone may be older than this code. */
const sdk = optional(() => require('react-native-keyboard-controller') as typeof Package)
const useKeyboardHandler = sdk?.useGenericKeyboardHandler ?? (() => {})

/** How much of the window it covers now, while it moves as well. */
const keyboardHeight = makeMutable(0)
/** From whose end that counts. It changes when a phone is unfolded or its screen split. */
const windowHeight = makeMutable(0)

/** A little longer than any keyboard moves. */
const SETTLED = 500

function follow({ height }: { height: number }) {
  'worklet'
  keyboardHeight.set(height)
}

function KeyboardFollower() {
  useKeyboardHandler({ onMove: follow, onInteractive: follow, onEnd: follow }, [])
  const { height } = useSafeAreaFrame()
  useEffect(() => windowHeight.set(height), [height])
  useEffect(() => {
    // Android takes it away without a movement while the app is left, and the package may not hear of that.
    let timer: ReturnType<typeof setTimeout>
    const listener = Keyboard.addListener('keyboardDidHide', () => {
      clearTimeout(timer)
      timer = setTimeout(() => Keyboard.isVisible() || keyboardHeight.set(0), SETTLED)
    })
    return () => {
      listener.remove()
      clearTimeout(timer)
    }
  }, [])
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
    const below = place ? Math.max(0, windowHeight.get() - place.pageY - place.height) : 0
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
