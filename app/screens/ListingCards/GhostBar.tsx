import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

type Props = {
  /** The text style of the line that is loading. It gives the bar its height. */
  textStyle: TextStyle
  style?: StyleProp<TextStyle>
}

/** The skeleton of a line of text: a grey bar. */
export const GhostBar = ({ textStyle, style }: Props) => (
  <Text aria-hidden style={[textStyle, styles.bar, style]}>
    Placeholder
  </Text>
)

const styles = StyleSheet.create({
  bar: {
    color: colorTokens.gray200,
    backgroundColor: colorTokens.gray200,
    borderRadius: radiusTokens.rounded2,
    overflow: 'hidden',
  },
})
