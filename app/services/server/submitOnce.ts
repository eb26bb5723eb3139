import { addOnce, type AttemptKey } from './addOnce'
import { classifyError } from './classifyError'

/**
 * Idempotent submit, for what the server accepts only once, such as a confirmation code or a pending review. The
 * server rejects a retry even if the response to the first try was lost. Returns true if the server has accepted
 * these values, and false if it keeps those of an earlier submission.
 */
export async function submitOnce(
  attempt: AttemptKey,
  sent: object,
  send: () => Promise<unknown>,
  /** Whether the server has accepted a submission since the user was asked for it. */
  isSubmitted: () => Promise<boolean>,
) {
  const fetchExisting = async () => ((await isSubmitted()) ? [{ id: attempt }] : [])
  try {
    await addOnce(attempt, sent, { send, fetchExisting, existingIds: [] })
    return true
  } catch (error) {
    const isRejected = classifyError(error) !== 'outcomeUnknown'
    if (!isRejected || !(await isSubmitted().catch(() => false))) throw error
    return false
  }
}
