import type { Store } from '@reduxjs/toolkit'
import { useLayoutEffect } from 'react'
import { useSelector, useStore } from 'react-redux'
import { recordLeft, recordOpened, type RecordKey } from './keptById'

/** How many components show a record, for each store. */
const shown = new WeakMap<Store, Map<string, number>>()

function change(store: Store, record: string, by: 1 | -1) {
  const counts = shown.get(store) ?? new Map<string, number>()
  shown.set(store, counts)
  const count = (counts.get(record) ?? 0) + by
  if (count) counts.set(record, count)
  else counts.delete(record)
  return count
}

/**
 * Keeps what belongs to a record while the component is there. The id may be empty until another record
 * names it.
 */
export function useKeptRecord(key: RecordKey, id: string) {
  const store = useStore()
  // The end of a session takes away what a screen goes on to show.
  const sessions = useSelector(
    (state: { auth?: { endedSessions: number } }) => state.auth?.endedSessions,
  )
  // Before any component that is drawn with it asks for something.
  useLayoutEffect(() => {
    if (!id) return
    const record = `${key}/${id}`
    if (change(store, record, 1) === 1) store.dispatch(recordOpened({ [key]: id }))
    return () => {
      if (change(store, record, -1) === 0) store.dispatch(recordLeft({ [key]: id }))
    }
  }, [store, key, id, sessions])
}
