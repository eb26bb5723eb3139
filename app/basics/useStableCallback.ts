import { useEffect, useRef, useState } from 'react'

/**
 * Returns a function that never changes, and always calls the latest handler. Lists don't accept another one after
 * their first render, and a memoised function is created again when the app's language changes.
 */
export function useStableCallback<T>(handler: (value: T) => void) {
  const latest = useRef(handler)
  useEffect(() => {
    latest.current = handler
  })
  const [stable] = useState(() => (value: T) => latest.current(value))
  return stable
}
