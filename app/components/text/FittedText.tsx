import { Text, type TextProps } from 'react-native'

/** Phones shrink a text that has too many lines, but break a word that is too long for one. */
const countWords = (text: string) => text.trim().split(/[\s\u00AD-]+/).length

/** Text on one line or so many, in a smaller font when it does not fit there. */
export function FittedText({ numberOfLines = 1, ...props }: TextProps) {
  const { children } = props
  const most = typeof children === 'string' ? countWords(children) : numberOfLines
  return <Text {...props} numberOfLines={Math.min(numberOfLines, most)} adjustsFontSizeToFit />
}
