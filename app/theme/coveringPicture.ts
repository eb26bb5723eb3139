import { StyleSheet } from 'react-native'

/**
 * A picture that covers its parent. "auto" takes away the size of its file; a percentage would do so
 * too, but phones measure it inside the parent's padding.
 */
export const coveringPicture = {
  ...StyleSheet.absoluteFill,
  width: 'auto',
  height: 'auto',
} as const
