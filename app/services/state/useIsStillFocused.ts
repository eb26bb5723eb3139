import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useRef } from 'react'
import { whileMounted } from 'app/basics/whileMounted'

/**
 * For asynchronous work that a press has started: returns a function that tells whether the component is still
 * mounted, and its screen not covered by another one.
 */
export function useIsStillFocused() {
  const navigation = use(NavigationContext)
  const isMounted = useRef<() => boolean>(() => true)
  useEffect(
    () =>
      whileMounted((check) => {
        isMounted.current = check
      }),
    [],
  )
  return () => isMounted.current() && navigation?.isFocused() !== false
}
