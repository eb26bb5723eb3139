import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useRef } from 'react'
import { whileMounted } from 'app/basics/whileMounted'

/**
 * For work that a press has started: whether the component is still there, and no other screen lies above
 * its own.
 */
export function useIsStillFocused() {
  const navigation = use(NavigationContext)
  const isDrawn = useRef<() => boolean>(() => true)
  useEffect(
    () =>
      whileMounted((check) => {
        isDrawn.current = check
      }),
    [],
  )
  return () => isDrawn.current() && navigation?.isFocused() !== false
}
