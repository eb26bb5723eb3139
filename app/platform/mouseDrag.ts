import type { ScrollView } from 'react-native'

/** Phones have no mouse: a finger moves a strip by itself. */
export const letMouseDrag = (_strip: ScrollView | null): (() => void) | undefined => undefined
