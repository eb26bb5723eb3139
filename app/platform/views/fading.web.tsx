import { Text, View, type TextProps, type ViewProps } from 'react-native'

/** Browsers have CSS transitions. */
const fading = {
  transitionProperty: 'background-color, border-color, color',
  transitionDuration: '200ms',
} as object

export const FadingView = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[style, fading]} />
)
export const FadingText = ({ style, ...props }: TextProps) => (
  <Text {...props} style={[style, fading]} />
)
