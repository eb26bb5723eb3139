import { call, put, select } from 'typed-redux-saga'
import { readChangedListing } from 'app/screens/EditListing/editedListingWorkers'
import { selectForm } from 'app/services/forms/formsSlice'
import { formWorker } from 'app/services/forms/formWorker'
import { inTurn } from 'app/services/state/inTurn'
import { quietWorker } from 'app/services/state/worker'
import { getEventFaqApi, putEventFaqApi } from './eventFaqRequests'
import {
  getAnswersKey,
  getEventFaqRequestFailure,
  getEventFaqRequestSuccess,
  putEventFaqRequestSuccess,
  type getAnsweredListing,
  type getEventFaqRequest,
  type putEventFaqRequest,
} from './eventFaqSlice'

/** Each load and update of a space waits for the one before: no answer may overtake a later one. */
const queueOf = (spaceId: string) => `eventFaq ${spaceId}`

export const getEventFaqWorker = quietWorker(
  'getEventFaqRequest',
  function* ({ payload: spaceId }: ReturnType<typeof getEventFaqRequest>) {
    const { data } = yield* inTurn(queueOf(spaceId), function* () {
      return yield* call(getEventFaqApi, spaceId)
    })
    yield* put(getEventFaqRequestSuccess({ spaceId, answers: data.data ?? {} }))
  },
  (_message, { payload: spaceId }) => getEventFaqRequestFailure(spaceId),
)

export const putEventFaqWorker = formWorker(
  'putEventFaqRequest',
  ({ payload }: ReturnType<typeof putEventFaqRequest>) => getAnswersKey(payload),
  function* ({ payload }) {
    const { spaceId } = payload
    const { words: answers } = yield* select(selectForm, getAnswersKey(payload))
    // An earlier one may have stored them all.
    if (Object.keys(answers).length === 0) return
    yield* inTurn(queueOf(spaceId), function* () {
      yield* call(putEventFaqApi, spaceId, answers)
    })
    yield* put(putEventFaqRequestSuccess({ spaceId, answers }))
  },
)

export const getAnsweredListingWorker = quietWorker(
  'getAnsweredListing',
  function* ({ payload: { listingId, spaceId } }: ReturnType<typeof getAnsweredListing>) {
    yield* inTurn(queueOf(spaceId), function* () {
      yield* readChangedListing(listingId)
    })
  },
)
