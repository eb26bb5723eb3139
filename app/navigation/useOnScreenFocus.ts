import { useFocusEffect } from '@react-navigation/native'
import { useOnAppForeground } from './useOnAppForeground'

/**
 * Refetch on focus: runs an action whenever the user comes to the screen, which is when it opens, when a screen above
 * it closes, and when the app returns to the foreground. Screens load their data this way. A new function runs at
 * once, so wrap the action in `useCallback`.
 */
export function useOnScreenFocus(action: () => void) {
  useFocusEffect(action)
  useOnAppForeground(action)
}
