import { StyleSheet } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/** The scrolling column of the sign-in and sign-up screens. */
export const accountStyles = StyleSheet.create({
  column: { gap: 24, paddingHorizontal: 24, paddingTop: 8, paddingBottom: 24 },
  title: { ...corvantiaHeadlines.H3, textAlign: 'center' },
  /** The column's gap is enough. */
  divider: { marginBottom: 0 },
  error: { ...corvantiaTypography.Small, color: colorTokens.red800, textAlign: 'center' },
})

/** The texts at the top of each step after the sign-up. */
export const confirmCommonStyles = StyleSheet.create({
  title: corvantiaHeadlines.H3,
  description: { ...corvantiaTypography.Regular, color: colorTokens.gray600, marginTop: -10 },
})
