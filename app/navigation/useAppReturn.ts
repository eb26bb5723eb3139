import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { onAppActive } from 'app/platform/device/appState'

/** Runs an action on the open screen when the user comes back from another app, or another tab. */
export function useAppReturn(action: () => void) {
  const isFocused = useIsFocused()
  const run = useEffectEvent(action)
  useEffect(() => {
    if (!isFocused) return
    return onAppActive((isActive) => {
      if (isActive) run()
    })
  }, [isFocused])
}
