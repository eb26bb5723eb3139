import { useEffect, useRef, useState } from 'react'

/**
 * One function that always calls the latest handler. Lists refuse another one once they are drawn,
 * and a memoised function is made anew when the app's language changes.
 */
export function useStableCallback<T>(handler: (value: T) => void) {
  const latest = useRef(handler)
  useEffect(() => {
    latest.current = handler
  })
  const [unchanging] = useState(() => (value: T) => latest.current(value))
  return unchanging
}
