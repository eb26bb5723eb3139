import { Fragment } from 'react'
import { Text, type StyleProp, type TextStyle } from 'react-native'

/** Words inside a sentence that look different: a link when they open something. */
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
        <Fragment key={index}>{part}</Fragment>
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

/** The parts of a text with places such as "{0}", in which the pieces stand. */
export const fillPlaceholders = (text: string, pieces: SentencePart[]) =>
  text.split(/[{}]+/).map((part) => (/^\d$/.test(part) ? (pieces[Number(part)] ?? part) : part))
