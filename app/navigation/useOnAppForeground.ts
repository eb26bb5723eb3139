import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { onAppActive } from 'app/platform/device/appState'
import { useLinkedAgain } from './useLinkedAgain'

/**
 * Runs an action on the focused screen when the user returns to it from another app or browser tab, also by a link.
 * Its data may be stale by then.
 */
export function useOnAppForeground(action: () => void) {
  const navigation = useNavigation()
  const run = useEffectEvent(action)
  useEffect(
    () =>
      onAppActive((isActive) => {
        if (isActive && navigation.isFocused()) run()
      }),
    [navigation],
  )
  useLinkedAgain(action)
}
