import { StyleSheet } from 'react-native'
import { legacyTheme } from 'app/theme/legacyTheme'

const { borderRadius, colors } = legacyTheme

/** The frame of a text field and its states. Which state wins is up to the field. */
export const fieldFrame = StyleSheet.create({
  normal: {
    borderWidth: 1,
    borderStyle: 'solid',
    borderColor: colors.gray300,
    borderRadius: borderRadius.regular,
  },
  active: { borderColor: colors.gray900 },
  error: { borderColor: colors.red },
  readOnly: { backgroundColor: colors.gray100, borderColor: colors.gray300 },
})
