import type { StyleProp, TextStyle } from 'react-native'
import { capitalizeWords } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { fillPlaceholders, LinkedText } from './LinkedText'

type Props = {
  /** A text with one "{0}". */
  stringKey: TextKey
  /** The text that replaces the "{0}". */
  middleStringKey: TextKey
  middleStyle?: StyleProp<TextStyle>
  textStyle?: StyleProp<TextStyle>
  onMiddlePress?: () => void
}

/** A text in which one part has a style of its own, or can be tapped. */
export function SplitLocalizedString({
  stringKey,
  middleStringKey,
  middleStyle,
  textStyle,
  onMiddlePress,
}: Props) {
  const text = localized(stringKey)
  const middle = localized(middleStringKey)
  const part = {
    text: text.startsWith('{0}') ? capitalizeWords(middle) : middle,
    open: onMiddlePress,
    style: middleStyle,
  }
  return <LinkedText style={textStyle} parts={fillPlaceholders(text, [part])} />
}
