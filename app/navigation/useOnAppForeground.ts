import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { onAppActive } from 'app/platform/device/appState'
import { useLinkedAgain } from './useLinkedAgain'

/**
 * Runs an action on the open screen when the user comes back to it from another app, or another tab, also by a
 * link. What it shows may be old by then.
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
