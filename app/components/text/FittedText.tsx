import { Text, type TextProps } from 'react-native'

/** Text on one line or so many, in a smaller font when it does not fit there. */
export function FittedText({ numberOfLines = 1, ...props }: TextProps) {
  return <Text {...props} numberOfLines={numberOfLines} adjustsFontSizeToFit />
}
