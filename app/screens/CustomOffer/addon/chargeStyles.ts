import { StyleSheet } from 'react-native'
import { legacyTheme } from 'app/theme/legacyTheme'

/** The rows of taxes and of fees look alike. */
export const chargeStyles = StyleSheet.create({
  title: legacyTheme.corvantiaTypography.Medium,
  field: { marginVertical: 4 },
  remove: { alignSelf: 'flex-end', paddingVertical: 8 },
  add: { alignSelf: 'flex-start', paddingVertical: 8 },
})
