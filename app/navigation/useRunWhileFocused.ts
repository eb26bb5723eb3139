import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'

/**
 * Runs an action when one of the values has changed, but only on a focused screen: if another screen covers it, the
 * action runs when the user returns. It doesn't run for the initial values.
 */
export function useRunWhileFocused(action: () => void, values: (string | number | boolean)[]) {
  const isFocused = useIsFocused()
  const current = JSON.stringify(values)
  const handled = useRef(current)
  const run = useEffectEvent(action)

  useEffect(() => {
    if (!isFocused || handled.current === current) return
    handled.current = current
    run()
  }, [isFocused, current])
}
