import { isInternalServerError, classifyError } from './classifyError'

/** How long the server is polled after a lost response, in milliseconds. Not longer, since the user is waiting. */
const CHECK_TIMEOUT = 5000
const CHECK_INTERVAL = 1000

type Check<Found> = () => Promise<Found | null | undefined | false>

const delay = (ms: number) => new Promise<undefined>((resolve) => setTimeout(resolve, ms))

/** Resolves with undefined if the work takes too long. */
export const undefinedOnTimeout = <Result>(work: Promise<Result>) =>
  Promise.race([work, delay(CHECK_TIMEOUT)])

/**
 * Polls until the check finds the change, or fails for good. If the server has finished the request (`isDone`), the
 * first successful check decides.
 */
async function pollUntilDone<Found>(check: Check<Found>, isDone: boolean) {
  for (let elapsed = 0; elapsed < CHECK_TIMEOUT; elapsed += CHECK_INTERVAL) {
    try {
      const found = await check()
      if (found || isDone) return found
    } catch (error) {
      if (classifyError(error) !== 'outcomeUnknown') return undefined
    }
    await delay(CHECK_INTERVAL)
  }
}

/**
 * Idempotent update, for requests that set something, such as a decision or a vote. After a timeout, a server error
 * or a lost response, `check` looks up whether the update took effect; what it finds is returned in place of the
 * response. To create a record, use `addOnce`.
 */
export async function sendOnce<Result, Found>(
  send: () => Promise<Result>,
  check: Check<Found>,
): Promise<Result | Found> {
  try {
    return await send()
  } catch (error) {
    if (classifyError(error) !== 'outcomeUnknown') throw error
    // After a gateway timeout or a lost connection, the server may still carry out the request.
    const found = await undefinedOnTimeout(pollUntilDone(check, isInternalServerError(error)))
    // The caller gets the original error, not one of the check.
    if (!found) throw error
    return found
  }
}
