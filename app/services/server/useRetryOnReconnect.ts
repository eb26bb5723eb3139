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
    let timer: ReturnType<typeof setTimeout> | undefined
    // A phone tells everybody at once. By the next moment it shows who has already begun this load.
    const run = () => {
      clearTimeout(timer)
      timer = setTimeout(() => {
        if (!isDue || navigation?.isFocused() === false) return
        isDue = false
        tryAgain()
      })
    }
    const stopNetwork = onNetworkChange((isOnline) => {
      isDue = isOnline
      run()
    })
    const stopFocus = navigation?.addListener('focus', run)
    return () => {
      clearTimeout(timer)
      stopNetwork()
      stopFocus?.()
    }
  }, [isFailed, navigation])
}
