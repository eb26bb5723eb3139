import type { TextInput, TextInputChangeEvent } from 'react-native'

/** The position of the cursor after a change of the text. */
export const readCursor = ({ target, nativeEvent }: TextInputChangeEvent) =>
  (target as unknown as HTMLInputElement).selectionEnd ?? nativeEvent.text.length

export const placeCursor = (field: TextInput, index: number) =>
  (field as unknown as HTMLInputElement).setSelectionRange(index, index)

/** Whether the Delete key has removed what was behind the cursor. */
export const isForwardDeletion = ({ nativeEvent }: TextInputChangeEvent) =>
  (nativeEvent as unknown as InputEvent).inputType === 'deleteContentForward'
