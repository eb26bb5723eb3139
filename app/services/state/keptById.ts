import { createAction, type Reducer, type UnknownAction } from '@reduxjs/toolkit'

/** The fields by which a payload names its record. */
export type RecordKey = 'bookingId' | 'externalId' | 'listingId'

type Named = Partial<Record<RecordKey, string>>

/** The first screen about a record opens. */
export const recordOpened = createAction<Named>('records/opened')
/** The last screen about a record is left. */
export const recordLeft = createAction<Named>('records/left')

/** What a slice holds for each record, by the record's id. */
export type Kept<State> = Partial<Record<string, State>>

/** There is nothing else inside: a broken link may name a record "constructor". */
const nothing = Object.create(null)

function keep<State>(records: Kept<State>, id: string, state: State | undefined) {
  if (records[id] === state) return records
  const changed: Kept<State> = Object.assign(Object.create(null), records)
  if (state === undefined) delete changed[id]
  else changed[id] = state
  return changed
}

const readId = ({ payload }: UnknownAction, key: RecordKey) =>
  (payload as Named | null | undefined)?.[key]

/**
 * Keeps the state of a slice for each record by itself. An action changes that of the record which its
 * payload names under `key`. What is back at its start is forgotten.
 */
export function keptById<State>(key: RecordKey, reducer: Reducer<State>) {
  const start = reducer(undefined, { type: '' })
  return (records: Kept<State> = nothing, action: UnknownAction): Kept<State> => {
    const id = readId(action, key)
    if (id === undefined) return records
    const state = reducer(records[id] ?? start, action)
    return keep(records, id, state === start ? undefined : state)
  }
}

/**
 * The same for what screens show, for as long as one of them does (`useKeptRecord`): a late answer is no
 * part of the next visit. An action that names no record may change them all.
 */
export function keptWhileShown<State>(key: RecordKey, reducer: Reducer<State>) {
  const start = reducer(undefined, { type: '' })
  return (records: Kept<State> = nothing, action: UnknownAction): Kept<State> => {
    const named = readId(action, key)
    if (named !== undefined && recordOpened.match(action)) return keep(records, named, start)
    if (named !== undefined && recordLeft.match(action)) return keep(records, named, undefined)
    return Object.entries(records).reduce(
      (changed, [id, state]) =>
        named === undefined || named === id ? keep(changed, id, reducer(state, action)) : changed,
      records,
    )
  }
}
