import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { startWorker } from 'app/services/state/requestReducers'

const bufferTime = {
  /** Minutes; null until they are loaded. */
  selectedBufferTime: null as number | null,
  isLoading: false,
}

type SpacePayload = { spaceId: string }

/** How long a space stays free around its bookings. */
const hostCalendarEventsSlice = createSlice({
  name: 'hostCalendarEvents',
  initialState: { bufferTime },
  reducers: {
    /** Resets the state on each visit, not on unmount: the previous screen may still be closing. */
    getSpaceBufferTime(state, _action: PayloadAction<SpacePayload>) {
      state.bufferTime = { ...bufferTime, isLoading: true }
    },
    getSpaceBufferTimeSuccess(state, { payload }: PayloadAction<number>) {
      state.bufferTime.selectedBufferTime = payload
      state.bufferTime.isLoading = false
    },
    getSpaceBufferTimeFailure(state) {
      state.bufferTime.isLoading = false
    },
    saveSpaceBufferTime: startWorker<SpacePayload & { minutes: number }>(),
  },
})

export const {
  getSpaceBufferTime,
  getSpaceBufferTimeSuccess,
  getSpaceBufferTimeFailure,
  saveSpaceBufferTime,
} = hostCalendarEventsSlice.actions

export const hostCalendarEventsReducer = hostCalendarEventsSlice.reducer
