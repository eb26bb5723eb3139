import { Text, type TextProps } from 'react-native'

/** One line of text, in a smaller font when it is too wide for its line. */
export function FittedText(props: TextProps) {
  return <Text {...props} numberOfLines={1} adjustsFontSizeToFit />
}
