import { isEqual } from 'app/basics/isEqual'
import type { FormKey } from 'app/services/forms/formTitles'
import { classifyError } from './classifyError'
import { sendOnce, undefinedOnTimeout } from './sendOnce'

/**
 * A client-side idempotency key: all tries to create one record share it. It is the key of the form, or names what is
 * sent.
 */
export type AttemptKey = FormKey | 'card' | `${'booking' | 'code' | 'message' | 'photos'}/${string}`

/** A record as the server returns it, under the field names of the request. Fields may be missing. */
type StoredRecord<Sent> = { id: unknown } & { [Name in keyof Sent]?: unknown }

/** Whether this request may have created the record: the fields that both contain are equal. */
const mayMatch = (item: object, version: object) =>
  Object.entries(version).every(([name, value]) => {
    const stored = item[name as keyof typeof item] as unknown
    return stored === undefined || value === undefined || isEqual(stored, value)
  })

/**
 * The tries whose outcome is unknown: after a timeout or a lost response the server may have stored the record or
 * not.
 */
type Attempt = {
  /** The ids of the records that existed before the first try. */
  knownIds: unknown[]
  /** What each try has sent, the newest last. */
  unknownOutcomes: object[]
  /** Checks whether the server has stored the newest one. */
  wasStored: () => Promise<boolean>
}

/** Each is kept until the next try, until it is abandoned, or until the user signs out. */
let attempts = new Map<AttemptKey, Attempt>()

/** After this, sending the same values again creates another record. */
export const abandonAttempt = (attempt: AttemptKey) => void attempts.delete(attempt)

/** Replaces the map: a request that is still in flight stores its attempt in the discarded one. */
export const abandonAllAttempts = () => void (attempts = new Map())

/**
 * Whether the server has stored what a failed try has sent. Then `addOnce` with the same values returns that record.
 */
export async function wasStored(attempt: AttemptKey, sent: object) {
  const previous = attempts.get(attempt)
  const isStored =
    isEqual(previous?.unknownOutcomes.at(-1), sent) && Boolean(await previous?.wasStored())
  // If the user has sent it again during the check, that request has found the record.
  return isStored && attempts.get(attempt) === previous
}

type CreateOptions<Sent, Result, Item> = {
  send: () => Promise<Result>
  /** Fetches the existing records, from every place where one with any of these values may be listed. */
  fetchExisting: (versions: Sent[]) => Promise<Item[]>
  /** Updates the record of an earlier try to the new values. Without it, they create another record. */
  change?: (item: Item) => Promise<Result>
  /** The ids of the existing records, if the caller knows them. Otherwise they are fetched first. */
  existingIds?: unknown[]
}

/**
 * Idempotent create: retrying after a timeout or a lost response adds no duplicate. If the outcome of a request is
 * unknown, a record that is new since the first try and has the values that were sent counts as its result. The next
 * try with the same key begins with that check. If the user has changed the values in the meantime, `change` updates
 * the record.
 *
 * A form for a new record has a key of its own. Where one record after another is entered in the same field, clearing
 * the field starts the next attempt (`useAttempt`).
 */
export async function addOnce<Sent extends object, Result, Item extends StoredRecord<Sent>>(
  attempt: AttemptKey,
  sent: Sent,
  { send, fetchExisting, change, existingIds }: CreateOptions<Sent, Result, Item>,
) {
  const userAttempts = attempts
  const previous = userAttempts.get(attempt)
  userAttempts.delete(attempt)
  const readIds = async () => (await fetchExisting([sent])).map(({ id }) => id)
  let knownIds =
    previous?.knownIds ??
    existingIds ??
    (await undefinedOnTimeout(readIds()).catch(() => undefined))
  const unknownOutcomes = [...((previous?.unknownOutcomes as Sent[] | undefined) ?? [])]

  /** Only a known outcome, such as a validation error, proves that nothing was stored. */
  async function track(request: Promise<Result>) {
    const index = unknownOutcomes.push(sent) - 1
    try {
      return { result: await request }
    } catch (error) {
      if ((classifyError(error) ?? 'outcomeUnknown') !== 'outcomeUnknown')
        unknownOutcomes.splice(index, 1)
      throw error
    }
  }

  async function findCreated() {
    if (!knownIds || !unknownOutcomes.length) return undefined
    const added = (await fetchExisting(unknownOutcomes)).filter(({ id }) => !knownIds?.includes(id))
    const item = added.findLast((one) => unknownOutcomes.some((version) => mayMatch(one, version)))
    // The list may omit fields that were sent, so the record can match several tries.
    return item && { item, versions: unknownOutcomes.filter((version) => mayMatch(item, version)) }
  }

  const wasStored = async () => isEqual((await findCreated())?.versions.at(-1), sent)

  async function reuseCreated(): Promise<{ result: Result | Item } | undefined> {
    const found = await findCreated()
    if (!found) return undefined
    const { item, versions } = found
    if (versions.every((version) => isEqual(version, sent))) return { result: item }
    if (change) return track(change(item))
    if (isEqual(versions.at(-1), sent)) return { result: item }
    // The new values create another record, and this one is no longer a candidate.
    knownIds = [...(knownIds ?? []), item.id]
  }

  try {
    const found =
      (previous && (await reuseCreated())) || (await sendOnce(() => track(send()), reuseCreated))
    return found.result
  } catch (error) {
    if (knownIds && unknownOutcomes.length)
      userAttempts.set(attempt, { knownIds, unknownOutcomes, wasStored })
    throw error
  }
}
