/*
 * Reads the state of the calendar connection. Two spaces matter here and can differ: the one being
 * connected, which the host may have selected separately, and the one that the calendar shows, by
 * which the synced calendar is looked up.
 */
import type { RootState } from 'app/session/rootState'
import { selectChosenSpace } from './hostCalendarSelectors'
import { isSynced } from './syncedCalendar'

/** The space that is being connected. */
export const selectSpaceId = (state: RootState) =>
  state.connectCalendar.selectedSpaceId || selectChosenSpace(state)
export const selectCalSyncType = (state: RootState) => state.connectCalendar.calendarSyncType
export const selectCronofyCals = (state: RootState) => state.connectCalendar.cronofyCals
export const selectIsSyncingCal = (state: RootState) => state.connectCalendar.isSyncingCal
export const selectIsDisconnectingCal = (state: RootState) =>
  state.connectCalendar.isDisconnectingCal
/** The external calendar of the space that is shown; undefined if unknown. */
export const selectSyncedCalendar = (state: RootState) =>
  state.connectCalendar.syncedCalendars[selectChosenSpace(state)]
export const selectIsRefreshing = (state: RootState) => state.connectCalendar.isRefreshing
export const selectNuxViewed = (state: RootState) => state.connectCalendar.nuxViewed

/**
 * An unknown calendar counts as not synced, so false doesn't prove that the space has no
 * connection.
 */
export function selectIsExternalCalSynced(state: RootState) {
  const calendar = selectSyncedCalendar(state)
  return calendar !== undefined && isSynced(calendar)
}
