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

const fadingInOut = {
  transitionProperty: 'opacity, visibility',
  transitionDuration: '300ms',
} as object
const hidden = { opacity: 0, visibility: 'hidden' } as object

type ShownProps = ViewProps & { isShown: boolean }

export const FadeInOut = ({ isShown, style, ...props }: ShownProps) => (
  <View {...props} style={[style, fadingInOut, !isShown && hidden]} />
)
