import { Text, type StyleProp, type TextStyle } from 'react-native'
import { localized } from 'app/i18n/localized'
import { typography } from 'app/theme/typography'

type Piece = { text: string; onPress?: () => void; style?: StyleProp<TextStyle> }

type Props = {
  /** A text with places such as "{0}". */
  textKey: string
  /** What stands in them. */
  pieces: Piece[]
  style?: StyleProp<TextStyle>
}

/** A text in whose middle words can be pressed. */
export const LinkedText = ({ textKey, pieces, style }: Props) => (
  <Text style={style}>
    {localized(textKey)
      .split(/[{}]+/)
      .map((part, place) => {
        const piece = /^\d$/.test(part) ? pieces[Number(part)] : undefined
        if (!piece) return part
        return (
          <Text
            key={place}
            role={piece.onPress && 'link'}
            onPress={piece.onPress}
            style={piece.style ?? typography.body2Link}
          >
            {piece.text}
          </Text>
        )
      })}
  </Text>
)
