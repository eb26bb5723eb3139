import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { localized } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { useLoopAnimation } from 'app/theme/useLoopAnimation'

const SIZE = 55
const BOUNCE_MS = 1000

const growth = { from: { transform: [{ scale: 0 }] }, to: { transform: [{ scale: 1 }] } }
const bounce = { timing: 'ease-in-out', alternates: true } as const

/** The loading indicator in place of missing content. To cover existing content use `ScreenLoader`. */
export function BouncyLoader({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const growing = useLoopAnimation(growth, BOUNCE_MS, bounce)
  const shrinking = useLoopAnimation(growth, BOUNCE_MS, { ...bounce, from: BOUNCE_MS })

  return (
    <View
      accessible
      role="progressbar"
      aria-label={localized('spoken.loading')}
      style={[styles.container, containerStyle]}
    >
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
    backgroundColor: colorTokens.gray200,
  },
})
