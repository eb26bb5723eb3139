import { useEffect, useEffectEvent, useRef } from 'react'
import { onAppActive } from 'app/platform/device/appState'
import { useRetryOnReconnect } from './useRetryOnReconnect'

const FIRST_PAUSE = 2000
const MAX_PAUSE = 60_000

/**
 * Retries a failed load automatically with exponential backoff, and whenever the connection returns or the user comes
 * back to the app. For loads whose error isn't shown anywhere, so that the user can't retry them.
 */
export function useRetryWithBackoff(hasFailed: boolean, retry: () => void) {
  const pause = useRef(FIRST_PAUSE)
  const tryAgain = useEffectEvent(retry)
  useRetryOnReconnect(hasFailed, retry)
  useEffect(() => {
    if (!hasFailed) return
    const timer = setTimeout(tryAgain, pause.current)
    pause.current = Math.min(2 * pause.current, MAX_PAUSE)
    const stop = onAppActive((isActive) => {
      if (isActive) tryAgain()
    })
    return () => {
      clearTimeout(timer)
      stop()
    }
  }, [hasFailed])
}
