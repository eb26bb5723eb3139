import { useContext, type RefAttributes } from 'react'
import { TextInput, type TextInputProps } from 'react-native'
import { ExpandSheetContext } from './ExpandSheetContext'

/**
 * Browsers make room for the keyboard themselves, and the package's field fails there on blur. The sheet expands on
 * focus, as it does on phones when the keyboard opens.
 */
export function SheetTextInput({ onFocus, ...props }: TextInputProps & RefAttributes<TextInput>) {
  const expand = useContext(ExpandSheetContext)
  return (
    <TextInput
      {...props}
      onFocus={(event) => {
        expand()
        onFocus?.(event)
      }}
    />
  )
}
