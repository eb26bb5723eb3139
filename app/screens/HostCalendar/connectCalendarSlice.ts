import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { CalendarSyncType, CronofyCalendar, SyncedCalendar } from './syncedCalendar'

const flow = {
  calendarSyncType: null as CalendarSyncType | null,
  cronofyCals: [] as CronofyCalendar[],
  isSyncingCal: false,
  isDisconnectingCal: false,
  isRefreshing: false,
}

const initialState = {
  ...flow,
  selectedSpaceId: null as string | null,
  syncedCalendar: null as SyncedCalendar | null,
  nuxViewed: false,
}

/** The calendar of one space is never shown as that of another. */
function selectSpace(state: typeof initialState, spaceId: string | null) {
  if (spaceId !== state.selectedSpaceId) state.syncedCalendar = null
  state.selectedSpaceId = spaceId
}

/** The connection of a space to an outside calendar. */
export const connectCalendarSlice = createSlice({
  name: 'connectCalendar',
  initialState,
  reducers: {
    setCalendarSyncType(state, { payload }: PayloadAction<CalendarSyncType | null>) {
      state.calendarSyncType = payload
    },
    setCronofyCals(state, { payload }: PayloadAction<CronofyCalendar[]>) {
      state.cronofyCals = payload
    },
    setIsDisconnectingCal(state, { payload }: PayloadAction<boolean>) {
      state.isDisconnectingCal = payload
    },
    setIsSyncingCal(state, { payload }: PayloadAction<boolean>) {
      state.isSyncingCal = payload
    },
    setSelectedSpaceId(state, { payload }: PayloadAction<string | null>) {
      selectSpace(state, payload)
    },
    setSyncedCalendar(state, { payload }: PayloadAction<SyncedCalendar | null>) {
      state.syncedCalendar = payload
    },
    setIsRefreshing(state, { payload }: PayloadAction<boolean>) {
      state.isRefreshing = payload
    },
    setNuxViewed(state) {
      state.nuxViewed = true
    },
    fetchCronofyLink() {},
    fetchedSyncedCalData(state, { payload }: PayloadAction<{ spaceId: string }>) {
      selectSpace(state, payload.spaceId)
    },
    initCalSelection(state, { payload }: PayloadAction<{ spaceId: string; authCode: string }>) {
      selectSpace(state, payload.spaceId)
      // Those of another account.
      state.cronofyCals = []
    },
    syncCalendar(state, _action: PayloadAction<{ selectedCalId: string }>) {
      state.isSyncingCal = true
    },
    disconnectSyncedCal(state) {
      state.isDisconnectingCal = true
    },
    startCalendarRefreshPolling(state) {
      state.isRefreshing = true
    },
    stopCalendarRefreshPolling(state) {
      state.isRefreshing = false
    },
    syncIcsCalendar(state, _action: PayloadAction<{ icsUrl: string; calendarName: string }>) {
      state.isSyncingCal = true
    },
    clearTempStates(state) {
      Object.assign(state, flow)
    },
  },
})

export const {
  setCalendarSyncType,
  setCronofyCals,
  setIsDisconnectingCal,
  setIsSyncingCal,
  setSelectedSpaceId,
  setSyncedCalendar,
  setIsRefreshing,
  setNuxViewed,
  fetchCronofyLink,
  fetchedSyncedCalData,
  initCalSelection,
  syncCalendar,
  disconnectSyncedCal,
  startCalendarRefreshPolling,
  stopCalendarRefreshPolling,
  syncIcsCalendar,
  clearTempStates,
} = connectCalendarSlice.actions

export const connectCalendarReducer = connectCalendarSlice.reducer
