import type { RefObject } from 'react'
import type { TextInput } from 'react-native'

/** Makes a multiline field as high as its text, which phones do automatically. */
export const useAutoGrow = (_field: RefObject<TextInput | null>, _text: string) => {}
