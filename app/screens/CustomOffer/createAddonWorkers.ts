/*
 * Saves add-ons and reads the list of them for a space. `createNewAddonWorker` updates if the
 * request has an `updateId` and otherwise adds through `addItem`; both ways end with a request for
 * a fresh list, which `getAllAddonsWorker` puts in the store. That list also serves the next add,
 * as its ids tell which add-ons existed before.
 */
import { call, put, select } from 'typed-redux-saga'
import { contractsApi } from 'app/records/bookings/contractsRequests'
import { selectIsOpenAgain } from 'app/services/forms/formsSlice'
import type { FormKey } from 'app/services/forms/formTitles'
import { formWorker } from 'app/services/forms/formWorker'
import { addOnce } from 'app/services/server/addOnce'
import { readErrorCode } from 'app/services/server/parseErrorBody'
import { findServerError, ServerErrorIds } from 'app/services/server/serverErrorIds'
import { quietWorker } from 'app/services/state/worker'
import { type createAddonRequest, getTaxError } from './addonForm'
import {
  TrackCreateAddonItemFormSubmitted,
  TrackEditAddonItemFormSubmitted,
} from './createAddonEvents'
import { type CreateAddonPayload, pickUnchanged } from './createAddonPayload'
import { selectSpaceAddOns } from './spaceAddOnsSelectors'
import { getAllAddons, getAllAddonsFailure, getAllAddonsSuccess } from './spaceAddOnsSlice'

/** Only the tax error has a message of its own. */
const getErrorMessage = (error: unknown) =>
  findServerError(readErrorCode(error)) === ServerErrorIds.tax_not_configurable
    ? getTaxError()
    : undefined

/**
 * Gives each stored add-on the field names of the request body, for comparison with the item that
 * was sent. The whole record goes along as `data`, the key under which `addItem` also finds a
 * normal response.
 */
async function fetchAddOns(spaceId: string) {
  const { data } = await contractsApi.getAllAddOnsApi(spaceId)
  return data.inventory.map((addOn) => {
    const { _id: id, label, description, category, unit_cost, unit_cost_basis } = addOn
    return { id, label, description, category, unit_cost, unit_cost_basis, data: addOn }
  })
}

/**
 * Reads the known ids before anything is sent. They help to tell an older add-on with the same
 * name from the one whose response was lost.
 */
function* addItem(key: FormKey, item: CreateAddonPayload) {
  const { addOns } = yield* select(selectSpaceAddOns, item.space_id ?? '')
  const { data } = yield* call(() =>
    addOnce(key, item, {
      send: () => contractsApi.createAddonApi(item),
      fetchExisting: () => fetchAddOns(item.space_id ?? ''),
      change: ({ id = '' }) => contractsApi.updateAddonApi(id, item),
      existingIds: addOns?.map(({ _id }) => _id),
    }),
  )
  TrackCreateAddonItemFormSubmitted(data)
}

/** Creates an add-on, or updates the one that is being edited. */
export const createNewAddonWorker = formWorker<ReturnType<typeof createAddonRequest>>(
  'createNewAddonWorker',
  ({ payload }) => payload.key,
  function* ({ payload: { key, updateId, item } }, rebase) {
    try {
      if (updateId) {
        // Read just before the update, so that changes made elsewhere since the form was filled
        // are seen.
        const stored = yield* call(contractsApi.getAllAddOnsApi, item.space_id ?? '')
        const current = stored.data.inventory.find(({ _id }) => _id === updateId) ?? {}
        // The order of the spreads decides: stored values replace the form's wherever the host
        // changed nothing. If only the name was edited while the form says 80 and the server 95,
        // the body has the new name and 95.
        const body = { ...item, ...pickUnchanged(current, rebase({})) }
        const { data } = yield* call(contractsApi.updateAddonApi, updateId, body)
        TrackEditAddonItemFormSubmitted(data)
        // With the form open again, `call` holds this save until the list has been read, whereas
        // the `put` below only asks for it.
        if (item.space_id && (yield* select(selectIsOpenAgain, key))) {
          yield* call(getAllAddonsWorker, getAllAddons(item.space_id))
        }
      } else {
        yield* addItem(key, item)
      }
    } finally {
      // Runs after a failure too, since the server may have stored the add-on even though the
      // request ended in an error here.
      if (item.space_id) yield* put(getAllAddons(item.space_id))
    }
  },
  getErrorMessage,
)

/**
 * Reads the list of one space. A failure is recorded for that same space, so the lists of others
 * stay as they are.
 */
export const getAllAddonsWorker = quietWorker(
  'getAllAddonsWorker',
  function* ({ payload: spaceId }: ReturnType<typeof getAllAddons>) {
    const { data } = yield* call(contractsApi.getAllAddOnsApi, spaceId)
    yield* put(getAllAddonsSuccess({ spaceId, items: data.inventory ?? [] }))
  },
  (_message, { payload: spaceId }) => getAllAddonsFailure(spaceId),
)
