import { View, type ViewProps } from 'react-native'

/** An icon, or a number beside one, that a screen reader says in words. */
export const LabelledImage = ({ text, ...view }: ViewProps & { text: string }) => (
  <View accessible role="img" aria-label={text} {...view} />
)
