/*
 * Fetches a listing by id and locale through RTK Query and gives the listing page something to
 * render from the first moment. The hook reads the cached state of its own query first, because an
 * error found there decides whether the query polls.
 */
import { corvantiaApi } from 'app/services/server/corvantiaApi'
import { Endpoints } from 'app/services/server/endpoints'
import { useAppSelector } from 'app/session/useAppSelector'
import { preferredLangSelector } from 'app/session/userSelectors'
import { DEFAULT_LISTING, type ListingDetails } from './listingDetails'
import { listingParts, shapeListing } from './shapeListing'

type ListingQuery = { id: string; localeCode: string | null }

export const listingsApi = corvantiaApi.injectEndpoints({
  endpoints: (build) => ({
    getListingById: build.query<ListingDetails, ListingQuery>({
      query: ({ id, localeCode }) => ({
        url: Endpoints.Listing,
        params: { listingId: id },
        query: { locale: localeCode, subresources: listingParts, track_view: true },
      }),
      extraOptions: { useAccessTokenIfPossible: true },
      transformResponse: shapeListing,
      providesTags: (_listing, _error, { id }) => [{ type: 'Listings', id }],
    }),
  }),
})

const RETRY_MS = 3000

/** The listing for its own page. A load that failed is tried again until it succeeds. */
export function useGetListing(listingId: string) {
  const localeCode = useAppSelector(preferredLangSelector)
  const query = { id: listingId, localeCode }
  // Takes the same arguments as `useQuery` below, so both look at one cache entry. Once a retry
  // succeeds the error is gone and polling stops.
  const { error: lastError } = listingsApi.endpoints.getListingById.useQueryState(query)
  const { currentData, error, isFetching, isUninitialized } =
    listingsApi.endpoints.getListingById.useQuery(query, {
      skip: !listingId,
      pollingInterval: lastError ? RETRY_MS : 0,
    })
  // `currentData` is undefined while another id or locale loads, so the default listing appears
  // instead of the previous one. An empty id skips the request and keeps `isLoading` true.
  return {
    listing: currentData ?? DEFAULT_LISTING,
    error,
    isLoading: isUninitialized || isFetching,
  }
}
