import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { EventFaqRecord } from './eventFaqRecord'

/** Every answer is sent as it is given, so closing an editor leaves the record alone. */
export const eventFaqSlice = createSlice({
  name: 'eventFaq',
  initialState: {
    eventFaq: {} as EventFaqRecord,
    isSubmitting: false,
    /** The space whose answers were asked for last. Updates go to it. */
    spaceId: '',
  },
  reducers: {
    getEventFaqRequest(state, { payload }: PayloadAction<string>) {
      state.spaceId = payload
    },
    getEventFaqRequestSuccess(state, { payload }: PayloadAction<EventFaqRecord>) {
      state.eventFaq = payload
    },
    getEventFaqRequestFailure() {},
    putEventFaqRequest(state, { payload }: PayloadAction<EventFaqRecord>) {
      state.isSubmitting = true
      state.eventFaq = { ...state.eventFaq, ...payload }
    },
    putEventFaqRequestSuccess(state, _action: PayloadAction<unknown>) {
      state.isSubmitting = false
    },
    putEventFaqRequestFailure(state) {
      state.isSubmitting = false
    },
    clearEventFaqFields(state) {
      state.eventFaq = {}
    },
  },
})

export const {
  getEventFaqRequest,
  getEventFaqRequestSuccess,
  getEventFaqRequestFailure,
  putEventFaqRequest,
  putEventFaqRequestSuccess,
  putEventFaqRequestFailure,
  clearEventFaqFields,
} = eventFaqSlice.actions
