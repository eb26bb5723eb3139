import { View, type ViewProps } from 'react-native'

/** An icon, or an icon with a number, that screen readers announce as `text`. */
export const LabelledImage = ({ text, ...view }: ViewProps & { text: string }) => (
  <View accessible role="img" aria-label={text} {...view} />
)
