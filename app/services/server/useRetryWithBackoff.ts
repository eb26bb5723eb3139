import { useEffect, useEffectEvent, useRef } from 'react'
import { onAppActive } from 'app/platform/device/appState'
import { useRetryOnReconnect } from './useRetryOnReconnect'

const FIRST_PAUSE = 2000
const MAX_PAUSE = 60_000

/**
 * For a load whose failure is shown nowhere, so that nobody can ask for another try: it is tried again by
 * itself, at longer and longer intervals, and whenever its user comes back to the app.
 */
export function useRetryWithBackoff(isFailed: boolean, retry: () => void) {
  const pause = useRef(FIRST_PAUSE)
  const tryAgain = useEffectEvent(retry)
  useRetryOnReconnect(isFailed, retry)
  useEffect(() => {
    if (!isFailed) return
    const timer = setTimeout(tryAgain, pause.current)
    pause.current = Math.min(2 * pause.current, MAX_PAUSE)
    const stop = onAppActive((isActive) => {
      if (isActive) tryAgain()
    })
    return () => {
      clearTimeout(timer)
      stop()
    }
  }, [isFailed])
}
