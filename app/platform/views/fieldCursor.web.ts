import type { TextInput, TextInputChangeEvent } from 'react-native'

/** The position of the cursor after a change of the text. */
export const readCursor = ({ target, nativeEvent }: TextInputChangeEvent) =>
  (target as unknown as HTMLInputElement).selectionEnd ?? nativeEvent.text.length

export const placeCursor = (field: TextInput, index: number) =>
  (field as unknown as HTMLInputElement).setSelectionRange(index, index)
