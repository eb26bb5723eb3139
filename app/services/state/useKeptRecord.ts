import { useLayoutEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { recordClosed, recordOpened, type RecordKey } from './keptById'

/**
 * Keeps the state of a record (`keptWhileMounted`) while the component is mounted. The id may be empty until another
 * record that contains it has loaded.
 */
export function useKeptRecord(key: RecordKey, id: string) {
  const dispatch = useDispatch()
  // The end of a session deletes the state of screens that stay open. They register again then.
  const sessions = useSelector(
    (state: { auth?: { endedSessions: number } }) => state.auth?.endedSessions,
  )
  // A layout effect runs before the effects in which components of the same render load their data.
  useLayoutEffect(() => {
    if (!id) return
    dispatch(recordOpened({ [key]: id }))
    return () => void dispatch(recordClosed({ [key]: id }))
  }, [dispatch, key, id, sessions])
}
