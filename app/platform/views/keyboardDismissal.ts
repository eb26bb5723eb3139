import { Platform } from 'react-native'

/** Dragging a list closes the keyboard. */
export const onDrag = 'on-drag'

/** On iOS the keyboard follows the finger that drags the list. */
export const withDrag = Platform.OS === 'ios' ? 'interactive' : 'on-drag'
