import { readFailure } from './readFailure'

/** A server in trouble is asked several times, for which nobody waits. */
const LONGEST_LOOK = 5000

/**
 * Sends what must not happen twice. Where nobody knows what became of it, `look` reads on the server whether
 * it was done; what that finds stands for the lost answer.
 */
export async function sendOnce<Answer, Found>(
  send: () => Promise<Answer>,
  look: () => Promise<Found | null | undefined | false>,
): Promise<Answer | Found> {
  try {
    return await send()
  } catch (error) {
    if (readFailure(error) !== 'unheard') throw error
    const late = new Promise<undefined>((resolve) => setTimeout(resolve, LONGEST_LOOK))
    // The failure that led to this look is the one to tell.
    const found = await Promise.race([look().catch(() => undefined), late])
    if (!found) throw error
    return found
  }
}
