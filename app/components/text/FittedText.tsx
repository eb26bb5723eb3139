import { Text, type TextProps } from 'react-native'

/**
 * `adjustsFontSizeToFit` shrinks a text that has too many lines, but breaks a word that is too long for a line. So
 * a text gets no more lines than it has words.
 */
const countWords = (text: string) => text.trim().split(/[\s\u00AD-]+/).length

/** Text that shrinks to fit into `numberOfLines`, by default one. */
export function FittedText({ numberOfLines = 1, ...props }: TextProps) {
  const { children } = props
  const maxLines = typeof children === 'string' ? countWords(children) : numberOfLines
  return <Text {...props} numberOfLines={Math.min(numberOfLines, maxLines)} adjustsFontSizeToFit />
}
