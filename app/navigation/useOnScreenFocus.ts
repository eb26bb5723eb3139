import { useFocusEffect } from '@react-navigation/native'
import { useOnAppForeground } from './useOnAppForeground'

/**
 * Runs an action whenever the user comes to the screen: as it opens, from a screen above it, and from outside
 * the app. What a screen shows is read so. A new action runs at once, so that it stands in a `useCallback`.
 */
export function useOnScreenFocus(action: () => void) {
  useFocusEffect(action)
  useOnAppForeground(action)
}
