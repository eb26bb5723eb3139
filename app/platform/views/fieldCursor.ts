import type { TextInput, TextInputChangeEvent } from 'react-native'

/** The position of the cursor after a change of the text. */
export const readCursor = ({ nativeEvent }: TextInputChangeEvent) =>
  (nativeEvent as { selection?: { end: number } }).selection?.end ?? nativeEvent.text.length

export const placeCursor = (field: TextInput, index: number) => field.setSelection(index, index)
