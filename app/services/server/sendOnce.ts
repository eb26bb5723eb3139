import { isInternalServerError, classifyError } from './classifyError'

/** A server in trouble is asked several times, but nobody waits for ever. */
const MAX_LOOK = 5000
const PAUSE = 1000

type Look<Found> = () => Promise<Found | null | undefined | false>

const after = (ms: number) => new Promise<undefined>((resolve) => setTimeout(resolve, ms))

/** Nothing where that takes too long. */
export const undefinedOnTimeout = <Result>(work: Promise<Result>) =>
  Promise.race([work, after(MAX_LOOK)])

/** What a look finds once the server answers, and is done with what was sent. */
async function lookUntilDone<Found>(look: Look<Found>, isDone: boolean) {
  for (let time = 0; time < MAX_LOOK; time += PAUSE) {
    try {
      const found = await look()
      if (found || isDone) return found
    } catch (error) {
      if (classifyError(error) !== 'outcomeUnknown') return undefined
    }
    await after(PAUSE)
  }
}

/**
 * Sends what sets something, such as a decision or a vote. Where nobody knows what became of it, `look` reads on
 * the server whether it is set; what that finds stands for the lost answer. What adds something takes `addOnce`.
 */
export async function sendOnce<Answer, Found>(
  send: () => Promise<Answer>,
  look: Look<Found>,
): Promise<Answer | Found> {
  try {
    return await send()
  } catch (error) {
    if (classifyError(error) !== 'outcomeUnknown') throw error
    // A gateway, or the connection, gives a request up that the server may still carry out.
    const found = await undefinedOnTimeout(lookUntilDone(look, isInternalServerError(error)))
    // The failure that led to this look is the one to tell.
    if (!found) throw error
    return found
  }
}
