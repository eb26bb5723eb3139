/*
 * Renders a message as nested text, so that links flow within the sentence. Each part's text is
 * also its React key, so the parts of a message must differ in their texts.
 */
import { Text, type StyleProp, type TextStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

/** A part with `onPress` is a link. */
export type MessagePart = { text: string; onPress?: () => unknown; style?: StyleProp<TextStyle> }

export type EditorMessage = string | MessagePart[]

type Props = {
  message: EditorMessage
  /**
   * Applied to the outer text and again to each plain part after `Regular`, which would otherwise
   * win over the inherited values.
   */
  messageStyle?: StyleProp<TextStyle>
  /**
   * Comes after the default link style and before the part's own `style`, so the most specific one
   * wins.
   */
  linkStyle?: StyleProp<TextStyle>
}

/** Text with inline links. */
export function ComplexMessage({ message, messageStyle, linkStyle }: Props) {
  // A string is treated as one plain part: "Hello" becomes `[{ text: 'Hello' }]`.
  const parts: MessagePart[] = typeof message === 'string' ? [{ text: message }] : message
  const testID = resolveTestID(testIDs.components.complexMessage.complexMessageTextContainer)
  return (
    <Text style={messageStyle} testID={testID}>
      {parts.map(({ text, onPress, style }) =>
        onPress ? (
          <Text
            key={text}
            role="link"
            onPress={() => void onPress()}
            style={[link, linkStyle, style]}
            testID={testID}
          >
            {text}
          </Text>
        ) : (
          <Text key={text} style={[Regular, messageStyle, style]} testID={testID}>
            {text}
          </Text>
        ),
      )}
    </Text>
  )
}

const { Regular } = legacyTheme.corvantiaTypography
const link = { ...Regular, color: colorTokens.purple600 }
