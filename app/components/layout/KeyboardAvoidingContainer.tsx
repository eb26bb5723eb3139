import { StyleSheet, type ViewProps } from 'react-native'
import { KeyboardAvoidingView } from 'app/platform/views/keyboard'
import { colorTokens } from 'app/theme/colorTokens'

/** The white root of a screen with text fields, whose content ends at the keyboard. */
export const KeyboardAvoidingContainer = ({ style, ...view }: ViewProps) => (
  <KeyboardAvoidingView {...view} style={[styles.container, style]} />
)

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: colorTokens.baseWhite },
})
