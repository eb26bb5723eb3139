/*
 * Shared styles for the sections of the debug screen: a row layout that pushes its label and icon
 * apart, and text styles meant to be combined, such as `bold` with `error`.
 */
import { StyleSheet } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const { corvantiaTypography } = legacyTheme

/** The rows of the debug screen. */
export const adminStyles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 8,
  },
  text: corvantiaTypography.Small,
  bold: corvantiaTypography.SmallBold,
  success: { color: colorTokens.green900 },
  error: { color: colorTokens.red800 },
})
