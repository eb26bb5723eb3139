/*
 * Renders its children as small grey text, at most 80 % as wide as the parent, with a test ID
 * shared by all hints. The caller's `style` comes last, so it can override these defaults,
 * including the width.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

type HintTextProps = { children?: ReactNode; style?: StyleProp<TextStyle> }

/** The small print under a control. */
export function HintText({ children, style }: HintTextProps) {
  return (
    <Text style={[styles.hint, style]} testID={resolveTestID(testIDs.components.hintText)}>
      {children}
    </Text>
  )
}

const styles = StyleSheet.create({
  hint: {
    ...legacyTheme.corvantiaTypography.Small,
    color: colorTokens.gray600,
    maxWidth: '80%',
  },
})
