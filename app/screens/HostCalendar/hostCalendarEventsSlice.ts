import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { addDays } from 'date-fns'
import { getDaysDifference } from 'app/i18n/timeUtils'
import { postCalendarEventFailure, type TimeToBlock } from './hostCalendarSlice'

const HOUR = 3_600_000
const HALF_HOUR = HOUR / 2

/** The next hour, until the host chooses another time. Times are milliseconds since 1970. */
function createBlock(now: number) {
  const startDate = Math.ceil(now / HALF_HOUR) * HALF_HOUR
  return {
    startDate,
    endDate: startDate + HOUR,
    allDay: false,
    eventTitle: '',
    errorMessage: '',
  }
}

type Block = ReturnType<typeof createBlock>

/** What ends before it begins could not be sent. */
function keepInOrder(block: Block, end: number) {
  const isLate = block.allDay ? block.endDate < block.startDate : block.endDate <= block.startDate
  if (isLate) block.endDate = end
}

/** The first end that fits the start. */
const getFirstEnd = ({ startDate, allDay }: Block) => (allDay ? startDate : startDate + HOUR)

/** Where a block ends that begins at another time and stays as long as it was. */
const moveEnd = ({ startDate, endDate, allDay }: Block, start: number) =>
  allDay
    ? addDays(start, getDaysDifference(startDate, endDate)).getTime()
    : start + endDate - startDate

const bufferTime = {
  /** Minutes; null until they are loaded. */
  selectedBufferTime: null as number | null,
  isLoading: false,
  isSaving: false,
  saveSuccess: false,
  saveFailure: false,
}

const initialState = {
  blockTime: createBlock(Date.now()),
  /** The last time that could not be blocked. */
  unsentBlock: null as TimeToBlock | null,
  bufferTime,
}

/** The forms with which a host keeps time free. */
export const hostCalendarEventsSlice = createSlice({
  name: 'hostCalendarEvents',
  initialState,
  reducers: {
    setStartDate(state, { payload }: PayloadAction<number>) {
      const end = moveEnd(state.blockTime, payload)
      state.blockTime.startDate = payload
      keepInOrder(state.blockTime, end)
    },
    setEndDate(state, { payload }: PayloadAction<number>) {
      state.blockTime.endDate = payload
      keepInOrder(state.blockTime, getFirstEnd(state.blockTime))
    },
    setEventTitle(state, { payload }: PayloadAction<string>) {
      state.blockTime.eventTitle = payload
    },
    setAllDay(state, { payload }: PayloadAction<boolean>) {
      state.blockTime.allDay = payload
      keepInOrder(state.blockTime, getFirstEnd(state.blockTime))
    },
    setErrorMessage(state, { payload }: PayloadAction<string>) {
      state.blockTime.errorMessage = payload
    },
    /** Whoever tries again finds the time that could not be blocked in this space. */
    openBlockTime: {
      /** `now` is read off the space's clock. */
      prepare: (spaceId: string, now = Date.now()) => ({ payload: { spaceId, now } }),
      reducer(state, { payload }: PayloadAction<{ spaceId: string; now: number }>) {
        state.blockTime = createBlock(payload.now)
        if (!state.unsentBlock) return
        const { spaceId, title: eventTitle, allDay = false, start, end } = state.unsentBlock
        // A quick host has sent it before the spaces were there.
        if (spaceId && spaceId !== payload.spaceId) return
        Object.assign(state.blockTime, { eventTitle, allDay, startDate: start, endDate: end })
        state.unsentBlock = null
      },
    },
    resetCalendarEvents: {
      prepare: () => ({ payload: Date.now() }),
      reducer(state, { payload }: PayloadAction<number>) {
        state.blockTime = createBlock(payload)
      },
    },

    getSpaceBufferTime(state, _action: PayloadAction<{ spaceId: string }>) {
      state.bufferTime.isLoading = true
    },
    getSpaceBufferTimeSuccess(state, { payload }: PayloadAction<number>) {
      state.bufferTime.selectedBufferTime = payload
      state.bufferTime.isLoading = false
    },
    getSpaceBufferTimeFailure(state) {
      state.bufferTime.isLoading = false
    },
    setSelectedBufferTime(state, { payload }: PayloadAction<number>) {
      state.bufferTime.selectedBufferTime = payload
    },
    saveSpaceBufferTime(state) {
      state.bufferTime.isSaving = true
    },
    saveSpaceBufferTimeSuccess(state) {
      state.bufferTime.isSaving = false
      state.bufferTime.saveSuccess = true
    },
    saveSpaceBufferTimeFailure(state) {
      state.bufferTime.isSaving = false
      state.bufferTime.saveFailure = true
    },
    resetBufferTime(state) {
      state.bufferTime = bufferTime
    },
    resetBufferTimeSaveState(state) {
      state.bufferTime.saveSuccess = false
      state.bufferTime.saveFailure = false
    },
  },
  extraReducers: (builder) =>
    builder.addCase(postCalendarEventFailure, (state, { payload }) => {
      state.unsentBlock = payload.block
    }),
})

export const {
  setStartDate,
  setEndDate,
  setEventTitle,
  setAllDay,
  setErrorMessage,
  openBlockTime,
  resetCalendarEvents,
  getSpaceBufferTime,
  getSpaceBufferTimeSuccess,
  getSpaceBufferTimeFailure,
  setSelectedBufferTime,
  saveSpaceBufferTime,
  saveSpaceBufferTimeSuccess,
  saveSpaceBufferTimeFailure,
  resetBufferTime,
  resetBufferTimeSaveState,
} = hostCalendarEventsSlice.actions

export const hostCalendarEventsReducer = hostCalendarEventsSlice.reducer
