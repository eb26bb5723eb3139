import { useStore } from 'react-redux'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectEndedSessions } from './authSelectors'

/** For asynchronous work: returns a function that says whether the session in which it began is still open. */
export function useIsSessionOpen() {
  const { getState } = useStore<RootState>()
  const endedSessions = useAppSelector(selectEndedSessions)
  return () => selectEndedSessions(getState()) === endedSessions
}
