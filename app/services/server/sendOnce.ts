import { readFailure } from './readFailure'

/** A server in trouble is asked several times, but nobody waits for ever. */
const LONGEST_LOOK = 5000
const PAUSE = 1000

type Look<Found> = () => Promise<Found | null | undefined | false>

/** What a look finds. Where the server refuses it that is nothing; it fails where nobody has heard of it. */
const lookOnce = <Found>(look: Look<Found>) =>
  look().catch((error: unknown) => {
    if (readFailure(error) === 'unheard') throw error
    return undefined
  })

/** Looks until the server answers, or nobody waits for that any more. Then it gives nothing. */
async function lookBefore<Found>(end: number, look: Look<Found>) {
  for (;;) {
    try {
      return { found: await lookOnce(look) }
    } catch {
      if (Date.now() + PAUSE > end) return undefined
      await new Promise((resolve) => setTimeout(resolve, PAUSE))
    }
  }
}

/** What may have been done, though nobody could look: a phone was offline by then. */
const unsure = new Map<string, Look<unknown>>()

/**
 * Sends what must not happen twice. Where nobody knows what became of it, `look` reads on the server whether
 * it was done; what that finds stands for the lost answer. With a name, which says all that is sent, another
 * try begins with the look that was not possible after this one.
 */
export async function sendOnce<Answer, Found>(
  send: () => Promise<Answer>,
  look: Look<Found>,
  name = '',
): Promise<Answer | Found> {
  const formerLook = unsure.get(name) as Look<Found> | undefined
  const done = formerLook && (await lookOnce(formerLook))
  unsure.delete(name)
  if (done) return done
  try {
    return await send()
  } catch (error) {
    if (readFailure(error) !== 'unheard') throw error
    const late = new Promise<undefined>((resolve) => setTimeout(resolve, LONGEST_LOOK))
    const sight = await Promise.race([lookBefore(Date.now() + LONGEST_LOOK, look), late])
    if (!sight && name) unsure.set(name, look)
    // The failure that led to this look is the one to tell.
    if (!sight?.found) throw error
    return sight.found
  }
}
