import { useCallback, useEffect, useRef } from 'react'

/** One function that always calls the latest handler. Lists refuse another one once they are drawn. */
export function useUnchangingHandler<T>(handler: (value: T) => void) {
  const latest = useRef(handler)
  useEffect(() => {
    latest.current = handler
  })
  return useCallback((value: T) => latest.current(value), [])
}
