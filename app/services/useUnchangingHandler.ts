import { useCallback, useEffect, useRef } from 'react'

/** For lists, which refuse another handler once they are drawn: one that calls the latest. */
export function useUnchangingHandler<T>(handler: (value: T) => void) {
  const latest = useRef(handler)
  useEffect(() => {
    latest.current = handler
  })
  return useCallback((value: T) => latest.current(value), [])
}
