import { isRecord } from 'app/services/values/isRecord'
import { isSame } from 'app/services/values/isSame'
import type { Form, Words } from './formsSlice'

/** Parts of a record, each with the one that says whether it is there at all: `{ description: 'isThere' }`. */
export type Switches = Partial<Record<string, string>>

/**
 * What is stored `now`, changed as its user has changed what a form began with: everything else may have been
 * changed by another device since.
 */
function merge(former: unknown, typed: unknown, now: unknown, switches: Switches = {}): unknown {
  if (isSame(former, typed)) return now
  if (Array.isArray(typed)) return mergeLists(toList(former), typed, toList(now))
  if (!isRecord(typed) || !isRecord(now)) return typed
  const began = isRecord(former) ? former : {}
  // What another device has switched off has lost its words: those of this form stand for them.
  const known = Object.entries(now).filter(([name]) => !switches[name] || now[switches[name]])
  const merged = { ...typed, ...Object.fromEntries(known) }
  for (const name of Object.keys({ ...began, ...typed })) {
    if (isSame(began[name], typed[name])) continue
    merged[name] = merge(began[name], typed[name], now[name], switches)
    // Whoever writes about a thing says that it is there.
    const part = switches[name]
    if (part) merged[part] = typed[part]
  }
  return merged
}

const toList = (value: unknown): unknown[] => (Array.isArray(value) ? value : [])

/** A record is known by its id, a choice by itself. */
const idOf = (one: unknown) => (isRecord(one) ? (one._id ?? one.id) : one)

const find = (list: unknown[], id: unknown) => list.find((one) => idOf(one) === id)

const has = (list: unknown[], one: unknown) => find(list, idOf(one)) !== undefined

const withId = (one: unknown, _id: unknown) => (isRecord(one) ? { ...one, _id } : one)

/** What was added and taken away. Records without ids can't be told apart: their list is one value. */
function mergeLists(began: unknown[], typed: unknown[], now: unknown[]) {
  if ([...typed, ...now].some((one) => idOf(one) === undefined)) return typed
  const strange = now.filter((one) => !has(began, one) && !has(typed, one))
  /** What was added here has got another id from the server since. */
  const adoptId = (one: unknown) => {
    const sent = find(began, idOf(one)) ?? one
    const stored = strange.find((other) => isSame(withId(other, ''), withId(sent, '')))
    return stored && !has(now, one) ? withId(one, idOf(stored)) : one
  }
  const [before, after] = [began, typed].map((list) => list.map(adoptId))
  const kept = now.filter((one) => !has(before, one) || has(after, one))
  const changed = after.filter((one) => !isSame(find(before, idOf(one)), one))
  return [
    ...kept.map((one) => merge(find(before, idOf(one)), find(after, idOf(one)), one)),
    ...changed.filter((one) => !has(now, one)),
  ]
}

type Typed = Pick<Form, 'words' | 'began' | 'unsure'>

/**
 * The fields of a record as a form changes them. One that equals its beginning is touched as well where another
 * value was sent, and nobody knows whether that was stored. Over `{}` it gives the changes alone.
 */
export const mergeForm = <Fields extends object>(
  { words, began, unsure }: Typed,
  now: Fields,
  switches?: Switches,
): Fields =>
  [began, ...unsure].reduceRight<Words>((merged, former) => {
    const touched = Object.keys(words).filter((name) => !isSame(former[name], words[name]))
    const parts = touched.map((name) => [
      name,
      merge(former[name], words[name], merged[name], switches),
    ])
    return { ...merged, ...Object.fromEntries(parts) }
  }, now as Words) as Fields
