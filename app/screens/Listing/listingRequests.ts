import { apiClients } from 'app/services/apiClients'
import type { ListingItemRecord } from 'app/services/convertListingItemProps'
import { Endpoints } from 'app/services/endpoints'
import { path } from 'app/services/path'
import { getRequest } from 'app/services/request'
import { requireAnswer } from 'app/services/requireAnswer'

type SimilarQuery = { from?: number; size?: number; get_total_price?: boolean }

/** Spaces like this one. */
export const getRecommendedListings = (listingId: string, params: SimilarQuery = {}) =>
  apiClients.corvantiaAnonymousApi.get<ListingItemRecord[]>(
    path`/v1/search/recommend/listings/similar/${listingId}`,
    { params },
  )

type ListingQuery = { listingId: string; subresources?: string }

/** A listing as the server holds it. */
export const getListingDataRequest = <Listing = Record<string, unknown>>({
  listingId,
  subresources,
}: ListingQuery) =>
  requireAnswer(
    'getListingDataRequest',
    getRequest<Listing>({
      endpoint: Endpoints.Listing,
      params: { listingId },
      query: { subresources },
      options: { useAccessToken: false },
    }),
    (listing) => listing,
  )
