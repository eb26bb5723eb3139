import { dictionary, list, record } from 'app/basics/shape'
import {
  convertPriceEstimateDto,
  type PriceEstimate,
} from 'app/services/listings/convertPriceEstimateDto'
import { answered } from 'app/services/server/answered'
import { apiClients } from 'app/services/server/apiClients'
import { Endpoints } from 'app/services/server/endpoints'
import { path } from 'app/services/server/path'
import { getRequest, postRequest } from 'app/services/server/request'
import { requireAnswer } from 'app/services/server/requireAnswer'
import { shapedAnswer } from 'app/services/server/shapedAnswer'
import { listingReview } from './listingReview'
import { searchHit } from './searchHit'
import { shapeListing } from './shapeListing'

type SimilarQuery = { from?: number; size?: number; get_total_price?: boolean }

export const getRecommendedListings = (listingId: string, params: SimilarQuery = {}) =>
  shapedAnswer(
    list(searchHit),
    apiClients.corvantiaAnonymousApi.get(path`/v1/search/recommend/listings/similar/${listingId}`, {
      params,
    }),
  )

type ListingQuery = {
  listingId: string
  subresources?: string | readonly string[]
  /** Without it the host's own words come, else their translation. */
  locale?: string | null
}

/** A listing, whole or with the parts that are asked for. */
export const getListingDataRequest = ({ listingId, subresources, locale }: ListingQuery) =>
  requireAnswer(
    'getListingDataRequest',
    getRequest({
      endpoint: Endpoints.Listing,
      params: { listingId },
      query: { subresources, locale },
      options: { useAccessToken: false },
    }),
    shapeListing,
  )

/** What the shortest booking costs; null where the server can't tell. */
export const fetchPriceEstimateEndpoint = ({
  listingId,
  country,
}: {
  listingId: string
  country: string
}): Promise<PriceEstimate | null> =>
  requireAnswer(
    'fetchPriceEstimateEndpoint',
    postRequest({
      endpoint: Endpoints.PriceEstimate,
      data: { listing_ids: [listingId], country },
      options: { useAccessToken: false },
    }),
    (answer) => {
      const { [listingId]: estimate } = answered(dictionary(record({})), answer)
      return estimate ? convertPriceEstimateDto(estimate) : null
    },
    'checkout_screen.errors.unable_to_process_request',
  )

/** The newest public reviews of a space. */
export const getListingReviewsApi = (parentSpaceId: string) =>
  shapedAnswer(
    list(listingReview),
    apiClients.corvantiaAnonymousApi.get(path`/v1/reviews/space/${parentSpaceId}`, {
      params: { complete: true, public: true, limit: 25, offset: 0 },
    }),
  )
