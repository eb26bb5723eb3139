/*
 * Draws a row of dots for a carousel's pages. The component keeps no state: `pageDots` turns the
 * page count and active index into a window of dots, and the styles mark the current one and
 * shrink the ends.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { pageDots } from './pageDots'

type Props = { numItems: number; activeIndex: number; style?: StyleProp<ViewStyle> }

/** The pagination dots below a carousel. */
export function DotCarousel({ numItems, activeIndex, style }: Props) {
  const { count, current, isFirstSmall, isLastSmall } = pageDots(numItems, activeIndex)
  return (
    <View style={[styles.row, style]} pointerEvents="none">
      {Array.from({ length: count }, (_, dot) => {
        // With 10 pages at index 3, both end dots are small and dot 2 is current.
        const isSmall = (dot === 0 && isFirstSmall) || (dot === count - 1 && isLastSmall)
        return (
          <View
            key={dot}
            style={[styles.dot, isSmall && styles.small, dot === current && styles.current]}
          />
        )
      })}
    </View>
  )
}

/**
 * `current` comes last in the style array, so its opacity replaces that of `dot`.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4.5 },
  dot: {
    width: 6,
    height: 6,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.baseWhite,
    opacity: opacityTokens.active,
  },
  small: { width: 4, height: 4 },
  current: { opacity: opacityTokens.initial },
})
