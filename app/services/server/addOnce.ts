import type { FormKey } from 'app/services/forms/formTitles'
import { isSame } from 'app/services/values/isSame'
import { sendOnce, soon } from './sendOnce'

/** The key of the form in which it is written, or what else tells one attempt from another. */
export type AttemptKey = FormKey | 'card' | `${'booking' | 'message' | 'photos'}/${string}`

/** A record in the words of what is sent, as far as the server tells it. */
type Told<Sent> = { id: unknown } & { [Name in keyof Sent]?: unknown }

/**
 * The ids of the records that there were before each attempt that has failed, until it is made again or given up,
 * or its user has left.
 */
let attempts = new Map<AttemptKey, unknown[]>()

/** Whoever sends the same again after this wants another one. */
export const giveUp = (attempt: AttemptKey) => void attempts.delete(attempt)

/** A failure that comes later falls into the former list. */
export const giveUpAll = () => void (attempts = new Map())

/**
 * Adds a record. Where nobody knows what became of it, a record that is new since, and has all that was sent, is
 * the one; the next try of the same attempt begins with that look. A new thing's form has a key of its own; where
 * one thing after another is written in the same field, an empty one begins the next attempt (`useAttempt`).
 */
export async function addOnce<Sent extends object, Answer, Item extends Told<Sent>>(
  attempt: AttemptKey,
  sent: Sent,
  send: () => Promise<Answer>,
  /** The records that there are. */
  read: () => Promise<Item[]>,
  /** The ids of those that the caller knows of. Where it knows nothing they are read first. */
  held?: unknown[],
) {
  const own = attempts
  const former = own.get(attempt)
  own.delete(attempt)
  const readIds = async () => (await read()).map(({ id }) => id)
  const known = former ?? held ?? (await soon(readIds()).catch(() => undefined))
  const isAdded = (item: Item) =>
    !known?.includes(item.id) &&
    Object.entries(sent).every(([name, value]) => {
      const told = item[name as keyof Item]
      return told === undefined || value === undefined || isSame(told, value)
    })
  const look = async () => known && (await read()).find(isAdded)
  try {
    return (former && (await look())) || (await sendOnce(send, look))
  } catch (error) {
    if (known) own.set(attempt, known)
    throw error
  }
}
