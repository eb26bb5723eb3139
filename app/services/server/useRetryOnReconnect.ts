import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'
import { createSubject } from 'app/basics/createSubject'
import { onNetworkChange } from 'app/platform/device/network'

/**
 * Emits true when the connection returns, or the server responds again after an outage, and false when the connection
 * is lost.
 */
export const ConnectionSubject$ = createSubject<boolean>()
onNetworkChange(ConnectionSubject$.next)

/**
 * When failed loads are retried, in milliseconds after the connection has returned. A request that was in flight at
 * that moment may fail only later, at the latest after its timeout of 30 or 60 seconds.
 */
const RETRY_DELAYS = [3000, 10_000, 35_000, 65_000]

/** When the connection has returned; -Infinity while it is lost, so that nothing is retried. */
let reconnectedAt = -Infinity
ConnectionSubject$.subscribe((isOnline) => {
  reconnectedAt = isOnline ? performance.now() : -Infinity
})

/**
 * Retries a failed load each time the connection returns. A screen that is covered by another one waits until it is
 * focused again: both may load the same record, but not in the same way.
 */
export function useRetryOnReconnect(hasFailed: boolean, retry: () => void) {
  const navigation = use(NavigationContext)
  const tryAgain = useEffectEvent(retry)
  useEffect(() => {
    if (!hasFailed) return
    let isDue = false
    let timer: ReturnType<typeof setTimeout> | undefined
    // All components are notified at once. A tick later it shows whether another one has already started this load.
    const run = (wait = 0) => {
      clearTimeout(timer)
      timer = setTimeout(() => {
        if (!isDue || navigation?.isFocused() === false) return
        isDue = false
        tryAgain()
      }, wait)
    }
    const sinceReconnect = performance.now() - reconnectedAt
    const nextRetry = RETRY_DELAYS.find((time) => time > sinceReconnect)
    if (nextRetry) {
      isDue = true
      run(nextRetry - sinceReconnect)
    }
    const stopNetwork = ConnectionSubject$.subscribe((isOnline) => {
      isDue = isOnline
      run()
    })
    const stopFocus = navigation?.addListener('focus', () => run())
    return () => {
      clearTimeout(timer)
      stopNetwork()
      stopFocus?.()
    }
  }, [hasFailed, navigation])
}
