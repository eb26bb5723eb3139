import { useEffect, useId } from 'react'

/**
 * What a screen tells the one that opened it. A function has no place among the parameters of a
 * route, which the navigator may store: `askedBy` stands there, and names the one that listens.
 */
export function createScreenResult<T = void>() {
  const listeners = new Map<string, (answer: T) => void>()
  return {
    /** The given function comes before the screen is opened. The next question takes the place of the former. */
    useResultListener() {
      const askedBy = useId()
      useEffect(() => () => void listeners.delete(askedBy), [askedBy])
      return (listener: (answer: T) => void) => {
        listeners.set(askedBy, listener)
        return askedBy
      }
    },
    give: (askedBy: string, answer: T) => listeners.get(askedBy)?.(answer),
  }
}
