import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'

/**
 * Runs an action when one of the values has changed, but only on a focused screen: a change made
 * under another screen is acted on at the return. It does not run for the first values.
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
