import { useEffect, useId } from 'react'

/**
 * Returns a result from a screen to the one that has opened it. A callback can't be a route parameter, because the
 * navigator may store those. The parameter `askedBy` takes its place: it is the id of the listener.
 */
export function createScreenResult<T = void>() {
  const listeners = new Map<string, (result: T) => void>()
  return {
    /**
     * Returns a function that sets the listener and returns its id. Call it before opening the screen. A new listener
     * replaces the previous one.
     */
    useResultListener() {
      const askedBy = useId()
      useEffect(() => () => void listeners.delete(askedBy), [askedBy])
      return (listener: (result: T) => void) => {
        listeners.set(askedBy, listener)
        return askedBy
      }
    },
    sendResult: (askedBy: string, result: T) => listeners.get(askedBy)?.(result),
  }
}
