import type { ReactNode } from 'react'

/** Browsers make room for the keyboard themselves. */
export const KeyboardProvider = ({ children }: { children: ReactNode }) => children

export { View as KeyboardAvoidingView } from 'react-native'

export const useShownKeyboard = (_onShow: (height: number) => void) => {}
