import { isEqual } from 'app/basics/isEqual'
import type { FormKey } from 'app/services/forms/formTitles'
import { classifyError } from './classifyError'
import { sendOnce, undefinedOnTimeout } from './sendOnce'

/** The key of the form in which it is written, or what else tells one attempt from another. */
export type AttemptKey = FormKey | 'card' | `${'booking' | 'code' | 'message' | 'photos'}/${string}`

/** A record in the words of what is sent, as far as the server tells it. */
type Told<Sent> = { id: unknown } & { [Name in keyof Sent]?: unknown }

/** Whether a record may have come from this. */
const tells = (item: object, version: object) =>
  Object.entries(version).every(([name, value]) => {
    const told = item[name as keyof typeof item] as unknown
    return told === undefined || value === undefined || isEqual(told, value)
  })

/** The tries of which nobody knows what became. */
type Attempt = {
  /** The ids of the records that there were before the first one. */
  known: unknown[]
  /** What each has sent, the newest last. */
  unheard: object[]
  /** Reads whether the last one has arrived. */
  hasArrived: () => Promise<boolean>
}

/** Each is kept until it is made again or given up, or its user has left. */
let attempts = new Map<AttemptKey, Attempt>()

/** Whoever sends the same again after this wants another one. */
export const abandonAttempt = (attempt: AttemptKey) => void attempts.delete(attempt)

/** A failure that comes later falls into the former list. */
export const abandonAllAttempts = () => void (attempts = new Map())

/** Whether the server has by now what a failed try has sent. Who sends the same again finds it. */
export async function hasArrived(attempt: AttemptKey, sent: object) {
  const previous = attempts.get(attempt)
  const isThere = isEqual(previous?.unheard.at(-1), sent) && Boolean(await previous?.hasArrived())
  // Whoever has sent it again during the look has found it that way.
  return isThere && attempts.get(attempt) === previous
}

type Adding<Sent, Answer, Item> = {
  send: () => Promise<Answer>
  /** The records that there are, wherever one of these may have come to stand. */
  read: (versions: Sent[]) => Promise<Item[]>
  /** Gives the record of an earlier try the words of this one. Without it this one is added beside it. */
  change?: (item: Item) => Promise<Answer>
  /** The ids of those that the caller knows of. Where it knows nothing they are read first. */
  held?: unknown[]
}

/**
 * Adds a record. Where nobody knows what became of it, one that is new since, and has all that was sent, is it. The
 * next try of the same attempt begins with that look. Its words may be others by then, and are those that stay.
 * A new thing's form has a key of its own; where one thing after another is written in the same field, an empty one
 * begins the next attempt (`useAttempt`).
 */
export async function addOnce<Sent extends object, Answer, Item extends Told<Sent>>(
  attempt: AttemptKey,
  sent: Sent,
  { send, read, change, held }: Adding<Sent, Answer, Item>,
) {
  const own = attempts
  const previous = own.get(attempt)
  own.delete(attempt)
  const readIds = async () => (await read([sent])).map(({ id }) => id)
  let known =
    previous?.known ?? held ?? (await undefinedOnTimeout(readIds()).catch(() => undefined))
  const unheard = [...((previous?.unheard as Sent[] | undefined) ?? [])]

  /** Only a refusal tells that nothing was stored. */
  async function follow(request: Promise<Answer>) {
    const place = unheard.push(sent) - 1
    try {
      return { answer: await request }
    } catch (error) {
      if ((classifyError(error) ?? 'outcomeUnknown') !== 'outcomeUnknown') unheard.splice(place, 1)
      throw error
    }
  }

  async function find() {
    if (!known || !unheard.length) return undefined
    const added = (await read(unheard)).filter(({ id }) => !known?.includes(id))
    const item = added.findLast((one) => unheard.some((version) => tells(one, version)))
    // No list tells all that was sent: it may come from several tries.
    return item && { item, versions: unheard.filter((version) => tells(item, version)) }
  }

  const hasArrived = async () => isEqual((await find())?.versions.at(-1), sent)

  async function look(): Promise<{ answer: Answer | Item } | undefined> {
    const found = await find()
    if (!found) return undefined
    const { item, versions } = found
    if (versions.every((version) => isEqual(version, sent))) return { answer: item }
    if (change) return follow(change(item))
    if (isEqual(versions.at(-1), sent)) return { answer: item }
    // What is sent now is added beside it.
    known = [...(known ?? []), item.id]
  }

  try {
    const found = (previous && (await look())) || (await sendOnce(() => follow(send()), look))
    return found.answer
  } catch (error) {
    if (known && unheard.length) own.set(attempt, { known, unheard, hasArrived })
    throw error
  }
}
