import { call, put, select } from 'typed-redux-saga'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { selectEventFaqSpaceId } from 'app/screens/EditListing/editListingSelectors'
import { selectActiveListingId } from 'app/records/listings/listingSelectors'
import { getListing } from 'app/records/listings/listingsSlice'
import { inTurn } from 'app/services/state/inTurn'
import { worker } from 'app/services/state/worker'
import { getEventFaqApi, putEventFaqApi } from './eventFaqRequests'
import {
  getEventFaqRequest,
  getEventFaqRequestFailure,
  getEventFaqRequestSuccess,
  putEventFaqRequestFailure,
  putEventFaqRequestSuccess,
  type clearEventFaqFields,
  type getAnsweredListing,
  type putEventFaqRequest,
} from './eventFaqSlice'

/** Each load and update waits for the one before: no answer may overtake a later one. */
const QUEUE = 'eventFaq'

type Opened = ReturnType<typeof getEventFaqRequest | typeof clearEventFaqFields>

/** Whoever leaves a listing must not find its answers at the next one. */
export const getEventFaqWorker = worker(
  'getEventFaqRequest',
  function* (action: Opened) {
    if (!getEventFaqRequest.match(action)) return
    const { data } = yield* inTurn(QUEUE, function* () {
      return yield* call(getEventFaqApi, action.payload)
    })
    yield* put(getEventFaqRequestSuccess(data.data ?? {}))
  },
  () => getEventFaqRequestFailure(),
)

export const putEventFaqWorker = worker(
  'putEventFaqRequest',
  function* ({ payload }: ReturnType<typeof putEventFaqRequest>) {
    const spaceId = yield* select(selectEventFaqSpaceId)
    const { data } = yield* inTurn(QUEUE, function* () {
      return yield* call(putEventFaqApi, spaceId, payload)
    })
    yield* put(putEventFaqRequestSuccess(data))
  },
  () => {
    // The editor goes on showing the answer.
    tellFailure()
    return putEventFaqRequestFailure()
  },
)

export const getAnsweredListingWorker = worker(
  'getAnsweredListing',
  function* ({ payload: listingId }: ReturnType<typeof getAnsweredListing>) {
    const openId = yield* inTurn(QUEUE, function* () {
      return yield* select(selectActiveListingId)
    })
    if (openId === listingId) yield* put(getListing({ listingId }))
  },
)
