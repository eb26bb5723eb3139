import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useRef } from 'react'
import { whileShown } from 'app/basics/whileShown'

/**
 * For work that a press has started: whether the component is still there, and no other screen lies above
 * its own.
 */
export function useIsShown() {
  const navigation = use(NavigationContext)
  const isDrawn = useRef<() => boolean>(() => true)
  useEffect(
    () =>
      whileShown((check) => {
        isDrawn.current = check
      }),
    [],
  )
  return () => isDrawn.current() && navigation?.isFocused() !== false
}
