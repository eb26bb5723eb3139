import { isAxiosError } from 'axios'

/**
 * What the server says to a request that it refuses. Its words about a fault of its own, or about a lost
 * session, are no words for a person.
 */
export function readRefusal<Answer>(error: unknown) {
  if (!isAxiosError<Answer | undefined>(error) || !error.response) return undefined
  const { status, data } = error.response
  return status >= 400 && status < 500 && status !== 401 ? data : undefined
}
