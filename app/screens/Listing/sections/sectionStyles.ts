import { StyleSheet } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { typography } from 'app/theme/typography'

/** Shared by the sections of the page. */
export const sectionStyles = StyleSheet.create({
  heading: legacyTheme.corvantiaHeadlines.H5,
  text: { ...typography.body2Long, color: colorTokens.gray700 },
})
