import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { FAILURE, IDLE, LOADING, SUCCESS } from 'app/basics/constants'
import type { EventFaqRecord } from 'app/records/listings/eventFaq/eventFaqRecord'
import type { EventTopic } from 'app/screens/EditListing/contentKeys'
import type { Edited } from 'app/screens/EditListing/editListingParams'
import type { FormKey } from 'app/services/forms/formTitles'
import type { RequestStatus } from 'app/services/state/requestStatus'

type SpaceAnswers = {
  eventFaq: EventFaqRecord
  /**
   * Of the first load. The editors wait for it, as an empty record says that the space offers nothing. Later ones
   * leave what is shown until they are done.
   */
  status: RequestStatus
}

/** What stands for a space of which nothing was read. */
export const initialAnswers: SpaceAnswers = { eventFaq: {}, status: IDLE }

type AnswersBySpace = Record<string, SpaceAnswers | undefined>

const of = (state: AnswersBySpace, spaceId: string) => (state[spaceId] ??= { ...initialAnswers })

function setUnreadStatus(space: SpaceAnswers, status: RequestStatus) {
  if (space.status !== SUCCESS) space.status = status
}

type Answered = { spaceId: string; answers: EventFaqRecord }

/** The questions that one editor asks about a space. */
export type AskedTopic = { spaceId: string; topic: EventTopic }

export const getAnswersKey = ({ spaceId, topic }: AskedTopic): FormKey =>
  `eventAnswers/${spaceId}/${topic.replace('event_faq_', '')}`

/** Asks for the listing, which holds the answers too, once they are stored. */
export const getAnsweredListing = createAction<Edited>('eventFaq/getAnsweredListing')

/** Stores what was answered since the last time. */
export const putEventFaqRequest = createAction<AskedTopic>('eventFaq/putEventFaqRequest')

/** What hosts say of each space. Every answer is sent as it is given. */
export const eventFaqSlice = createSlice({
  name: 'eventFaq',
  initialState: {} as AnswersBySpace,
  reducers: {
    getEventFaqRequest(state, { payload: spaceId }: PayloadAction<string>) {
      setUnreadStatus(of(state, spaceId), LOADING)
    },
    getEventFaqRequestSuccess(state, { payload }: PayloadAction<Answered>) {
      state[payload.spaceId] = { eventFaq: payload.answers, status: SUCCESS }
    },
    getEventFaqRequestFailure(state, { payload: spaceId }: PayloadAction<string>) {
      setUnreadStatus(of(state, spaceId), FAILURE)
    },
    putEventFaqRequestSuccess(state, { payload }: PayloadAction<Answered>) {
      const space = of(state, payload.spaceId)
      space.eventFaq = { ...space.eventFaq, ...payload.answers }
    },
  },
})

export const {
  getEventFaqRequest,
  getEventFaqRequestSuccess,
  getEventFaqRequestFailure,
  putEventFaqRequestSuccess,
} = eventFaqSlice.actions
