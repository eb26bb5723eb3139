import { createAction, type Reducer, type UnknownAction } from '@reduxjs/toolkit'

/** The fields by which a payload names its record. */
export type RecordKey = 'bookingId' | 'externalId' | 'listingId' | '_id'

type Named = Partial<Record<RecordKey, string>>

/** A screen about a record opens. */
export const recordOpened = createAction<Named>('records/opened')
/** A screen about a record is left. */
export const recordLeft = createAction<Named>('records/left')

/** What a slice holds for each record, by the record's id. */
export type Kept<State> = Partial<Record<string, State>>

/** There is nothing else inside: a broken link may name a record "constructor". */
const nothing = Object.create(null)

function keep<Entry>(records: Kept<Entry>, id: string, state: Entry | undefined) {
  if (records[id] === state) return records
  const changed: Kept<Entry> = Object.assign(Object.create(null), records)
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

/** The state of a record, and how many screens show it. */
export type Shown<State> = Partial<Record<string, { state: State; screens: number }>>

/**
 * As `keptById`, but only while a screen shows the record (`useKeptRecord`): a late answer is no part of the
 * next visit. An action that names no record may change them all.
 */
export function keptWhileMounted<State>(key: RecordKey, reducer: Reducer<State>) {
  const start = reducer(undefined, { type: '' })
  return (records: Shown<State> = nothing, action: UnknownAction): Shown<State> => {
    const named = readId(action, key)
    if (named !== undefined && recordOpened.match(action)) {
      const { state, screens } = records[named] ?? { state: start, screens: 0 }
      return keep(records, named, { state, screens: screens + 1 })
    }
    if (named !== undefined && recordLeft.match(action)) {
      const { state, screens } = records[named] ?? { state: start, screens: 0 }
      return keep(records, named, screens > 1 ? { state, screens: screens - 1 } : undefined)
    }
    return Object.entries(records).reduce((changed, [id, shown]) => {
      if (!shown || (named !== undefined && named !== id)) return changed
      const state = reducer(shown.state, action)
      return state === shown.state ? changed : keep(changed, id, { ...shown, state })
    }, records)
  }
}
