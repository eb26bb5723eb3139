import type { RefAttributes } from 'react'
import type { TextInput, TextInputProps } from 'react-native'
import { TextInput as GestureInput } from 'react-native-gesture-handler'
import { useSheetKeyboard } from './sheetPackageState'

// The library types its ref as any component.
const Field = GestureInput as unknown as typeof TextInput

/** A text field that has the sheet around it make room for the keyboard. */
export function SheetTextInput({
  onFocus,
  onBlur,
  ...props
}: TextInputProps & RefAttributes<TextInput>) {
  const { followField, leaveField } = useSheetKeyboard()
  return (
    <Field
      {...props}
      onFocus={(event) => {
        followField(event.nativeEvent.target)
        onFocus?.(event)
      }}
      onBlur={(event) => {
        leaveField()
        onBlur?.(event)
      }}
    />
  )
}
