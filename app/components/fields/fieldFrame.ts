import { StyleSheet } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

/** The frame of a text field and its states. Which state wins is up to the field. */
export const fieldFrame = StyleSheet.create({
  normal: {
    borderWidth: 1,
    borderStyle: 'solid',
    borderColor: colorTokens.gray300,
    borderRadius: radiusTokens.rounded6,
  },
  active: { borderColor: colorTokens.gray900 },
  error: { borderColor: colorTokens.red800 },
  readOnly: { backgroundColor: colorTokens.gray100, borderColor: colorTokens.gray300 },
})
