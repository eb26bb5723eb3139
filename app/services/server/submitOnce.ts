import { addOnce, type AttemptKey } from './addOnce'
import { classifyError } from './classifyError'

/**
 * Sends what the server takes once, such as a code or a review that is owed. It refuses another one, also from
 * whoever has not heard that theirs has arrived. Tells whether it has taken this one: what it took before, it keeps.
 */
export async function submitOnce(
  attempt: AttemptKey,
  sent: object,
  send: () => Promise<unknown>,
  /** Whether it has been answered since the user was asked. */
  isAnswered: () => Promise<boolean>,
) {
  const read = async () => ((await isAnswered()) ? [{ id: attempt }] : [])
  try {
    await addOnce(attempt, sent, { send, read, held: [] })
    return true
  } catch (error) {
    const isRefused = classifyError(error) !== 'outcomeUnknown'
    if (!isRefused || !(await isAnswered().catch(() => false))) throw error
    return false
  }
}
