import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { startWorker } from 'app/services/state/requestReducers'

const bufferTime = {
  /** Minutes; null until they are loaded. */
  selectedBufferTime: null as number | null,
  isLoading: false,
}

type OfSpace = { spaceId: string }

/** How long a space stays free around its bookings. */
const hostCalendarEventsSlice = createSlice({
  name: 'hostCalendarEvents',
  initialState: { bufferTime },
  reducers: {
    /** Each visit starts afresh. The one before may still be sliding away. */
    getSpaceBufferTime(state, _action: PayloadAction<OfSpace>) {
      state.bufferTime = { ...bufferTime, isLoading: true }
    },
    getSpaceBufferTimeSuccess(state, { payload }: PayloadAction<number>) {
      state.bufferTime.selectedBufferTime = payload
      state.bufferTime.isLoading = false
    },
    getSpaceBufferTimeFailure(state) {
      state.bufferTime.isLoading = false
    },
    saveSpaceBufferTime: startWorker<OfSpace & { minutes: number }>(),
  },
})

export const {
  getSpaceBufferTime,
  getSpaceBufferTimeSuccess,
  getSpaceBufferTimeFailure,
  saveSpaceBufferTime,
} = hostCalendarEventsSlice.actions

export const hostCalendarEventsReducer = hostCalendarEventsSlice.reducer
