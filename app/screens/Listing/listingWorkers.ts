import { call, put, select } from 'typed-redux-saga'
import { updateProfileWithRwgToken } from 'app/screens/Account/profileWorkers'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { generateRwgToken, setRwgTokenToStorage } from 'app/screens/Auth/rwgToken'
import { worker } from 'app/services/state/worker'
import {
  fetchPriceEstimateEndpoint,
  getListingDataRequest,
  getListingReviewsApi,
} from 'app/records/listings/listingRequests'
import {
  type getListing,
  getListingFailure,
  getListingReviewsFailure,
  getListingReviewsSuccess,
  getListingSuccess,
  type getPriceEstimate,
  getPriceEstimateFailure,
  getPriceEstimateSuccess,
  type getListingReviews,
  type setRwgToken,
} from 'app/records/listings/listingsSlice'
import { listingParts } from 'app/records/listings/shapeListing'
import { preferredLangSelector } from 'app/session/userSelectors'

export const getListingWorker = worker(
  'getListingWorker',
  function* ({ payload: { listingId } }: ReturnType<typeof getListing>) {
    if (!listingId) return
    const locale = yield* select(preferredLangSelector)
    const query = { listingId, subresources: listingParts, locale }
    yield* put(getListingSuccess(yield* call(getListingDataRequest, query)))
  },
  (message, { payload: { listingId } }) => getListingFailure({ listingId, message }),
)

export const getPriceEstimateWorker = worker(
  'getPriceEstimateWorker',
  function* ({ payload }: ReturnType<typeof getPriceEstimate>) {
    const priceEstimate = yield* call(fetchPriceEstimateEndpoint, payload)
    const { listingId } = payload
    yield* put(
      priceEstimate
        ? getPriceEstimateSuccess({ listingId, priceEstimate })
        : getPriceEstimateFailure(listingId),
    )
  },
  (_message, { payload: { listingId } }) => getPriceEstimateFailure(listingId),
)

export const getListingReviewsWorker = worker(
  'listingReviewsRequest',
  function* ({ payload: { parentSpaceId } }: ReturnType<typeof getListingReviews>) {
    if (!parentSpaceId) return
    const { data } = yield* call(getListingReviewsApi, parentSpaceId)
    yield* put(getListingReviewsSuccess({ parentSpaceId, data }))
  },
  (message, { payload: { parentSpaceId } }) => getListingReviewsFailure({ parentSpaceId, message }),
)

/** A partner's token belongs to the profile. It waits on the phone until that takes it. */
export const handleRwgToken = worker(
  'handleRwgToken',
  function* ({ payload }: ReturnType<typeof setRwgToken>) {
    const token = generateRwgToken(payload)
    if (yield* select(selectIsAuthorized)) {
      try {
        return yield* call(updateProfileWithRwgToken, token)
      } catch {
        // It is reported already.
      }
    }
    yield* call(setRwgTokenToStorage, token)
  },
)
