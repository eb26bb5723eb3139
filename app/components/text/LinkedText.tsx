import { Text, type StyleProp, type TextStyle } from 'react-native'

/** A part of a sentence with a style of its own. With `open` it is a link. */
export type SentencePart = {
  text: string
  open?: () => unknown
  style?: StyleProp<TextStyle>
  testID?: string
}

type Props = {
  parts: (string | SentencePart)[]
  style?: StyleProp<TextStyle>
  linkStyle?: StyleProp<TextStyle>
  testID?: string
}

/** A sentence with links in it. */
export const LinkedText = ({ parts, style, linkStyle = underlined, testID }: Props) => (
  <Text style={style} testID={testID}>
    {parts.map((part, index) =>
      typeof part === 'string' ? (
        <Text key={index}>{part}</Text>
      ) : (
        <Text
          key={index}
          role={part.open && 'link'}
          onPress={part.open && (() => void part.open?.())}
          style={part.style ?? linkStyle}
          testID={part.testID}
        >
          {part.text}
        </Text>
      ),
    )}
  </Text>
)

const underlined = { textDecorationLine: 'underline' } as const

/** Splits a text at its placeholders, such as "{0}", and puts the pieces in their place. */
export const fillPlaceholders = (text: string, pieces: SentencePart[]) =>
  text.split(/[{}]+/).map((part) => (/^\d$/.test(part) ? (pieces[Number(part)] ?? part) : part))
