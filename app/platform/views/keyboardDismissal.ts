import { Platform } from 'react-native'

/** A list that is dragged puts the keyboard away. */
export const onDrag = 'on-drag'

/** On iOS the keyboard follows the finger that drags the list. */
export const withDrag = Platform.OS === 'ios' ? 'interactive' : 'on-drag'
