import { useStore } from 'react-redux'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectEndedSessions } from './authSelectors'

/** For work that may end after its user has signed out: whether that user is still there. */
export function useIsSessionOpen() {
  const { getState } = useStore<RootState>()
  const session = useAppSelector(selectEndedSessions)
  return () => selectEndedSessions(getState()) === session
}
