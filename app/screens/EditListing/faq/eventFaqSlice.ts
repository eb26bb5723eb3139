import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { EventFaqRecord } from 'app/records/listings/eventFaq/eventFaqRecord'
import type { Edited } from 'app/screens/EditListing/editListingParams'
import type { RequestStatus } from 'app/services/state/requestStatus'
import { FAILURE, IDLE, LOADING, SUCCESS } from 'app/services/values/constants'

type SpaceAnswers = {
  eventFaq: EventFaqRecord
  /** Of the load. The editors wait for it, as an empty record says that the space offers nothing. */
  status: RequestStatus
  /** Updates without an outcome yet, oldest first: they are sent one after the other. */
  waiting: EventFaqRecord[]
  /** Answers that the host sees and the server has not stored. */
  unstored: EventFaqRecord
}

/** What stands for a space of which nothing was read. */
export const unreadAnswers: SpaceAnswers = { eventFaq: {}, status: IDLE, waiting: [], unstored: {} }

type AnswersBySpace = Record<string, SpaceAnswers | undefined>

const of = (state: AnswersBySpace, spaceId: string) =>
  (state[spaceId] ??= { ...unreadAnswers, waiting: [], unstored: {} })

function replaceUnstored({ unstored }: SpaceAnswers, answers: EventFaqRecord) {
  for (const field in answers) delete unstored[field as keyof EventFaqRecord]
}

type Answered = { spaceId: string; answers: EventFaqRecord }

/** Asks for the listing, which holds the answers too, once they are stored. */
export const getAnsweredListing = createAction<Edited>('eventFaq/getAnsweredListing')

/** What hosts say of each space. Every answer is sent as it is given. */
export const eventFaqSlice = createSlice({
  name: 'eventFaq',
  initialState: {} as AnswersBySpace,
  reducers: {
    getEventFaqRequest(state, { payload: spaceId }: PayloadAction<string>) {
      of(state, spaceId).status = LOADING
    },
    getEventFaqRequestSuccess(state, { payload }: PayloadAction<Answered>) {
      const space = of(state, payload.spaceId)
      space.eventFaq = payload.answers
      space.unstored = {}
      space.status = SUCCESS
    },
    getEventFaqRequestFailure(state, { payload: spaceId }: PayloadAction<string>) {
      of(state, spaceId).status = FAILURE
    },
    putEventFaqRequest(state, { payload: { spaceId, answers } }: PayloadAction<Answered>) {
      const space = of(state, spaceId)
      replaceUnstored(space, answers)
      space.waiting.push(answers)
      space.eventFaq = { ...space.eventFaq, ...answers }
    },
    putEventFaqRequestSuccess(state, { payload: spaceId }: PayloadAction<string>) {
      of(state, spaceId).waiting.shift()
    },
    putEventFaqRequestFailure(state, { payload: spaceId }: PayloadAction<string>) {
      const space = of(state, spaceId)
      Object.assign(space.unstored, space.waiting.shift())
      for (const later of space.waiting) replaceUnstored(space, later)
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
} = eventFaqSlice.actions
