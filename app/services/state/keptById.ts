import { createAction, type Reducer, type UnknownAction } from '@reduxjs/toolkit'

/** Normalised state: the fields in which the payload of an action may contain the id of a record. */
export type RecordKey = 'bookingId' | 'externalId' | 'listingId' | '_id'

type RecordPayload = Partial<Record<RecordKey, string>>

/** A screen about a record opens. */
export const recordOpened = createAction<RecordPayload>('records/opened')
/** A screen about a record closes. */
export const recordClosed = createAction<RecordPayload>('records/closed')

/** The state of a slice for each record, by its id. */
export type Kept<State> = Partial<Record<string, State>>

/** Without a prototype: the id in a broken link may be "constructor". */
const noRecords = Object.create(null)

function setEntry<Entry>(records: Kept<Entry>, id: string, state: Entry | undefined) {
  if (records[id] === state) return records
  const changed: Kept<Entry> = Object.assign(Object.create(null), records)
  if (state === undefined) delete changed[id]
  else changed[id] = state
  return changed
}

const readId = ({ payload }: UnknownAction, key: RecordKey) =>
  (payload as RecordPayload | null | undefined)?.[key]

/**
 * Keeps the state of a slice separately for each record. An action changes the record whose id its payload contains
 * under `key`; in development, one without it is logged as an error. A record that is back at the initial state is
 * deleted.
 */
export function keptById<State>(key: RecordKey, reducer: Reducer<State>) {
  const initialState = reducer(undefined, { type: '' })
  return (records: Kept<State> = noRecords, action: UnknownAction): Kept<State> => {
    const id = readId(action, key)
    if (id === undefined) {
      if (__DEV__ && reducer(initialState, action) !== initialState)
        console.error(`${action.type} has no effect: its payload has no ${key}.`)
      return records
    }
    const state = reducer(records[id] ?? initialState, action)
    return setEntry(records, id, state === initialState ? undefined : state)
  }
}

/** The state of a record, and how many screens show it. */
export type KeptWhileMounted<State> = Partial<Record<string, { state: State; screens: number }>>

/**
 * Like `keptById`, but only while a screen shows the record (`useKeptRecord`): a stale response can't reach the next
 * visit. An action without an id goes to all records.
 */
export function keptWhileMounted<State>(key: RecordKey, reducer: Reducer<State>) {
  const initialState = reducer(undefined, { type: '' })
  return (
    records: KeptWhileMounted<State> = noRecords,
    action: UnknownAction,
  ): KeptWhileMounted<State> => {
    const targetId = readId(action, key)
    if (targetId !== undefined && recordOpened.match(action)) {
      const { state, screens } = records[targetId] ?? { state: initialState, screens: 0 }
      return setEntry(records, targetId, { state, screens: screens + 1 })
    }
    if (targetId !== undefined && recordClosed.match(action)) {
      const { state, screens } = records[targetId] ?? { state: initialState, screens: 0 }
      return setEntry(records, targetId, screens > 1 ? { state, screens: screens - 1 } : undefined)
    }
    return Object.entries(records).reduce((changed, [id, shown]) => {
      if (!shown || (targetId !== undefined && targetId !== id)) return changed
      const state = reducer(shown.state, action)
      return state === shown.state ? changed : setEntry(changed, id, { ...shown, state })
    }, records)
  }
}
