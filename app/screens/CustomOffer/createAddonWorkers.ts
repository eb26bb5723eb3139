import { call, put } from 'typed-redux-saga'
import { contractsApi } from 'app/records/bookings/contractsRequests'
import { formWorker } from 'app/services/forms/formWorker'
import { addOnce } from 'app/services/server/addOnce'
import { readErrorText } from 'app/services/server/readRefusal'
import { findServerError, ServerErrorIds } from 'app/services/server/serverErrorIds'
import { quietWorker } from 'app/services/state/worker'
import { type createAddonRequest, getTaxRefusal } from './addonForm'
import {
  TrackCreateAddonItemFormSubmitted,
  TrackEditAddonItemFormSubmitted,
} from './createAddonEvents'
import { type CreateAddonPayload, pickUntouched } from './createAddonPayload'
import { getAllAddons, getAllAddonsFailure, getAllAddonsSuccess } from './spaceAddOnsSlice'

/** Why an add-on is refused, as far as the server tells it. */
const explain = (error: unknown) =>
  findServerError(readErrorText(error)) === ServerErrorIds.tax_not_configurable
    ? getTaxRefusal()
    : undefined

function* addItem(item: CreateAddonPayload) {
  // Another one may have the same name.
  async function readNamesakes() {
    const { data } = await contractsApi.getAllAddOnsApi(item.space_id ?? '')
    return data.inventory.filter(({ label }) => label === item.label)
  }
  const send = () => contractsApi.createAddonApi(item)
  const { data } = yield* call(() => addOnce(send, readNamesakes, ({ _id }) => _id))
  TrackCreateAddonItemFormSubmitted(data)
}

/** Saves a new add-on, or the one that is being changed. */
export const createNewAddonWorker = formWorker<ReturnType<typeof createAddonRequest>>(
  'createNewAddonWorker',
  ({ payload }) => payload.key,
  function* ({ payload: { updateId, item } }, onto) {
    try {
      if (updateId) {
        const stored = yield* call(contractsApi.getAllAddOnsApi, item.space_id ?? '')
        const now = stored.data.inventory.find(({ _id }) => _id === updateId) ?? {}
        const body = { ...item, ...pickUntouched(now, onto({})) }
        const { data } = yield* call(contractsApi.updateAddonApi, updateId, body)
        TrackEditAddonItemFormSubmitted(data)
      } else {
        yield* addItem(item)
      }
    } finally {
      if (item.space_id) yield* put(getAllAddons(item.space_id))
    }
  },
  explain,
)

export const getAllAddonsWorker = quietWorker(
  'getAllAddonsWorker',
  function* ({ payload: spaceId }: ReturnType<typeof getAllAddons>) {
    const { data } = yield* call(contractsApi.getAllAddOnsApi, spaceId)
    yield* put(getAllAddonsSuccess({ spaceId, items: data.inventory ?? [] }))
  },
  (_message, { payload: spaceId }) => getAllAddonsFailure(spaceId),
)
