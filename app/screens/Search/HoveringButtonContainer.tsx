import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { type AnimatedProps } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { getHoveringButtonContainerStyles } from './hoveringButtonLayout'

type Animation = AnimatedProps<object>['entering']

type Props = {
  /** Lets the row enter and leave with the given animations, and take an animated style. */
  isAnimated?: boolean
  isTabBarShowing?: boolean
  enteringAnimation?: Animation
  exitingAnimation?: Animation
  style?: StyleProp<ViewStyle>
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
  const slots = (
    <>
      <View pointerEvents="box-none" style={styles.left}>
        {renderLeftItem?.()}
      </View>
      <View pointerEvents="box-none" style={styles.center}>
        {renderCenterItem?.()}
      </View>
      <View pointerEvents="box-none" style={styles.right}>
        {renderRightItem?.()}
      </View>
    </>
  )

  if (!isAnimated) {
    return (
      <View pointerEvents="box-none" style={[styles.container, style]}>
        {slots}
      </View>
    )
  }
  return (
    <Animated.View
      pointerEvents="box-none"
      entering={enteringAnimation}
      exiting={exitingAnimation}
      style={[styles.container, style]}
    >
      {slots}
    </Animated.View>
  )
}
