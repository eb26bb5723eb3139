/*
 * Fetches one page of the spaces recommended for a listing and puts the result, or a failure with
 * its message, into the store. The page to ask for is read from the store, while the action
 * supplies the listing and the kind of list.
 */
import { call, put, select } from 'typed-redux-saga'
import { getRecommendedListings } from 'app/records/listings/listingRequests'
import { selectRecommendedListings } from 'app/records/listings/listingSelectors'
import {
  getRecommendedListingsFailure,
  getRecommendedListingsSuccess,
  RECOMMENDED_PAGE_SIZE,
  type getRecommendedListingsRequest,
} from 'app/screens/Listing/recommendedListingsSlice'
import { quietWorker } from 'app/services/state/worker'

/** Loads the next page of spaces like this one. */
export const getRecommendedListingsWorker = quietWorker(
  'getRecommendedListings',
  function* ({ payload }: ReturnType<typeof getRecommendedListingsRequest>) {
    const { listingId } = payload
    // Without a stored record the page is 0 and `from` is left out; page 2 starts at 2 *
    // RECOMMENDED_PAGE_SIZE.
    const { page = 0 } = (yield* select(selectRecommendedListings, listingId)) ?? {}
    const { data } = yield* call(getRecommendedListings, listingId, {
      ...(page > 0 && { from: page * RECOMMENDED_PAGE_SIZE }),
      size: RECOMMENDED_PAGE_SIZE,
      ...(payload.isRecommendedListingsV2Enabled && { flavor: 'variant' }),
      ...(payload.showTotalPrice && { get_total_price: true }),
    })
    yield* put(getRecommendedListingsSuccess({ listingId, data }))
  },
  (message, { payload: { listingId } }) => getRecommendedListingsFailure({ listingId, message }),
)
