/*
 * Loads a space's event answers, saves the host's changes to them and refetches the listing, all
 * through one queue per space. A save calls `rebase` only when its turn comes, reads the stored
 * answers if it has to merge, sends just the changed fields and reports them to the slice before
 * its turn ends. The refetch takes its turn too, so it starts after the saves queued before it.
 */
import { call, put, select } from 'typed-redux-saga'
import { isEqual } from 'app/basics/isEqual'
import { isPlainObject } from 'app/basics/isPlainObject'
import type { EventFaqRecord } from 'app/records/listings/eventFaq/eventFaqRecord'
import { refetchListing } from 'app/screens/EditListing/editedListingWorkers'
import { selectEventFaq } from 'app/screens/EditListing/editListingSelectors'
import { selectForm } from 'app/services/forms/formsSlice'
import { changeWorker } from 'app/services/forms/formWorker'
import { inQueue } from 'app/services/state/inQueue'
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

/** The requests about a space run in a queue: updates arrive in order, and no stale response replaces a newer one. */
const queueOf = (spaceId: string) => `eventFaq ${spaceId}`

export const getEventFaqWorker = quietWorker(
  'getEventFaqRequest',
  function* ({ payload: spaceId }: ReturnType<typeof getEventFaqRequest>) {
    const { data } = yield* inQueue(queueOf(spaceId), function* () {
      return yield* call(getEventFaqApi, spaceId)
    })
    yield* put(getEventFaqRequestSuccess({ spaceId, answers: data.data ?? {} }))
  },
  (_message, { payload: spaceId }) => getEventFaqRequestFailure(spaceId),
)

export const putEventFaqWorker = changeWorker(
  'putEventFaqRequest',
  ({ payload }: ReturnType<typeof putEventFaqRequest>) => getAnswersKey(payload),
  function* ({ payload }, rebase) {
    const { spaceId, restored } = payload
    yield* inQueue(queueOf(spaceId), function* () {
      const changes = rebase<EventFaqRecord>({})
      // Another device may have changed another part of the same item: merges with the current answers.
      const hasItems = Object.values(changes).some((one) => isPlainObject(one) && !('h' in one))
      // Only a changed item or a restored answer costs this extra read. A change of a plain text
      // alone is rebased on an empty record, since it replaces the stored text whole.
      const current =
        (hasItems || restored ? (yield* call(getEventFaqApi, spaceId)).data.data : null) ?? {}
      const merged = Object.entries(rebase(current))
      // With `wine_glasses` changed and `kitchenette` also stored, only `wine_glasses` is sent.
      const answers = Object.fromEntries(merged.filter(([name]) => name in changes))
      // A restored answer comes from this device's memory and may be outdated. If the server holds
      // one that is on, and that is neither in the store nor among the values sent with an unknown
      // outcome, it came from elsewhere and wins: 'No glitter' stored there is sent back instead
      // of a remembered 'No candles'.
      if (restored) {
        const newer = current[restored]
        const isOff = !newer || (isPlainObject(newer) && 'deleted' in newer && newer.deleted)
        const { unknownOutcomes } = yield* select(selectForm, getAnswersKey(payload))
        const sent: EventFaqRecord[] = unknownOutcomes.map(({ values }) => values)
        const known = [yield* select(selectEventFaq, spaceId), ...sent]
        if (!isOff && !known.some((one) => isEqual(one[restored], newer))) answers[restored] = newer
      }
      yield* call(putEventFaqApi, spaceId, answers)
      yield* put(putEventFaqRequestSuccess({ spaceId, answers }))
    })
  },
)

export const getAnsweredListingWorker = quietWorker(
  'getAnsweredListing',
  function* ({ payload: { listingId, spaceId } }: ReturnType<typeof getAnsweredListing>) {
    yield* inQueue(queueOf(spaceId), function* () {
      yield* refetchListing(listingId)
    })
  },
)
