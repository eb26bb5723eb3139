import { createAction, type Reducer, type UnknownAction } from '@reduxjs/toolkit'

/** The fields by which a payload names its record. */
export type RecordKey = 'bookingId' | 'externalId' | 'listingId' | 'spaceId'

type Named = Partial<Record<RecordKey, string>>

/** The first screen about a record opens. */
export const recordOpened = createAction<Named>('records/opened')
/** The last screen about a record is left. */
export const recordLeft = createAction<Named>('records/left')

/** What a slice holds for each record, by the record's id. */
export type Kept<State> = Partial<Record<string, State>>

/** There is nothing else inside: a broken link may name a record "constructor". */
const nothing = Object.create(null)

/**
 * Keeps the state of a slice for each record by itself. An action changes that of the record which its
 * payload names under `key`, and every one when it names none. It begins anew with the first screen about
 * the record, and is forgotten with the last (`useKeptRecord`).
 */
export function keptById<State>(key: RecordKey, reducer: Reducer<State>) {
  const start = reducer(undefined, { type: '' })

  function change(records: Kept<State>, id: string, action: UnknownAction) {
    const isNew = recordOpened.match(action) || recordLeft.match(action)
    const former = records[id] ?? start
    const next = isNew ? start : reducer(former, action)
    if (next === former) return records
    const changed: Kept<State> = Object.assign(Object.create(null), records)
    if (next === start) delete changed[id]
    else changed[id] = next
    return changed
  }

  return (records: Kept<State> = nothing, action: UnknownAction): Kept<State> => {
    const id = (action.payload as Named | null | undefined)?.[key]
    const ids = id === undefined ? Object.keys(records) : [id]
    return ids.reduce((held, each) => change(held, each, action), records)
  }
}
