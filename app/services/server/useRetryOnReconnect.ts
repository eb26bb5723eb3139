import { useEffect, useEffectEvent } from 'react'
import { onNetworkChange } from 'app/platform/device/network'

/** Tries a failed load once more each time the connection returns. */
export function useRetryOnReconnect(isFailed: boolean, retry: () => void) {
  const tryAgain = useEffectEvent(retry)
  useEffect(() => {
    if (!isFailed) return
    return onNetworkChange((isOnline) => {
      if (isOnline) tryAgain()
    })
  }, [isFailed])
}
