import { useEffect, useRef } from 'react'
import { isEqual } from 'app/basics/isEqual'
import { abandonAttempt, hasArrived, type AttemptKey } from './addOnce'
import { useRetryOnReconnect } from './useRetryOnReconnect'

type Again = {
  /** What is sent of the text as it stands, as `addOnce` is given it. */
  sent: object
  send: () => unknown
}

/**
 * Whoever has emptied a field, and writes the same again, wants it added once more. A text that has arrived, though
 * nobody heard so before the connection was lost, is sent again by itself: that finds it, and empties the field.
 */
export function useAttempt(attempt: AttemptKey, text: string, again?: Again) {
  useEffect(() => {
    if (!text) abandonAttempt(attempt)
  }, [attempt, text])
  const latest = useRef(again)
  useEffect(() => void (latest.current = again))
  useRetryOnReconnect(Boolean(again && text), () => {
    const sent = again?.sent ?? {}
    // Where the look fails, the next press begins with another one.
    void hasArrived(attempt, sent).then(
      // The user may have gone on writing since.
      (isThere) => isThere && isEqual(latest.current?.sent, sent) && latest.current?.send(),
      () => false,
    )
  })
}
