/*
 * Places up to three render callbacks in the left, center and right slots of one animated row. The
 * row's position comes from getHoveringButtonContainerStyles, which receives the bottom safe area
 * inset and the tab bar flag. The caller's style is applied last, so it can override that layout.
 */
import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { type AnimatedProps, type AnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { getHoveringButtonContainerStyles } from 'app/navigation/hoveringButtonLayout'

type Animation = AnimatedProps<object>['entering']

type Props = {
  /** Lets the row enter and leave with the given animations. */
  isAnimated?: boolean
  /**
   * Only feeds the layout calculation; screens without a tab bar must pass false, because it
   * defaults to true.
   */
  isTabBarShowing?: boolean
  /**
   * Ignored unless isAnimated is set, so passing an animation alone has no effect.
   */
  enteringAnimation?: Animation
  exitingAnimation?: Animation
  style?: StyleProp<AnimatedStyle<ViewStyle>>
  /**
   * A slot without a callback stays mounted as an empty view.
   */
  renderLeftItem?: () => ReactNode
  renderCenterItem?: () => ReactNode
  renderRightItem?: () => ReactNode
}

/** A row of buttons that floats over a map or a list. Touches between the buttons pass through. */
export function HoveringButtonContainer({
  isAnimated = false,
  isTabBarShowing = true,
  enteringAnimation,
  exitingAnimation,
  style,
  renderLeftItem,
  renderCenterItem,
  renderRightItem,
}: Props) {
  const { bottom } = useSafeAreaInsets()
  const styles = getHoveringButtonContainerStyles(bottom, isTabBarShowing)

  return (
    <Animated.View
      pointerEvents="box-none"
      entering={isAnimated ? enteringAnimation : undefined}
      exiting={isAnimated ? exitingAnimation : undefined}
      style={[styles.container, style]}
    >
      <View pointerEvents="box-none" style={styles.left}>
        {renderLeftItem?.()}
      </View>
      <View pointerEvents="box-none" style={styles.center}>
        {renderCenterItem?.()}
      </View>
      <View pointerEvents="box-none" style={styles.right}>
        {renderRightItem?.()}
      </View>
    </Animated.View>
  )
}
