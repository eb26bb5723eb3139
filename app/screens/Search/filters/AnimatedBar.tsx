/*
 * Draws one bar of a chart, anchored to the bottom of its parent so that it grows upwards. Height
 * and colour glide to new props over half a second, while x and width apply at once. The opacity
 * is a shared value of its own, which an effect drives from isLoading.
 */
import { memo, useEffect } from 'react'
import { StyleSheet } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import { radiusTokens } from 'app/theme/radiusTokens'

type Props = { height: number; width: number; fill: string; x: number; isLoading: boolean }

const CHANGE = { duration: 500 }
const PULSE = { duration: 800, easing: Easing.inOut(Easing.ease) }

/** Memoised: a moving thumb re-renders the histogram at every step, but changes few of its bars. */
export const AnimatedBar = memo(function AnimatedBar({ height, width, fill, x, isLoading }: Props) {
  const opacity = useSharedValue(1)

  useEffect(() => {
    // With -1 repeats and reversal, the pulse swings between full and half opacity until the next
    // assignment replaces it, so the end of loading needs no separate cancel.
    opacity.set(
      isLoading ? withRepeat(withTiming(0.5, PULSE), -1, true) : withTiming(1, { duration: 200 }),
    )
  }, [isLoading, opacity])

  const animatedStyle = useAnimatedStyle(() => ({
    height: withTiming(height, CHANGE),
    backgroundColor: withTiming(fill, CHANGE),
    opacity: opacity.get(),
  }))

  return <Animated.View style={[styles.bar, { left: x, width }, animatedStyle]} />
})

const styles = StyleSheet.create({
  bar: { position: 'absolute', bottom: 0, borderRadius: radiusTokens.rounded2 },
})
