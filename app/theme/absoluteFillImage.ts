import { StyleSheet } from 'react-native'

/**
 * An image that covers its parent. "auto" overrides the size of its file; a percentage would do so, too, but
 * phones measure it inside the parent's padding.
 */
export const absoluteFillImage = {
  ...StyleSheet.absoluteFill,
  width: 'auto',
  height: 'auto',
} as const
