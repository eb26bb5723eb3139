/*
 * Loads a space's event answers, sends each update as it was given and reads the listing again,
 * taking turns per space. The outcomes go back to the slice, which keeps the updates that are
 * still waiting.
 */
import { call, put } from 'typed-redux-saga'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { readChangedListing } from 'app/screens/EditListing/editedListingWorkers'
import { inTurn } from 'app/services/state/inTurn'
import { worker } from 'app/services/state/worker'
import { getEventFaqApi, putEventFaqApi } from './eventFaqRequests'
import {
  getEventFaqRequestFailure,
  getEventFaqRequestSuccess,
  putEventFaqRequestFailure,
  putEventFaqRequestSuccess,
  type getAnsweredListing,
  type getEventFaqRequest,
  type putEventFaqRequest,
} from './eventFaqSlice'

/** Each load and update of a space waits for the one before: no answer may overtake a later one. */
const queueOf = (spaceId: string) => `eventFaq ${spaceId}`

export const getEventFaqWorker = worker(
  'getEventFaqRequest',
  function* ({ payload: spaceId }: ReturnType<typeof getEventFaqRequest>) {
    const { data } = yield* inTurn(queueOf(spaceId), function* () {
      return yield* call(getEventFaqApi, spaceId)
    })
    yield* put(getEventFaqRequestSuccess({ spaceId, answers: data.data ?? {} }))
  },
  (_message, { payload: spaceId }) => getEventFaqRequestFailure(spaceId),
)

export const putEventFaqWorker = worker(
  'putEventFaqRequest',
  function* ({ payload: { spaceId, answers } }: ReturnType<typeof putEventFaqRequest>) {
    yield* inTurn(queueOf(spaceId), function* () {
      yield* call(putEventFaqApi, spaceId, answers)
    })
    // Names only the space: the slice drops its oldest waiting update, so each request must report
    // exactly one outcome.
    yield* put(putEventFaqRequestSuccess(spaceId))
  },
  (_message, { payload: { spaceId } }) => {
    // The editor goes on showing the answer.
    tellFailure()
    // The slice moves the oldest waiting update to `unstored`, except for fields that a later one
    // replaces. If 'A' fails while 'B' waits for the same field, 'A' isn't kept as unstored.
    return putEventFaqRequestFailure(spaceId)
  },
)

/**
 * Takes its turn behind the updates already queued, so the listing is read after they have ended.
 */
export const getAnsweredListingWorker = worker(
  'getAnsweredListing',
  function* ({ payload: { listingId, spaceId } }: ReturnType<typeof getAnsweredListing>) {
    yield* inTurn(queueOf(spaceId), function* () {
      yield* readChangedListing(listingId)
    })
  },
)
