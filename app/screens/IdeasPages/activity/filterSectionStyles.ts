import { StyleSheet } from 'react-native'
import { typography } from 'app/theme/typography'

/** Shared by the sections of the filter sheet. */
export const filterSectionStyles = StyleSheet.create({
  title: { ...typography.headline1M, marginBottom: 16 },
  divider: { marginVertical: 36 },
})
