import { Platform } from 'react-native'

/** A list that is dragged puts the keyboard away. */
export const onDrag = 'on-drag'

/** The same, but on iOS the keyboard follows the finger. */
export const withDrag = Platform.OS === 'ios' ? 'interactive' : 'on-drag'
