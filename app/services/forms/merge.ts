import { isEqual } from 'app/basics/isEqual'
import { isPlainObject } from 'app/basics/isPlainObject'
import type { FormEdit, FormValues } from './formsSlice'

/** Fields of a record, each with the flag that says whether it applies: `{ description: 'isThere' }`. */
export type EnabledBy = Partial<Record<string, string>>

/**
 * Three-way merge. `initialValues` are the base, what the record held when the user began to edit; `values` are
 * local, what the user has entered; `remote` is what the record holds now, perhaps changed on another device.
 * Fields that the user hasn't changed stay remote. With `{}` as remote it returns the local changes alone.
 *
 * 1. Each side has changed another field, and both changes stay:
 *
 *        base    { name: 'Loft',  city: 'Ulm' }
 *        local   { name: 'Attic', city: 'Ulm' }
 *        remote  { name: 'Loft',  city: 'Bonn' }
 *        result  { name: 'Attic', city: 'Bonn' }
 *
 * 2. Lists merge by what was added and removed. Here the user has replaced "Bar" with "Piano", and somebody else
 *    has added "Sofa":
 *
 *        base    ['Sink', 'Bar']
 *        local   ['Sink', 'Piano']
 *        remote  ['Sink', 'Bar', 'Sofa']
 *        result  ['Sink', 'Sofa', 'Piano']
 *
 * 3. A save whose response was lost may have changed the record, so its values count as a base as well. Here the
 *    user has sent 60 and then typed 50 again. Against the base alone that is no change, and 60 would stay:
 *
 *        base            { price: 50 }
 *        unknownOutcomes [{ price: 60 }]
 *        local           { price: 50 }
 *        remote          { price: 60 }
 *        result          { price: 50 }
 */
export function mergeForm<Fields extends object>(
  { values, initialValues, unknownOutcomes = [] }: FormEdit & { unknownOutcomes?: FormEdit[] },
  remote: Fields,
  enabledBy: EnabledBy = {},
): Fields {
  const merged = { ...remote } as FormValues
  const bases = [...unknownOutcomes.map((sent) => mergeForm(sent, initialValues)), initialValues]
  for (const [name, local] of Object.entries(values)) {
    for (const base of bases) {
      if (isEqual(base[name], local)) continue
      merged[name] = merge(base[name], local, merged[name], enabledBy)
    }
  }
  return merged as Fields
}

function merge(base: unknown, local: unknown, remote: unknown, enabledBy: EnabledBy): unknown {
  if (isEqual(base, local)) return remote
  if (isEqual(base, remote)) return local
  if (Array.isArray(local)) return mergeLists(toList(base), local, toList(remote), enabledBy)
  if (!isPlainObject(local) || !isPlainObject(remote)) return local
  const baseRecord = isPlainObject(base) ? base : {}
  const isChanged = (name: string) => !isEqual(baseRecord[name], local[name])
  const merged = { ...local, ...remote }
  for (const name of Object.keys({ ...baseRecord, ...local })) {
    const flag = enabledBy[name]
    // Enabling a section confirms all of its fields; a section that is disabled remotely has lost them.
    const isLocalWhole = flag && (isChanged(flag) || !remote[flag])
    if (isLocalWhole) merged[name] = local[name]
    else if (isChanged(name))
      merged[name] = merge(baseRecord[name], local[name], remote[name], enabledBy)
    // A field that was edited keeps its section enabled.
    if (flag && isChanged(name)) merged[flag] = local[flag]
  }
  return merged
}

const toList = (value: unknown): unknown[] => (Array.isArray(value) ? value : [])

/** Records are identified by their id, ranges by their lower limit, and plain values by themselves. */
const idOf = (item: unknown) => (isPlainObject(item) ? (item._id ?? item.id ?? item.min) : item)

const withId = (item: unknown, _id: unknown) => (isPlainObject(item) ? { ...item, _id } : item)

/** Merges additions and removals. A list whose items have no ids of their own is replaced as a whole. */
function mergeLists(base: unknown[], local: unknown[], remote: unknown[], enabledBy: EnabledBy) {
  const hasUniqueIds = (list: unknown[]) => {
    const ids = new Set(list.map(idOf))
    return ids.size === list.length && !ids.has(undefined)
  }
  if (!hasUniqueIds(local) || !hasUniqueIds(remote)) return local
  const find = (list: unknown[], item: unknown) => list.find((other) => idOf(other) === idOf(item))
  const has = (list: unknown[], item: unknown) => find(list, item) !== undefined
  const addedRemotely = remote.filter((item) => !has(base, item) && !has(local, item))
  /** The server has given a new id to an item that was added here and saved. */
  const adoptId = (item: unknown) => {
    const sent = withId(find(base, item) ?? item, '')
    const saved = addedRemotely.find((other) => isEqual(withId(other, ''), sent))
    return has(remote, item) || !saved ? item : withId(item, idOf(saved))
  }
  const [before, after] = [base, local].map((list) => list.map(adoptId))
  const kept = remote.filter((item) => !has(before, item) || has(after, item))
  const changed = after.filter((item) => !isEqual(find(before, item), item))
  const merged = [
    ...kept.map((item) => merge(find(before, item), find(after, item), item, enabledBy)),
    ...changed.filter((item) => !has(remote, item)),
  ]
  const startOf = (item: unknown) => (isPlainObject(item) ? Number(item.min) : NaN)
  // Ranges are sorted by their lower limit; everything else keeps its place.
  return merged.sort((a, b) => startOf(a) - startOf(b) || 0)
}
