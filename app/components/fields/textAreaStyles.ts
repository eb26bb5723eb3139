import { StyleSheet } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { fieldFrame } from './fieldFrame'

const { corvantiaTypography } = legacyTheme

export const textAreaStyles = StyleSheet.create({
  container: { width: '100%' },
  textArea: {
    ...fieldFrame.normal,
    ...corvantiaTypography.Regular,
    color: colorTokens.gray900,
    width: '100%',
    minHeight: 112,
    padding: 10,
    textAlignVertical: 'top',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  activeTextArea: fieldFrame.active,
  errorTextArea: fieldFrame.error,
  uneditableTextArea: fieldFrame.readOnly,
  title: { ...corvantiaTypography.Medium, marginBottom: 8 },
})

/** The field's styles in its current state. The read-only style wins over that of an error. */
export const getDynamicStyles = (active: boolean, hasError: boolean, editable: boolean) => [
  textAreaStyles.textArea,
  active && textAreaStyles.activeTextArea,
  hasError && textAreaStyles.errorTextArea,
  !editable && textAreaStyles.uneditableTextArea,
]
