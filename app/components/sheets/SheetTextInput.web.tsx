import { useBottomSheet } from '@gorhom/bottom-sheet'
import type { RefAttributes } from 'react'
import { TextInput, type TextInputProps } from 'react-native'

/**
 * Browsers make room for the keyboard themselves, and the package's field fails there on blur. The
 * sheet rises for whoever writes, as it does above the keyboard of a phone.
 */
export function SheetTextInput({ onFocus, ...props }: TextInputProps & RefAttributes<TextInput>) {
  const { expand } = useBottomSheet()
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
