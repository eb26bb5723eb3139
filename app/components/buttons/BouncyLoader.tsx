import { useEffect } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import { legacyTheme } from 'app/theme/legacyTheme'

const SIZE = 55
const BOUNCE = { duration: 1000, easing: Easing.inOut(Easing.ease) }

/** Stands in for a whole screen or section while its data loads. */
export function BouncyLoader({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const progress = useSharedValue(0)
  const growing = useAnimatedStyle(() => ({ transform: [{ scale: progress.get() }] }))
  const shrinking = useAnimatedStyle(() => ({ transform: [{ scale: 1 - progress.get() }] }))

  useEffect(() => {
    progress.set(withRepeat(withTiming(1, BOUNCE), -1, true))
    return () => cancelAnimation(progress)
  }, [progress])

  return (
    <View role="progressbar" style={[styles.container, containerStyle]}>
      <View style={styles.spinner}>
        <Animated.View style={[styles.circle, growing]} />
        <Animated.View style={[styles.circle, shrinking]} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  spinner: { width: SIZE, height: SIZE },
  circle: {
    ...StyleSheet.absoluteFill,
    borderRadius: SIZE / 2,
    backgroundColor: legacyTheme.colors.gray200,
  },
})
