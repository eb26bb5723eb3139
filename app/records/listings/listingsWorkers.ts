/*
 * Sagas that answer the load actions for listings, price estimates and reviews. Each one calls its
 * request and puts the success action; the last argument of `quietWorker` builds the failure
 * action from the message and the original action, so the failure lands on the same listing or
 * space.
 */
import { call, put, select } from 'typed-redux-saga'
import { quietWorker } from 'app/services/state/worker'
import { preferredLangSelector } from 'app/session/userSelectors'
import {
  fetchPriceEstimateEndpoint,
  getListingDataRequest,
  getListingReviewsApi,
} from './listingRequests'
import { listingsApi } from './listingsApi'
import {
  type getListing,
  getListingFailure,
  getListingReviewsFailure,
  getListingReviewsSuccess,
  getListingSuccess,
  type getListingReviews,
} from './listingsSlice'
import { listingParts } from './parseListing'
import {
  type getPriceEstimate,
  getPriceEstimateFailure,
  getPriceEstimateSuccess,
} from './priceEstimateSlice'

/** Returns a function that fetches a listing in the language in which it is shown. */
export function* prepareListing(listingId: string) {
  // The cache key consists of the id alone (`serializeQueryArgs`), so this finds the page's entry
  // whatever its language; the null is not a filter.
  const selectPageQuery = listingsApi.endpoints.getListingById.select({
    id: listingId,
    localeCode: null,
  })
  // The store holds each listing only once: while its host previews it, it stays untranslated.
  const isPreviewed = (yield* select(selectPageQuery)).originalArgs?.localeCode === null
  // Without a cache entry `originalArgs` is undefined, which is not strictly null, so a listing
  // that isn't open on its page is fetched in the user's language.
  const locale = isPreviewed ? null : yield* select(preferredLangSelector)
  return () => getListingDataRequest({ listingId, subresources: listingParts, locale })
}

export const getListingWorker = quietWorker(
  'getListingWorker',
  function* ({ payload: { _id: listingId } }: ReturnType<typeof getListing>) {
    if (!listingId) return
    const fetchListing = yield* prepareListing(listingId)
    // The fetch runs before the put, so if it throws, no success is dispatched and the stored
    // listing stays as it was.
    yield* put(getListingSuccess(yield* call(fetchListing)))
  },
  (message, { payload: { _id } }) => getListingFailure({ _id, message }),
)

export const getPriceEstimateWorker = quietWorker(
  'getPriceEstimateWorker',
  function* ({ payload }: ReturnType<typeof getPriceEstimate>) {
    const priceEstimate = yield* call(fetchPriceEstimateEndpoint, payload)
    const { listingId } = payload
    // An estimate that the server doesn't know ends like a failed request: the failure reducer
    // ends the loading state and leaves an earlier estimate in place.
    yield* put(
      priceEstimate
        ? getPriceEstimateSuccess({ listingId, priceEstimate })
        : getPriceEstimateFailure({ listingId }),
    )
  },
  (_message, { payload: { listingId } }) => getPriceEstimateFailure({ listingId }),
)

export const getListingReviewsWorker = quietWorker(
  'listingReviewsRequest',
  function* ({ payload: { parentSpaceId } }: ReturnType<typeof getListingReviews>) {
    if (!parentSpaceId) return
    const { data } = yield* call(getListingReviewsApi, parentSpaceId)
    yield* put(getListingReviewsSuccess({ parentSpaceId, data }))
  },
  (message, { payload: { parentSpaceId } }) => getListingReviewsFailure({ parentSpaceId, message }),
)
