import type { RootState } from 'app/session/rootState'
import { CalendarSyncStatus } from './syncedCalendar'

export const selectSpaceId = (state: RootState) => state.connectCalendar.selectedSpaceId
export const selectCalSyncType = (state: RootState) => state.connectCalendar.calendarSyncType
export const selectCronofyCals = (state: RootState) => state.connectCalendar.cronofyCals
export const selectIsSyncingCal = (state: RootState) => state.connectCalendar.isSyncingCal
export const selectIsDisconnectingCal = (state: RootState) =>
  state.connectCalendar.isDisconnectingCal
/** That of the chosen space, as far as it is known. */
export const selectSyncedCalendar = (state: RootState) =>
  state.connectCalendar.syncedCalendars[selectSpaceId(state) ?? '']
export const selectIsRefreshing = (state: RootState) => state.connectCalendar.isRefreshing
export const selectNuxViewed = (state: RootState) => state.connectCalendar.nuxViewed

export function selectIsExternalCalSynced(state: RootState) {
  const status = selectSyncedCalendar(state)?.syncStatus
  return status === CalendarSyncStatus.CONNECTED || status === CalendarSyncStatus.SYNCING
}
