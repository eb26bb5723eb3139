import type { TextProps, ViewProps } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'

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

type ShownProps = ViewProps & { isShown: boolean }

/** A view that fades in and out. */
export const FadeInOut = ({ isShown, ...props }: ShownProps) =>
  isShown && <Animated.View {...props} entering={FadeIn} exiting={FadeOut} />
