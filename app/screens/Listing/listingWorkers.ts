import type { Action } from '@reduxjs/toolkit'
import { call, put, race, select, take } from 'typed-redux-saga'
import { updateProfileWithRwgToken } from 'app/screens/Account/profileWorkers'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { generateRwgToken, setRwgTokenToStorage } from 'app/screens/Auth/rwgToken'
import { setIdeasListing } from 'app/screens/IdeasPages/ideasSlice'
import { addRecentlyViewedListing } from 'app/screens/Landing/landingSlice'
import { selectPrefilledDate } from 'app/screens/NewBooking/newBookingSelectors'
import { worker } from 'app/services/state/worker'
import {
  fetchPriceEstimateEndpoint,
  getListingDataRequest,
  getListingReviewsApi,
} from 'app/records/listings/listingRequests'
import {
  getListing,
  getListingFailure,
  getListingReviewsFailure,
  getListingReviewsSuccess,
  getListingSuccess,
  getPriceEstimate,
  getPriceEstimateFailure,
  getPriceEstimateSuccess,
  type getListingReviews,
  type setRwgToken,
} from 'app/records/listings/listingsSlice'
import { listingParts } from 'app/records/listings/shapeListing'

/** The listing asked for last is the active one, whichever answer comes last. */
const opensAnother = (listingId: string) => (action: Action) =>
  getListing.match(action) || (getListingSuccess.match(action) && action.payload._id !== listingId)

export const getListingWorker = worker(
  'getListingWorker',
  function* ({ payload }: ReturnType<typeof getListing>) {
    const { listingId, forIdeas, saveRecentlyViewed } = payload
    if (!listingId) return
    const hasDate = Boolean(yield* select(selectPrefilledDate))
    const showTotal = !hasDate && payload.userShouldSeeTotalPrice

    const query = { listingId, subresources: listingParts }
    const { listing } = yield* race({
      listing: call(getListingDataRequest, query),
      outdated: take(opensAnother(listingId)),
    })
    if (!listing) return
    if (payload.fetchPriceEstimate && (listing.full_service?.active || showTotal)) {
      yield* put(getPriceEstimate({ listingId, country: listing.country }))
    }
    yield* put(getListingSuccess(listing))
    if (forIdeas) yield* put(setIdeasListing({ data: listing }))
    if (saveRecentlyViewed) yield* put(addRecentlyViewedListing({ id: listing._id }))
  },
  (message) => getListingFailure({ message }),
)

export const getPriceEstimateWorker = worker(
  'getPriceEstimateWorker',
  function* ({ payload }: ReturnType<typeof getPriceEstimate>) {
    const estimate = yield* call(fetchPriceEstimateEndpoint, payload)
    yield* put(estimate ? getPriceEstimateSuccess(estimate) : getPriceEstimateFailure())
  },
  () => getPriceEstimateFailure(),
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
