import { useStore } from 'react-redux'
import { Navigate } from 'app/navigation/navigationService'
import { selectIsExternalCalSynced } from 'app/screens/HostCalendar/connectCalendarSelectors'
import type { RootState } from 'app/session/rootState'

/** Opens the connected external calendar, or the screen that connects one. */
export function useOpenCalendarSync() {
  const store = useStore<RootState>()
  return () =>
    Navigate(selectIsExternalCalSynced(store.getState()) ? 'SyncedCalScreen' : 'ConnectCalScreen')
}
