import { call, put, select } from 'typed-redux-saga'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { isRefused } from 'app/records/bookings/hasReached'
import { contractsApi } from 'app/records/bookings/contractsRequests'
import { ofBooking } from 'app/records/bookings/ofBooking'
import { readErrorAnswer } from 'app/services/server/readRefusal'
import { findServerError, ServerErrorIds } from 'app/services/server/serverErrorIds'
import { whileOpen } from 'app/services/state/whileOpen'
import { worker } from 'app/services/state/worker'
import { record, text } from 'app/services/values/shape'
import {
  TrackCreateAddonItemFormSubmitted,
  TrackEditAddonItemFormSubmitted,
} from './createAddonEvents'
import type { CreateAddonPayload } from './createAddonPayload'
import { selectSpaceAddOns } from './createAddonSelectors'
import { type createAddonRequest, resetAddonState } from './createAddonSlice'
import { CreateAddOnSubject$ } from './CreateAddOnSubject'
import { getAllAddons, getAllAddonsFailure, getAllAddonsSuccess } from './spaceAddOnsSlice'

/** The id of a refusal, as far as the app tells it apart. */
const readRefusalId = (error: unknown) =>
  findServerError(readErrorAnswer(record({ error: text() }), error)?.error) ??
  ServerErrorIds.something_went_wrong

/** Without an answer the add-on may be there all the same; another try would add it twice. */
function* isAddedAnyway(error: unknown, { space_id, label }: CreateAddonPayload) {
  if (!space_id || isRefused(error)) return false
  const { addOns: former } = yield* select(selectSpaceAddOns, space_id)
  if (!former) return false
  const known = former.map(({ _id }) => _id)
  yield* call(getAllAddonsWorker, getAllAddons(space_id))
  const { addOns = [] } = yield* select(selectSpaceAddOns, space_id)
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
  function* ({ payload: { bookingId, updateId, item } }: ReturnType<typeof createAddonRequest>) {
    yield* whileOpen(ofBooking(resetAddonState, bookingId), function* (isOpen) {
      try {
        if (updateId) {
          const { data } = yield* call(contractsApi.updateAddonApi, updateId, Date.now(), item)
          TrackEditAddonItemFormSubmitted(data)
        } else {
          yield* addItem(item)
        }
        if (isOpen()) CreateAddOnSubject$.next({ success: true, bookingId })
      } catch (error) {
        if (isOpen()) CreateAddOnSubject$.next({ error: readRefusalId(error), bookingId })
        else tellFailure()
        throw error
      } finally {
        if (item.space_id) yield* put(getAllAddons(item.space_id))
      }
    })
  },
)

export const getAllAddonsWorker = worker(
  'getAllAddonsWorker',
  function* ({ payload: spaceId }: ReturnType<typeof getAllAddons>) {
    const { data } = yield* call(contractsApi.getAllAddOnsApi, Date.now(), spaceId)
    yield* put(getAllAddonsSuccess({ spaceId, items: data.inventory ?? [] }))
  },
  (_message, { payload: spaceId }) => getAllAddonsFailure(spaceId),
)
