import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { RequestStatus } from 'app/services/state/requestStatus'
import { FAILURE, IDLE, LOADING, SUCCESS } from 'app/services/values/constants'
import type { EventFaqRecord } from 'app/records/listings/eventFaq/eventFaqRecord'

function replaceUnstored({ unstored }: { unstored: EventFaqRecord }, answers: EventFaqRecord) {
  for (const field in answers) delete unstored[field as keyof EventFaqRecord]
}

/** Asks for the listing of this id, which holds the answers too, once they are stored. */
export const getAnsweredListing = createAction<string>('eventFaq/getAnsweredListing')

/** Every answer is sent as it is given, so closing an editor leaves the record alone. */
export const eventFaqSlice = createSlice({
  name: 'eventFaq',
  initialState: {
    eventFaq: {} as EventFaqRecord,
    /** Of the load. The editors wait for it, as an empty record says that the space offers nothing. */
    status: IDLE as RequestStatus,
    /** Updates without an outcome yet, oldest first: they are sent one after the other. */
    waiting: [] as EventFaqRecord[],
    /** Answers that the host sees and the server has not stored. */
    unstored: {} as EventFaqRecord,
    /** The space whose answers were asked for last. Updates go to it. */
    spaceId: '',
  },
  reducers: {
    getEventFaqRequest(state, { payload }: PayloadAction<string>) {
      if (payload !== state.spaceId) {
        state.eventFaq = {}
        // What was refused for one space must not be sent again to the next.
        state.unstored = {}
        state.waiting = state.waiting.map(() => ({}))
      }
      state.spaceId = payload
      state.status = LOADING
    },
    getEventFaqRequestSuccess(state, { payload }: PayloadAction<EventFaqRecord>) {
      state.eventFaq = payload
      state.unstored = {}
      state.status = SUCCESS
    },
    getEventFaqRequestFailure(state) {
      state.status = FAILURE
    },
    putEventFaqRequest(state, { payload }: PayloadAction<EventFaqRecord>) {
      replaceUnstored(state, payload)
      state.waiting.push(payload)
      state.eventFaq = { ...state.eventFaq, ...payload }
    },
    putEventFaqRequestSuccess(state, _action: PayloadAction<unknown>) {
      state.waiting.shift()
    },
    putEventFaqRequestFailure(state) {
      Object.assign(state.unstored, state.waiting.shift())
      for (const later of state.waiting) replaceUnstored(state, later)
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
