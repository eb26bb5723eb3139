import { Fragment } from 'react'
import { Text, type StyleProp, type TextStyle } from 'react-native'

/** A link inside a sentence. */
export type SentenceLink = { text: string; open: () => unknown; testID?: string }

type Props = {
  parts: (string | SentenceLink)[]
  style?: StyleProp<TextStyle>
  linkStyle?: StyleProp<TextStyle>
  testID?: string
}

/** A sentence with links in it. */
export const LinkedText = ({ parts, style, linkStyle, testID }: Props) => (
  <Text style={style} testID={testID}>
    {parts.map((part, index) =>
      typeof part === 'string' ? (
        <Fragment key={index}>{part}</Fragment>
      ) : (
        <Text
          key={index}
          role="link"
          onPress={() => void part.open()}
          style={linkStyle ?? underlined}
          testID={part.testID}
        >
          {part.text}
        </Text>
      ),
    )}
  </Text>
)

const underlined = { textDecorationLine: 'underline' } as const
