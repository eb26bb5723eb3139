import { useStore } from 'react-redux'
import { Navigate } from 'app/navigation/navigationService'
import { selectIsExternalCalSynced } from 'app/screens/HostCalendar/connectCalendarSelectors'
import type { RootState } from 'app/session/rootState'

/** Leads to the outside calendar of the space, or to where one is connected. */
export function useOpenCalendarSync() {
  const store = useStore<RootState>()
  return () =>
    Navigate(selectIsExternalCalSynced(store.getState()) ? 'SyncedCalScreen' : 'ConnectCalScreen')
}
