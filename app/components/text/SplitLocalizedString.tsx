import { Text, type StyleProp, type TextStyle } from 'react-native'
import { capitalizeWords } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'

type Properties = {
  /** A text with one "{0}". */
  stringKey: string
  /** What stands in its place. */
  middleStringKey: string
  middleStyle?: StyleProp<TextStyle>
  textStyle?: StyleProp<TextStyle>
  onMiddlePress?: () => void
}

/** A text whose middle looks different, or can be pressed. */
export function SplitLocalizedString({
  stringKey,
  middleStringKey,
  middleStyle,
  textStyle,
  onMiddlePress,
}: Properties) {
  const pieces = localized(stringKey).split('{0}')
  const middle = localized(middleStringKey)
  return (
    <Text style={textStyle}>
      {pieces[0]}
      <Text role={onMiddlePress && 'link'} style={middleStyle} onPress={onMiddlePress}>
        {pieces[0] ? middle : capitalizeWords(middle)}
      </Text>
      {pieces.at(-1)}
    </Text>
  )
}
