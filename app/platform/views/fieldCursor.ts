import type { TextInput, TextInputChangeEvent } from 'react-native'

/** The position of the cursor after a change of the text. */
export const readCursor = ({ nativeEvent }: TextInputChangeEvent) =>
  (nativeEvent as { selection?: { end: number } }).selection?.end ?? nativeEvent.text.length

export const placeCursor = (field: TextInput, index: number) => field.setSelection(index, index)

/** Whether the Delete key has removed what was behind the cursor. The keyboards of phones have none. */
export const isForwardDeletion = (_event: TextInputChangeEvent) => false
