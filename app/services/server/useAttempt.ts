import { useEffect, useRef } from 'react'
import { isEqual } from 'app/basics/isEqual'
import { abandonAttempt, wasStored, type AttemptKey } from './addOnce'
import { useRetryOnReconnect } from './useRetryOnReconnect'

type Resend = {
  /** The values that `addOnce` gets for the current text. */
  sent: object
  send: () => unknown
}

/**
 * For a field in which one record after another is entered, such as a message or a comment (`addOnce`). Clearing the
 * field starts the next attempt, so that the same text can be sent twice.
 *
 * With `resend`, a text that was stored although its response was lost is sent again automatically when the
 * connection returns. `addOnce` then finds the record, and the field is cleared as after any success.
 */
export function useAttempt(attempt: AttemptKey, text: string, resend?: Resend) {
  useEffect(() => {
    if (!text) abandonAttempt(attempt)
  }, [attempt, text])
  const latest = useRef(resend)
  useEffect(() => void (latest.current = resend))
  useRetryOnReconnect(Boolean(resend && text), () => {
    const sent = resend?.sent ?? {}
    // If the check fails, the next submit checks again.
    void wasStored(attempt, sent).then(
      // The user may have edited the text since.
      (isStored) => isStored && isEqual(latest.current?.sent, sent) && latest.current?.send(),
      () => false,
    )
  })
}
