import { useEffect, useRef } from 'react'
import { whileShown } from './whileShown'

/** For work that a press has started: whether the component is still there. */
export function useIsShown() {
  const isShown = useRef<() => boolean>(() => true)
  useEffect(
    () =>
      whileShown((check) => {
        isShown.current = check
      }),
    [],
  )
  return () => isShown.current()
}
