/*
 * Holds the server calls for listings, their price estimates, their reviews and similar spaces.
 * Each call pairs a request with the schema or converter that its response must pass, so callers
 * receive the app's types and not raw JSON. The sagas in `listingsWorkers` call the listing, price
 * and review requests and store what they return.
 */
import { record, array, object } from 'app/basics/schema'
import {
  convertPriceEstimateDto,
  type PriceEstimate,
} from 'app/services/listings/convertPriceEstimateDto'
import { apiClients } from 'app/services/server/apiClients'
import { Endpoints } from 'app/services/server/endpoints'
import { parseOrThrow } from 'app/services/server/parseOrThrow'
import { parseResponse } from 'app/services/server/parseResponse'
import { path } from 'app/services/server/path'
import { getRequest, postRequest } from 'app/services/server/request'
import { requireResponse } from 'app/services/server/requireResponse'
import { listingReview } from './listingReview'
import { parseListing } from './parseListing'
import { searchHit } from './searchHit'

type SimilarQuery = { from?: number; size?: number; get_total_price?: boolean }

/**
 * Pages are up to the caller: nothing here advances `from`, and without `params` no page size is
 * sent.
 */
export const getRecommendedListings = (listingId: string, params: SimilarQuery = {}) =>
  parseResponse(
    array(searchHit),
    apiClients.corvantiaAnonymousApi.get(path`/v1/search/recommend/listings/similar/${listingId}`, {
      params,
    }),
  )

type ListingQuery = {
  listingId: string
  /**
   * `parseListing` accepts a response without `ophours` or `inventory`, so leaving a part out
   * raises no error: `operatingHours` is then simply an empty list.
   */
  subresources?: string | readonly string[]
  /** Translates the host's texts. Without it they come as the host has written them. */
  locale?: string | null
}

/** Fetches a listing, complete or with the requested subresources. */
export const getListingDataRequest = ({ listingId, subresources, locale }: ListingQuery) =>
  requireResponse(
    'getListingDataRequest',
    getRequest({
      endpoint: Endpoints.Listing,
      params: { listingId },
      query: { subresources, locale },
      options: { useAccessToken: false },
    }),
    parseListing,
  )

/** Fetches the price of the shortest booking; null if the server doesn't know it. */
export const fetchPriceEstimateEndpoint = ({
  listingId,
  country,
}: {
  listingId: string
  country: string
}): Promise<PriceEstimate | null> =>
  requireResponse(
    'fetchPriceEstimateEndpoint',
    postRequest({
      endpoint: Endpoints.PriceEstimate,
      data: { listing_ids: [listingId], country },
      options: { useAccessToken: false },
    }),
    (response) => {
      // The request takes a list of ids and the answer is keyed by id, so the one estimate is
      // picked by the id that was sent. For 'a1', `{ a1: {…} }` gives an estimate and `{}` gives
      // null, whereas a response that is no record throws.
      const { [listingId]: estimate } = parseOrThrow(record(object({})), response)
      return estimate ? convertPriceEstimateDto(estimate) : null
    },
    'checkout_screen.errors.unable_to_process_request',
  )

/** The newest public reviews of a space. */
export const getListingReviewsApi = (parentSpaceId: string) =>
  parseResponse(
    array(listingReview),
    apiClients.corvantiaAnonymousApi.get(path`/v1/reviews/space/${parentSpaceId}`, {
      params: { complete: true, public: true, limit: 25, offset: 0 },
    }),
  )
