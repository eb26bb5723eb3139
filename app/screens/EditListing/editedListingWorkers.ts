/*
 * Loads a listing for its editors and reports the outcome to the store. After a change,
 * `refetchListing` sends the same request action again and marks the cached `Listings` entry as
 * outdated. It only dispatches, so it ends without waiting for the fetched data.
 */
import { call, put, select } from 'typed-redux-saga'
import { listingsApi } from 'app/records/listings/listingsApi'
import { selectListing } from 'app/records/listings/listingSelectors'
import { getListing } from 'app/records/listings/listingsSlice'
import { quietWorker } from 'app/services/state/worker'
import {
  getEditedListing,
  getEditedListingFailure,
  getEditedListingSuccess,
} from './editedListingsSlice'
import { loadListing } from './editListingRequests'

export const getEditedListingWorker = quietWorker(
  'getEditedListingWorker',
  function* ({ payload: { _id } }: ReturnType<typeof getEditedListing>) {
    yield* put(getEditedListingSuccess(yield* call(loadListing, _id)))
  },
  (_message, { payload }) => getEditedListingFailure(payload),
)

/** Refetches a listing after a change, and also the guests' version of it if that is loaded. */
export function* refetchListing(_id: string) {
  yield* put(getEditedListing({ _id }))
  yield* put(listingsApi.util.invalidateTags([{ type: 'Listings', id: _id }]))
  // An entry without an `_id` counts as not loaded, and no request is made for it.
  if ((yield* select(selectListing, _id))._id) yield* put(getListing({ _id }))
}
