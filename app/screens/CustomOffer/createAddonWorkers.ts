import { call, put, select } from 'typed-redux-saga'
import { isRefused } from 'app/records/bookings/hasReached'
import { contractsApi } from 'app/records/bookings/contractsRequests'
import { readErrorAnswer } from 'app/services/server/readRefusal'
import { findServerError, ServerErrorIds } from 'app/services/server/serverErrorIds'
import { worker } from 'app/services/state/worker'
import { record, text } from 'app/services/values/shape'
import {
  TrackCreateAddonItemFormSubmitted,
  TrackEditAddonItemFormSubmitted,
} from './createAddonEvents'
import type { CreateAddonPayload } from './createAddonPayload'
import { selectAddonsSpaceId, selectAllAddons } from './createAddonSelectors'
import {
  type createAddonRequest,
  getAllAddons,
  getAllAddonsFailure,
  getAllAddonsSuccess,
} from './createAddonSlice'
import { CreateAddOnSubject$ } from './CreateAddOnSubject'

/** The id of a refusal, as far as the app tells it apart. */
const readRefusalId = (error: unknown) =>
  findServerError(readErrorAnswer(record({ error: text() }), error)?.error) ??
  ServerErrorIds.something_went_wrong

/** Without an answer the add-on may be there all the same; another try would add it twice. */
function* isAddedAnyway(error: unknown, { space_id, label }: CreateAddonPayload) {
  const isListKnown = space_id === (yield* select(selectAddonsSpaceId))
  if (!space_id || !isListKnown || isRefused(error)) return false
  const known = (yield* select(selectAllAddons)).map(({ _id }) => _id)
  yield* call(getAllAddonsWorker, getAllAddons(space_id))
  const addOns = yield* select(selectAllAddons)
  return addOns.some(({ _id, name }) => name === label && !known.includes(_id))
}

function* addItem(item: CreateAddonPayload) {
  try {
    const { data } = yield* call(contractsApi.createAddonApi, Date.now(), item)
    TrackCreateAddonItemFormSubmitted(data)
  } catch (error) {
    if (!(yield* isAddedAnyway(error, item))) throw error
  }
}

/** Saves a new add-on, or the one that is being changed. */
export const createNewAddonWorker = worker(
  'createNewAddonWorker',
  function* ({ payload: { updateId, item } }: ReturnType<typeof createAddonRequest>) {
    try {
      if (updateId) {
        const { data } = yield* call(contractsApi.updateAddonApi, updateId, Date.now(), item)
        TrackEditAddonItemFormSubmitted(data)
      } else {
        yield* addItem(item)
      }
      CreateAddOnSubject$.next({ success: true, item })
    } catch (error) {
      CreateAddOnSubject$.next({ error: readRefusalId(error), item })
      throw error
    } finally {
      if (item.space_id) yield* put(getAllAddons(item.space_id))
    }
  },
)

export const getAllAddonsWorker = worker(
  'getAllAddonsWorker',
  function* ({ payload: spaceId }: ReturnType<typeof getAllAddons>) {
    const { data } = yield* call(contractsApi.getAllAddOnsApi, Date.now(), spaceId)
    yield* put(getAllAddonsSuccess(data.inventory ?? [], spaceId))
  },
  () => getAllAddonsFailure(),
)
