import type { RefAttributes } from 'react'
import type { TextInput, TextInputProps } from 'react-native'
import { TextInput as GestureInput } from 'react-native-gesture-handler'
import { useSheetKeyboard } from './sheetPackageState'

// The library types its ref as any component.
const Field = GestureInput as unknown as typeof TextInput

/** A text field inside a sheet, which then makes room for the keyboard. */
export function SheetTextInput({
  onFocus,
  onBlur,
  ...props
}: TextInputProps & RefAttributes<TextInput>) {
  const { trackField, untrackField } = useSheetKeyboard()
  return (
    <Field
      {...props}
      onFocus={(event) => {
        trackField(event.nativeEvent.target)
        onFocus?.(event)
      }}
      onBlur={(event) => {
        untrackField()
        onBlur?.(event)
      }}
    />
  )
}
