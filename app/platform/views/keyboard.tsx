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

/** A build's native code may be older than this JavaScript. */
const sdk = optional(() => require('react-native-keyboard-controller') as typeof Package)
const useKeyboardHandler = sdk?.useGenericKeyboardHandler ?? (() => {})

/** How much of the window the keyboard covers now, also during its animation. */
const keyboardHeight = makeMutable(0)
/**
 * The keyboard's height counts from the bottom of the window, whose own height changes when a phone is
 * unfolded or its screen split.
 */
const windowHeight = makeMutable(0)

/** A little longer than any keyboard's animation. */
const SETTLED = 500

function trackHeight({ height }: { height: number }) {
  'worklet'
  keyboardHeight.set(height)
}

function KeyboardTracker() {
  useKeyboardHandler({ onMove: trackHeight, onInteractive: trackHeight, onEnd: trackHeight }, [])
  const { height } = useSafeAreaFrame()
  useEffect(() => windowHeight.set(height), [height])
  useEffect(() => {
    // When the user leaves the app, Android closes the keyboard without an animation, and the package may not
    // notice.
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

/**
 * Wraps the app and tracks the keyboard's height: Android itself only reports that the keyboard opens and
 * closes.
 */
export const KeyboardProvider = ({ children }: { children: ReactNode }) =>
  sdk ? (
    // Preloading the keyboard would delay the start of the app.
    <sdk.KeyboardProvider preload={false}>
      <KeyboardTracker />
      {children}
    </sdk.KeyboardProvider>
  ) : (
    children
  )

/** A view whose content ends above the keyboard. */
export function KeyboardAvoidingView({ style, onLayout, ...view }: ViewProps) {
  const ref = useAnimatedRef<Animated.View>()
  const layout = useSharedValue<LayoutRectangle | null>(null)
  const avoiding = useAnimatedStyle(() => {
    const height = keyboardHeight.get()
    // The tab bar below may disappear when the keyboard opens, so each layout is a reason to measure again.
    const place = layout.get() && height > 0 ? measure(ref) : null
    // A card that still slides in is lower than its final position.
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

/** Calls `onShow` when the keyboard has opened, and again when it has grown. */
export function useShownKeyboard(onShow: (height: number) => void) {
  const notify = useEffectEvent(onShow)
  useEffect(() => {
    const listener = sdk?.KeyboardEvents.addListener('keyboardDidShow', (event) =>
      notify(event.height),
    )
    return () => listener?.remove()
  }, [])
}
