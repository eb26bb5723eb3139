import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { RequestStatus } from 'app/services/state/requestStatus'
import { FAILURE, IDLE, LOADING, SUCCESS } from 'app/services/values/constants'
import type { EventFaqRecord } from './eventFaqRecord'

/** Every answer is sent as it is given, so closing an editor leaves the record alone. */
export const eventFaqSlice = createSlice({
  name: 'eventFaq',
  initialState: {
    eventFaq: {} as EventFaqRecord,
    /** Of the load. The editors wait for it, as an empty record says that the space offers nothing. */
    status: IDLE as RequestStatus,
    isSubmitting: false,
    /** The space whose answers were asked for last. Updates go to it. */
    spaceId: '',
  },
  reducers: {
    getEventFaqRequest(state, { payload }: PayloadAction<string>) {
      if (payload !== state.spaceId) state.eventFaq = {}
      state.spaceId = payload
      state.status = LOADING
    },
    getEventFaqRequestSuccess(state, { payload }: PayloadAction<EventFaqRecord>) {
      state.eventFaq = payload
      state.status = SUCCESS
    },
    getEventFaqRequestFailure(state) {
      state.status = FAILURE
    },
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
      state.status = IDLE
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
