import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'
import { onNetworkChange } from 'app/platform/device/network'

/**
 * Tries a failed load once more each time the connection returns. A screen that another one covers
 * waits until it is seen again: both may load the same thing, but not in the same way.
 */
export function useRetryOnReconnect(isFailed: boolean, retry: () => void) {
  const navigation = use(NavigationContext)
  const tryAgain = useEffectEvent(retry)
  useEffect(() => {
    if (!isFailed) return
    let isDue = false
    const run = () => {
      if (!isDue || navigation?.isFocused() === false) return
      isDue = false
      tryAgain()
    }
    const stopNetwork = onNetworkChange((isOnline) => {
      isDue = isOnline
      run()
    })
    const stopFocus = navigation?.addListener('focus', run)
    return () => {
      stopNetwork()
      stopFocus?.()
    }
  }, [isFailed, navigation])
}
