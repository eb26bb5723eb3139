import { useEffect } from 'react'
import { giveUp, type AttemptKey } from './addOnce'

/** Whoever has emptied a field, and writes the same again, wants it added once more. */
export function useAttempt(attempt: AttemptKey, text: string) {
  useEffect(() => {
    if (!text) giveUp(attempt)
  }, [attempt, text])
}
