import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { FAILURE, IDLE, LOADING, SUCCESS } from 'app/basics/constants'
import type { EventFaqRecord } from 'app/records/listings/eventFaq/eventFaqRecord'
import type { EventTopic } from 'app/screens/EditListing/contentKeys'
import type { EditedIds } from 'app/screens/EditListing/editListingParams'
import type { FormKey } from 'app/services/forms/formTitles'
import type { RequestStatus } from 'app/services/state/requestStatus'

type SpaceAnswers = {
  eventFaq: EventFaqRecord
  /**
   * The status of the first load. The editors wait for it, since an empty record means that the space offers nothing.
   * Refetches run in the background: they don't change it, and the answers stay until new ones arrive.
   */
  status: RequestStatus
}

export const initialAnswers: SpaceAnswers = { eventFaq: {}, status: IDLE }

type AnswersBySpace = Record<string, SpaceAnswers | undefined>

const getOrCreate = (state: AnswersBySpace, spaceId: string) =>
  (state[spaceId] ??= { ...initialAnswers })

function setFirstLoadStatus(space: SpaceAnswers, status: RequestStatus) {
  if (space.status !== SUCCESS) space.status = status
}

type AnswersPayload = { spaceId: string; answers: EventFaqRecord }

/** The topic of an editor, and the space that the answers are about. */
export type SpaceTopic = { spaceId: string; topic: EventTopic }

export const getAnswersKey = ({ spaceId, topic }: SpaceTopic): FormKey =>
  `eventAnswers/${spaceId}/${topic.replace('event_faq_', '')}`

/** Refetches the listing, which also contains the answers, once the pending ones are saved. */
export const getAnsweredListing = createAction<EditedIds>('eventFaq/getAnsweredListing')

/**
 * Saves the answers that have changed since the last save. `restored` was switched on again: it has its previous answer,
 * unless another device has written a new one meanwhile.
 */
export const putEventFaqRequest = createAction<SpaceTopic & { restored?: keyof EventFaqRecord }>(
  'eventFaq/putEventFaqRequest',
)

/** The answers of hosts about events, by space. Their editors save them automatically. */
export const eventFaqSlice = createSlice({
  name: 'eventFaq',
  initialState: {} as AnswersBySpace,
  reducers: {
    getEventFaqRequest(state, { payload: spaceId }: PayloadAction<string>) {
      setFirstLoadStatus(getOrCreate(state, spaceId), LOADING)
    },
    getEventFaqRequestSuccess(state, { payload }: PayloadAction<AnswersPayload>) {
      state[payload.spaceId] = { eventFaq: payload.answers, status: SUCCESS }
    },
    getEventFaqRequestFailure(state, { payload: spaceId }: PayloadAction<string>) {
      setFirstLoadStatus(getOrCreate(state, spaceId), FAILURE)
    },
    putEventFaqRequestSuccess(state, { payload }: PayloadAction<AnswersPayload>) {
      const space = getOrCreate(state, payload.spaceId)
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
