import { StyleSheet } from 'react-native'
import { legacyTheme } from 'app/theme/legacyTheme'

/** Shared by the rows of taxes and of fees. */
export const chargeStyles = StyleSheet.create({
  title: legacyTheme.corvantiaTypography.Medium,
  field: { marginVertical: 4 },
  remove: { alignSelf: 'flex-end', paddingVertical: 8 },
  add: { alignSelf: 'flex-start', paddingVertical: 8 },
})
