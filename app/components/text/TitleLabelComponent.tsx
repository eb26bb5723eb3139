import { StyleSheet, type StyleProp, type TextStyle } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { typography } from 'app/theme/typography'
import { FittedText } from './FittedText'

type Props = {
  children: string
  testID?: string
  styles?: StyleProp<TextStyle>
  highlighted?: boolean
  /** In the size of other text. */
  subtitle?: boolean
}

/** A title on one line, in smaller letters where it would be too long. */
export const TitleLabelComponent = ({
  children,
  testID,
  styles: style,
  highlighted = false,
  subtitle = false,
}: Props) => (
  <FittedText
    role="heading"
    aria-level={2}
    testID={testID}
    style={[styles.title, highlighted && styles.highlighted, subtitle && styles.subtitle, style]}
  >
    {children}
  </FittedText>
)

const styles = StyleSheet.create({
  title: { ...legacyTheme.corvantiaHeadlines.H4, textAlign: 'left' },
  highlighted: { color: colorTokens.purple600 },
  subtitle: { fontSize: typography.body2.fontSize },
})
