/*
 * An underlined text button whose label and expanded state both follow `textShown`. It keeps no
 * state: a press calls `toggleNumberOfLines`, and the caller has to pass the new `textShown` back.
 */
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native'
import { localized } from 'app/i18n/localized'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props = {
  /** Whether the whole text is shown. */
  textShown: boolean
  toggleNumberOfLines: () => void
  style?: StyleProp<TextStyle>
}

/** Expands and collapses a text. For a list use `ShowAllButton`. */
export const ReadMoreButton = ({ textShown, toggleNumberOfLines, style }: Props) => (
  <Text
    role="button"
    aria-expanded={textShown}
    onPress={toggleNumberOfLines}
    style={[styles.button, style, styles.underlined]}
  >
    {localized(`components.read_more_button.${textShown ? 'read_less' : 'read_more'}`)}
  </Text>
)

/**
 * `underlined` is separate because it is applied after the caller's `style`, which can thus change
 * the rest but not remove the underline.
 */
const styles = StyleSheet.create({
  button: { ...legacyTheme.corvantiaHeadlines.H6, alignSelf: 'flex-start', marginTop: 12 },
  underlined: { textDecorationLine: 'underline' },
})
