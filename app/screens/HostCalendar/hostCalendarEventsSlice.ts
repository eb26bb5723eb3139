import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const bufferTime = {
  /** Minutes; null until they are loaded. */
  selectedBufferTime: null as number | null,
  isLoading: false,
  isSaving: false,
  saveSuccess: false,
  saveFailure: false,
}

const initialState = {
  bufferTime,
}

/** The forms with which a host keeps time free. */
export const hostCalendarEventsSlice = createSlice({
  name: 'hostCalendarEvents',
  initialState,
  reducers: {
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
})

export const {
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
