/*
 * Renders a level-two heading through `FittedText`. No `numberOfLines` is passed, so the default
 * of one line applies and a long title gets a smaller font.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { typography } from 'app/theme/typography'
import { FittedText } from './FittedText'

type Props = {
  children: string
  testID?: string
  /**
   * Applied last, so it overrides what `highlighted` and `subtitle` set.
   */
  styles?: StyleProp<TextStyle>
  highlighted?: boolean
  /** In the font size of body text. */
  subtitle?: boolean
}

/** A title that shrinks to fit on one line. */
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

/**
 * `subtitle` replaces only the font size; the rest of the H4 style stays.
 */
const styles = StyleSheet.create({
  title: { ...legacyTheme.corvantiaHeadlines.H4, textAlign: 'left' },
  highlighted: { color: colorTokens.purple600 },
  subtitle: { fontSize: typography.body2.fontSize },
})
