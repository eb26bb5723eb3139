import { StyleSheet } from 'react-native'
import { typography } from 'app/theme/typography'

/** The parts of the filter sheet look alike. */
export const filterSectionStyles = StyleSheet.create({
  title: { ...typography.headline1M, marginBottom: 16 },
  divider: { marginVertical: 36 },
})
