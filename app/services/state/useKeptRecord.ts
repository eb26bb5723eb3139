import { useLayoutEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { recordLeft, recordOpened, type RecordKey } from './keptById'

/**
 * Keeps what belongs to a record while the component is there. The id may be empty until another record
 * names it.
 */
export function useKeptRecord(key: RecordKey, id: string) {
  const dispatch = useDispatch()
  // The end of a session takes away what a screen goes on to show.
  const sessions = useSelector(
    (state: { auth?: { endedSessions: number } }) => state.auth?.endedSessions,
  )
  // Before any component that is drawn with it asks for something.
  useLayoutEffect(() => {
    if (!id) return
    dispatch(recordOpened({ [key]: id }))
    return () => void dispatch(recordLeft({ [key]: id }))
  }, [dispatch, key, id, sessions])
}
