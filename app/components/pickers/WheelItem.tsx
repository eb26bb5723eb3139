import { memo } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { MAX_FONT_SCALE, typography } from 'app/theme/typography'
import {
  WHEEL_HEIGHT,
  WHEEL_RADIUS,
  WHEEL_ROWS_PER_SIDE,
  WHEEL_ROW,
  WHEEL_STEP,
} from './wheelGeometry'

/** A constant: with a new object for each frame, every hidden item would update while the wheel turns. */
const hidden = { opacity: 0, transform: [{ translateY: WHEEL_HEIGHT }] }

type Props = {
  id: string
  label: string
  color?: string
  index: number
  isSelected: boolean
  /** The index in the middle of the wheel, fractional while it turns. */
  position: SharedValue<number>
  onPress: (index: number) => void
}

/** Memoised: a wheel has dozens of items, and a turn changes two. */
export const WheelItem = memo(function WheelItem({
  id,
  label,
  color,
  index,
  isSelected,
  position,
  onPress,
}: Props) {
  const turned = useAnimatedStyle(() => {
    const distance = index - position.get()
    if (Math.abs(distance) > WHEEL_ROWS_PER_SIDE) return hidden
    const angle = distance * WHEEL_STEP
    return {
      opacity: Math.cos(angle) ** 2,
      transform: [
        { perspective: 800 },
        { translateY: WHEEL_RADIUS * Math.sin(angle) },
        { rotateX: `${-angle}rad` },
      ],
    }
  })

  return (
    <Animated.View style={[styles.row, turned]}>
      <Pressable
        id={id}
        role="option"
        aria-selected={isSelected}
        onPress={() => onPress(index)}
        style={styles.item}
        tabIndex={-1}
      >
        <Animated.Text
          numberOfLines={1}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          style={[styles.label, !!color && { color }]}
        >
          {label}
        </Animated.Text>
      </Pressable>
    </Animated.View>
  )
})

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 0, right: 0, top: (WHEEL_HEIGHT - WHEEL_ROW) / 2 },
  item: { height: WHEEL_ROW, alignItems: 'center', justifyContent: 'center' },
  label: { ...typography.body3, userSelect: 'none' },
})
