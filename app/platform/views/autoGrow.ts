import type { RefObject } from 'react'
import type { TextInput } from 'react-native'

/** Gives a field of several lines the height of its text. On phones it has that by itself. */
export const useAutoGrow = (_field: RefObject<TextInput | null>, _text: string) => {}
