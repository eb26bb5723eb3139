/*
 * Shows two overlapping circles that pulse in opposite phase, one growing while the other shrinks,
 * and announces them as one progress bar.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { localized } from 'app/i18n/localized'
import { LoopingView } from 'app/platform/views/loopingView'
import { colorTokens } from 'app/theme/colorTokens'

const SIZE = 55
const BOUNCE_MS = 1000

const growing = {
  keyframes: { from: { transform: 'scale(0)' }, to: { transform: 'scale(1)' } },
  duration: BOUNCE_MS,
  timing: 'ease-in-out',
  alternates: true,
} as const
/**
 * Starts one full bounce into the same cycle. With `alternates` the next bounce runs backwards, so
 * at 0 ms this circle has scale 1 and the other 0, and after 1000 ms they have swapped.
 */
const shrinking = { ...growing, from: BOUNCE_MS }

/** The loading indicator in place of missing content. To cover existing content use `ScreenLoader`. */
export function BouncyLoader({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  return (
    <View
      accessible
      role="progressbar"
      aria-label={localized('spoken.loading')}
      style={[styles.container, containerStyle]}
    >
      <View style={styles.spinner}>
        <LoopingView animation={growing} style={styles.circle} />
        <LoopingView animation={shrinking} style={styles.circle} />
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
