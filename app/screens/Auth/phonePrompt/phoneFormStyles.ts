import { StyleSheet } from 'react-native'
import { legacyTheme } from 'app/theme/legacyTheme'

const { colors, corvantiaHeadlines, corvantiaTypography } = legacyTheme

/** The texts of the phone verification. */
export const phoneFormStyles = StyleSheet.create({
  title: { ...corvantiaHeadlines.H4, textAlign: 'center' },
  description: { ...corvantiaTypography.Regular, textAlign: 'center' },
  link: { ...corvantiaTypography.Medium, color: colors.brandPrimary },
})
