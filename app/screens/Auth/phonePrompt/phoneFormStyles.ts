/*
 * Holds the centred text styles that the phone forms share. A form that aligns left overrides
 * `textAlign` with a later entry in its style array.
 */
import { StyleSheet } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/** The texts of the phone verification. */
export const phoneFormStyles = StyleSheet.create({
  title: { ...corvantiaHeadlines.H4, textAlign: 'center' },
  description: { ...corvantiaTypography.Regular, textAlign: 'center' },
  link: { ...corvantiaTypography.Medium, color: colorTokens.purple600 },
})
