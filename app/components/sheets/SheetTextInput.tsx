import { BottomSheetTextInput } from '@gorhom/bottom-sheet'
import type { RefAttributes } from 'react'
import type { TextInput, TextInputProps } from 'react-native'
import { useGrowingKeyboard } from './sheetPackageState'

// The library types its ref as the component.
const PackageInput = BottomSheetTextInput as unknown as typeof TextInput

/** A text field that has the sheet around it make room for the keyboard. */
export function SheetTextInput(props: TextInputProps & RefAttributes<TextInput>) {
  useGrowingKeyboard()
  return <PackageInput {...props} />
}
