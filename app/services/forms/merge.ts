import { isRecord } from 'app/basics/isRecord'
import { isSame } from 'app/basics/isSame'
import type { Typed, Words } from './formsSlice'

/** Parts of a record, each with the one that says whether it is there at all: `{ description: 'isThere' }`. */
export type Switches = Partial<Record<string, string>>

/**
 * The fields of a record as they are `now`, changed as the user of a form has changed them: everything else may
 * have been changed by another device since. Touched is what differs from the beginning, and from what that would
 * be if a save had been stored whose outcome nobody knows. Over `{}` it gives the changes alone.
 */
export function mergeForm<Fields extends object>(
  { words, began, unsure = [] }: Typed & { unsure?: Typed[] },
  now: Fields,
  switches: Switches = {},
): Fields {
  const merged = { ...now } as Words
  const formers = [...unsure.map((sent) => mergeForm(sent, began)), began]
  for (const [name, typed] of Object.entries(words)) {
    for (const former of formers) {
      if (isSame(former[name], typed)) continue
      merged[name] = merge(former[name], typed, merged[name], switches)
    }
  }
  return merged as Fields
}

/** What is `now`, with what leads from `began` to `typed`. */
function merge(began: unknown, typed: unknown, now: unknown, switches: Switches): unknown {
  if (isSame(began, typed)) return now
  if (isSame(began, now)) return typed
  if (Array.isArray(typed)) return mergeLists(toList(began), typed, toList(now), switches)
  if (!isRecord(typed) || !isRecord(now)) return typed
  const former = isRecord(began) ? began : {}
  const isTouched = (name: string) => !isSame(former[name], typed[name])
  const merged = { ...typed, ...now }
  for (const name of Object.keys({ ...former, ...typed })) {
    const part = switches[name]
    // Whoever switches something on means all that is shown with it. What is off by now has lost its words.
    const isMeantWhole = part && (isTouched(part) || !now[part])
    if (isMeantWhole) merged[name] = typed[name]
    else if (isTouched(name)) merged[name] = merge(former[name], typed[name], now[name], switches)
    // Whoever writes about a thing says that it is there.
    if (part && isTouched(name)) merged[part] = typed[part]
  }
  return merged
}

const toList = (value: unknown): unknown[] => (Array.isArray(value) ? value : [])

/** A record is known by its id, a range by where it begins, and a choice by itself. */
const idOf = (one: unknown) => (isRecord(one) ? (one._id ?? one.id ?? one.min) : one)

const withId = (one: unknown, _id: unknown) => (isRecord(one) ? { ...one, _id } : one)

/** What was added and taken away. Records that can't be told apart are one value. */
function mergeLists(began: unknown[], typed: unknown[], now: unknown[], switches: Switches) {
  const isClear = (list: unknown[]) => {
    const ids = new Set(list.map(idOf))
    return ids.size === list.length && !ids.has(undefined)
  }
  if (!isClear(typed) || !isClear(now)) return typed
  const find = (list: unknown[], one: unknown) => list.find((other) => idOf(other) === idOf(one))
  const has = (list: unknown[], one: unknown) => find(list, one) !== undefined
  const strange = now.filter((one) => !has(began, one) && !has(typed, one))
  /** What was added here has got another id from the server since. */
  const adoptId = (one: unknown) => {
    const sent = withId(find(began, one) ?? one, '')
    const stored = strange.find((other) => isSame(withId(other, ''), sent))
    return has(now, one) || !stored ? one : withId(one, idOf(stored))
  }
  const [before, after] = [began, typed].map((list) => list.map(adoptId))
  const kept = now.filter((one) => !has(before, one) || has(after, one))
  const changed = after.filter((one) => !isSame(find(before, one), one))
  const merged = [
    ...kept.map((one) => merge(find(before, one), find(after, one), one, switches)),
    ...changed.filter((one) => !has(now, one)),
  ]
  const startOf = (one: unknown) => (isRecord(one) ? Number(one.min) : NaN)
  // Ranges follow one another. What is none stays where it is.
  return merged.sort((a, b) => startOf(a) - startOf(b) || 0)
}
