import type { TextProps, ViewProps } from 'react-native'
import Animated from 'react-native-reanimated'

const fading = {
  transitionProperty: ['backgroundColor', 'borderColor', 'color'],
  transitionDuration: 200,
} as object

/** A view and a text with a transition of their colours. */
export const FadingView = ({ style, ...props }: ViewProps) => (
  <Animated.View {...props} style={[style, fading]} />
)
export const FadingText = ({ style, ...props }: TextProps) => (
  <Animated.Text {...props} style={[style, fading]} />
)
