/*
 * Draws a row with a title, an optional amount and an arrow, and mounts its children only while
 * open. Each instance keeps its own open state, which starts closed and can't be set from outside.
 * A press starts two animations, one for the layout and one for the arrow, and then flips that
 * state.
 */
import { useState, type ReactNode } from 'react'
import {
  LayoutAnimation,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { ChevronRightSmallIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'

/**
 * Duration of the arrow's rotation in milliseconds; the layout animation has its own timing from
 * the preset.
 */
const TURN_MS = 300

type Props = {
  title: string
  /** Shown beside the title, such as an amount. */
  subtitle?: string
  children: ReactNode
  containerStyle?: StyleProp<ViewStyle>
  /**
   * Replaces the default row style instead of adding to it, so a custom style must set the
   * direction and the spacing itself.
   */
  titleContainerStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  /** Always closed, without an arrow. */
  disabled?: boolean
  /**
   * Lands on the view around the title, while testID lands on the subtitle and is absent without
   * one.
   */
  containerTestID?: string
  testID?: string
}

/** A line of a price that expands to show its details. */
export function AccordionSmall({
  title,
  subtitle,
  children,
  containerStyle,
  titleContainerStyle = styles.row,
  titleStyle = legacyTheme.corvantiaTypography.Medium,
  disabled = false,
  containerTestID,
  testID,
}: Props) {
  const [isOpen, setIsOpen] = useState(false)
  // Progress of the arrow from 0 (closed) to 1 (open). Halfway, at 0.5, the arrow is rotated by 45
  // degrees.
  const turn = useSharedValue(0)
  const arrowStyle = useAnimatedStyle(() => ({ transform: [{ rotate: `${90 * turn.get()}deg` }] }))

  const toggle = () => {
    // Applies to the next layout change, so it has to be configured before the state update that
    // shows or hides the children.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    // Here isOpen still holds the value from before the press, so an open row turns back to 0.
    turn.set(withTiming(isOpen ? 0 : 1, { duration: TURN_MS }))
    setIsOpen(!isOpen)
  }

  // Disabling hides the children without resetting isOpen, so a row that was open shows them again
  // once enabled.
  return (
    <View style={containerStyle}>
      <View style={titleContainerStyle}>
        <TouchableOpacity
          accessible={!disabled}
          {...(!disabled && { role: 'button', 'aria-expanded': isOpen })}
          activeOpacity={opacityTokens.active}
          disabled={disabled}
          hitSlop={{ top: 8, bottom: 8 }}
          onPress={toggle}
          style={styles.header}
        >
          <View style={styles.title} testID={containerTestID}>
            <Text style={titleStyle}>{title}</Text>
          </View>
          {!disabled && (
            <Animated.View style={arrowStyle}>
              <ChevronRightSmallIcon />
            </Animated.View>
          )}
        </TouchableOpacity>
        {!!subtitle && (
          <Text style={titleStyle} testID={testID}>
            {subtitle}
          </Text>
        )}
      </View>
      {isOpen && !disabled && children}
    </View>
  )
}

/**
 * Shrinking lets a long title wrap instead of pushing the amount out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    flexShrink: 1,
  },
  title: { flexShrink: 1 },
})
