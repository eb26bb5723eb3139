/*
 * Fetches what the listing page shows: the listing, similar spaces, a price estimate and reviews.
 * None of the requests carries the user's access token. Similar spaces and reviews return the
 * anonymous client's response as it comes, while the listing and the estimate pass through
 * `requireAnswer`, which is given a name for the request and a function that converts the answer.
 */
import { apiClients } from 'app/services/server/apiClients'
import type { ListingItemRecord } from 'app/services/listings/convertListingItemProps'
import {
  convertPriceEstimateDto,
  type PriceEstimate,
  type PriceEstimateDto,
} from 'app/services/listings/convertPriceEstimateDto'
import { Endpoints } from 'app/services/server/endpoints'
import { path } from 'app/services/server/path'
import { getRequest, postRequest } from 'app/services/server/request'
import { requireAnswer } from 'app/services/server/requireAnswer'
import type { ListingReview } from './listingsSlice'
import { shapeListing } from './shapeListing'

type SimilarQuery = { from?: number; size?: number; get_total_price?: boolean }

/** Spaces like this one. */
export const getRecommendedListings = (listingId: string, params: SimilarQuery = {}) =>
  apiClients.corvantiaAnonymousApi.get<ListingItemRecord[]>(
    path`/v1/search/recommend/listings/similar/${listingId}`,
    { params },
  )

/**
 * `readonly` lets a caller pass a constant list of subresources without copying it.
 */
type ListingQuery = { listingId: string; subresources?: string | readonly string[] }

/** A listing, whole or with the parts that are asked for. */
export const getListingDataRequest = ({ listingId, subresources }: ListingQuery) =>
  requireAnswer(
    'getListingDataRequest',
    getRequest({
      endpoint: Endpoints.Listing,
      params: { listingId },
      query: { subresources },
      options: { useAccessToken: false },
    }),
    shapeListing,
  )

/** What the shortest booking costs; null where the server can't tell. */
export const fetchPriceEstimateEndpoint = ({
  listingId,
  country,
}: {
  /**
   * The endpoint takes a list of ids and answers with a record keyed by id. This one id is sent as
   * a list of one and then picks its own estimate out of the record. An answer without that key
   * gives null rather than an error.
   */
  listingId: string
  country: string
}): Promise<PriceEstimate | null> =>
  requireAnswer(
    'fetchPriceEstimateEndpoint',
    postRequest<Record<string, PriceEstimateDto | undefined>>({
      endpoint: Endpoints.PriceEstimate,
      data: { listing_ids: [listingId], country },
      options: { useAccessToken: false },
    }),
    ({ [listingId]: estimate }) => (estimate ? convertPriceEstimateDto(estimate) : null),
    'checkout_screen.errors.unable_to_process_request',
  )

/** The newest public reviews of a space. */
export const getListingReviewsApi = (parentSpaceId: string) =>
  apiClients.corvantiaAnonymousApi.get<ListingReview[]>(path`/v1/reviews/space/${parentSpaceId}`, {
    params: { complete: true, public: true, limit: 25, offset: 0 },
  })
