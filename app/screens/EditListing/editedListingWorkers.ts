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

/** Reads what the host has changed, also as guests read it, where that is shown. */
export function* refetchListing(_id: string) {
  yield* put(getEditedListing({ _id }))
  yield* put(listingsApi.util.invalidateTags([{ type: 'Listings', id: _id }]))
  if ((yield* select(selectListing, _id))._id) yield* put(getListing({ _id }))
}
