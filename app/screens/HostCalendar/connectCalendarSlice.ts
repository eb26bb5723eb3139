import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { startWorker } from 'app/services/state/requestReducers'
import { postChoseSpace } from './hostCalendarSlice'
import type { CalendarSyncType, CronofyCalendar, SyncedCalendar } from './syncedCalendar'

const initialFlow = {
  calendarSyncType: null as CalendarSyncType | null,
  cronofyCals: [] as CronofyCalendar[],
  isSyncingCal: false,
  isDisconnectingCal: false,
  isRefreshing: false,
}

const initialState = {
  ...initialFlow,
  /** The space to connect. */
  selectedSpaceId: null as string | null,
  /** The space that the calendar showed when the host last started a connection. Null after switching spaces. */
  shownSpaceId: null as string | null,
  /** By space id. */
  syncedCalendars: {} as Record<string, SyncedCalendar | undefined>,
  nuxViewed: false,
}

type SpacePayload = { spaceId: string }

/** The connection of a space to an external calendar. */
const connectCalendarSlice = createSlice({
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
    /** Keeps the space that the host has selected as long as the calendar shows the same one. */
    beginConnection(state, { payload: { spaceId } }: PayloadAction<SpacePayload>) {
      if (state.shownSpaceId !== spaceId) state.selectedSpaceId = spaceId
      state.shownSpaceId = spaceId
    },
    setSelectedSpaceId(state, { payload }: PayloadAction<string | null>) {
      state.selectedSpaceId = payload
    },
    setSyncedCalendar(
      state,
      { payload }: PayloadAction<SpacePayload & { calendar?: SyncedCalendar }>,
    ) {
      state.syncedCalendars[payload.spaceId] = payload.calendar
    },
    setIsRefreshing(state, { payload }: PayloadAction<boolean>) {
      state.isRefreshing = payload
    },
    setNuxViewed(state) {
      state.nuxViewed = true
    },
    fetchCronofyLink: startWorker<SpacePayload>(),
    fetchedSyncedCalData: startWorker<SpacePayload>(),
    initCalSelection(state, _action: PayloadAction<SpacePayload & { authCode: string }>) {
      // The previous calendars may belong to another account.
      state.cronofyCals = []
    },
    syncCalendar(state, _action: PayloadAction<SpacePayload & { selectedCalId: string }>) {
      state.isSyncingCal = true
    },
    disconnectSyncedCal(state, _action: PayloadAction<SpacePayload>) {
      state.isDisconnectingCal = true
    },
    startCalendarRefreshPolling(state, _action: PayloadAction<SpacePayload>) {
      state.isRefreshing = true
    },
    stopCalendarRefreshPolling(state) {
      state.isRefreshing = false
    },
    syncIcsCalendar: startWorker<SpacePayload & { icsUrl: string; calendarName: string }>(),
    clearTempStates(state) {
      Object.assign(state, initialFlow)
    },
  },
  extraReducers: (builder) =>
    // `selectedSpaceId` stays: a connection that is open above the calendar keeps its own space.
    builder.addCase(postChoseSpace, (state) => {
      state.shownSpaceId = null
    }),
})

export const {
  setCalendarSyncType,
  setCronofyCals,
  setIsDisconnectingCal,
  setIsSyncingCal,
  beginConnection,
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
