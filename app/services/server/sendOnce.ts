import { readFailure } from './readFailure'

/** A server in trouble is asked several times, but nobody waits for ever. */
const LONGEST_LOOK = 5000
const PAUSE = 1000

/** Looks until the server answers, or nobody waits for that any more. */
async function lookBefore<Found>(end: number, look: () => Promise<Found>) {
  for (;;) {
    try {
      return await look()
    } catch (error) {
      if (readFailure(error) !== 'unheard' || Date.now() + PAUSE > end) return undefined
      await new Promise((resolve) => setTimeout(resolve, PAUSE))
    }
  }
}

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
    const found = await Promise.race([lookBefore(Date.now() + LONGEST_LOOK, look), late])
    // The failure that led to this look is the one to tell.
    if (!found) throw error
    return found
  }
}
