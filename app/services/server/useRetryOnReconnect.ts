import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'
import { createSubject } from 'app/basics/createSubject'
import { onNetworkChange } from 'app/platform/device/network'

/** The connection is back, or lost. A server that was away and answers again counts as well. */
export const ConnectionSubject$ = createSubject<boolean>()
onNetworkChange(ConnectionSubject$.next)

/**
 * A load that was under way when the connection returned may fail only then, at the latest after its time
 * limit of half a minute or a whole one. What has failed is tried at these milliseconds after the return, too.
 */
const LATER_TRIES = [3000, 10_000, 35_000, 65_000]

/** Nothing is tried so while the connection is lost again. */
let returnedAt = -Infinity
ConnectionSubject$.subscribe((isOnline) => {
  returnedAt = isOnline ? Date.now() : -Infinity
})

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
    const run = (wait = 0) => {
      clearTimeout(timer)
      timer = setTimeout(() => {
        if (!isDue || navigation?.isFocused() === false) return
        isDue = false
        tryAgain()
      }, wait)
    }
    const sinceReturn = Date.now() - returnedAt
    const nextTry = LATER_TRIES.find((time) => time > sinceReturn)
    if (nextTry) {
      isDue = true
      run(nextTry - sinceReturn)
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
  }, [isFailed, navigation])
}
