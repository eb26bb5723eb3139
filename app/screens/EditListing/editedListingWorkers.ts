import { call, put, select } from 'typed-redux-saga'
import { getListingDataRequest } from 'app/records/listings/listingRequests'
import { listingsApi } from 'app/records/listings/listingsApi'
import { selectIsListingHeld } from 'app/records/listings/listingSelectors'
import { getListing } from 'app/records/listings/listingsSlice'
import { listingParts } from 'app/records/listings/shapeListing'
import { worker } from 'app/services/state/worker'
import {
  getEditedListing,
  getEditedListingFailure,
  getEditedListingSuccess,
} from './editedListingsSlice'

export const getEditedListingWorker = worker(
  'getEditedListingWorker',
  function* ({ payload: listingId }: ReturnType<typeof getEditedListing>) {
    const query = { listingId, subresources: listingParts }
    yield* put(getEditedListingSuccess(yield* call(getListingDataRequest, query)))
  },
  (_message, { payload: listingId }) => getEditedListingFailure(listingId),
)

/** Reads what the host has changed, also as guests read it, where that is shown. */
export function* readChangedListing(listingId: string) {
  yield* put(getEditedListing(listingId))
  yield* put(listingsApi.util.invalidateTags([{ type: 'Listings', id: listingId }]))
  if (yield* select(selectIsListingHeld, listingId)) yield* put(getListing({ listingId }))
}
