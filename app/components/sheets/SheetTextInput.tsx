import { BottomSheetTextInput } from '@gorhom/bottom-sheet'
import type { TextInput } from 'react-native'

/** A text field that has the sheet around it make room for the keyboard. */
export const SheetTextInput =
  // The library types its ref as the component.
  BottomSheetTextInput as unknown as typeof TextInput
