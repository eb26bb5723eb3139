/*
 * Draws a bubble with a small triangle at one of its corners, in an absolutely positioned
 * container that fades with `visible`. `location` selects the corner, and everything that depends
 * on it is derived here: the order and alignment of the two parts, the mirroring of the triangle
 * and the corner of the bubble that stays square.
 */
import type { ReactNode } from 'react'
import {
  Pressable,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import Animated from 'react-native-reanimated'
import { useFade } from 'app/components/layout/useFade'
import { TriangleIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import {
  isLocationBottom,
  isLocationLeft,
  ToolTipLocation,
  type ToolTipCorner,
} from './toolTipLocation'

type ToolTipProps = {
  location?: ToolTipCorner
  /**
   * Used if `children` is null or undefined. Other values, even `false`, count as content and
   * replace the text.
   */
  text?: string
  /** Rendered in the bubble instead of the text. */
  children?: ReactNode
  /**
   * False fades the tooltip out; its elements are still rendered.
   */
  visible?: boolean
  /**
   * With it, the tooltip is one element that can take the keyboard focus; without it, it is left
   * out of the tab order.
   */
  onPress?: () => void
  /** Positions the tooltip, which overlays the content around it. */
  style?: StyleProp<ViewStyle>
  rectangleStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  /**
   * Colours the triangle alone. The bubble's background is changed through `rectangleStyle`.
   */
  triangleColor?: string
}

/**
 * Defined outside the component, so `useFade` gets the same object on each render.
 */
const FADE = { showMs: 100, hideMs: 200 }

/** A speech bubble. */
export function ToolTip({
  location = ToolTipLocation.TopRight,
  text = '',
  children,
  visible = true,
  onPress,
  style,
  rectangleStyle,
  textStyle,
  triangleColor = colorTokens.gray200,
}: ToolTipProps) {
  const fade = useFade(visible, FADE)
  const isBottom = isLocationBottom(location)
  const isLeft = isLocationLeft(location)
  // One icon serves all four corners. It is used unchanged at the top right, where both factors
  // are 1; at the bottom left both are -1, which flips it in both directions.
  const mirrored = { transform: [{ scaleX: isLeft ? -1 : 1 }, { scaleY: isBottom ? -1 : 1 }] }
  return (
    <Animated.View style={[styles.container, fade, style]}>
      <Pressable
        // The children may contain buttons, which an accessible parent would hide from screen readers.
        accessible={!!onPress}
        tabIndex={onPress ? 0 : -1}
        onPress={onPress}
        style={[isBottom && styles.upwards, isLeft ? styles.left : styles.right]}
      >
        <TriangleIcon color={triangleColor} style={mirrored} />
        <View style={[styles.bubble, squareCorners[location], rectangleStyle]}>
          {children ?? <Text style={[styles.text, textStyle]}>{text}</Text>}
        </View>
      </Pressable>
    </Animated.View>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * A radius for a single corner takes precedence over the `borderRadius` of the bubble, so the
 * corner at the triangle is square and the other three stay round.
 */
const squareCorners = StyleSheet.create({
  [ToolTipLocation.TopLeft]: { borderTopLeftRadius: 0 },
  [ToolTipLocation.TopRight]: { borderTopRightRadius: 0 },
  [ToolTipLocation.BottomLeft]: { borderBottomLeftRadius: 0 },
  [ToolTipLocation.BottomRight]: { borderBottomRightRadius: 0 },
})

/**
 * `upwards` puts the triangle below the bubble although it comes first in the markup. `left` and
 * `right` move it to that edge.
 */
const styles = StyleSheet.create({
  container: { position: 'absolute', zIndex: 1 },
  upwards: { flexDirection: 'column-reverse' },
  left: { alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  bubble: {
    paddingVertical: 8,
    paddingHorizontal: 18,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.gray900,
  },
  text: { ...corvantiaTypography.Medium, color: colorTokens.baseWhite },
})
