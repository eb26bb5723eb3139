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
      // The cache breaks on an id such as "constructor", which only a broken link can name.
      providesTags: (listing) => (listing ? [{ type: 'Listings', id: listing._id }] : []),
    }),
  }),
})

const isGone = (error: unknown) =>
  typeof error === 'object' && error !== null && 'status' in error && error.status === 404

/** The listing for its own page, which keeps what it shows while a newer record loads. */
export function useGetListing(listingId: string) {
  const localeCode = useAppSelector(preferredLangSelector)
  const { currentData, data, error, isFetching, refetch } =
    listingsApi.endpoints.getListingById.useQuery(
      { id: listingId, localeCode },
      { skip: !listingId },
    )
  // In another language the same listing is another query.
  const known = currentData ?? (data?._id === listingId ? data : undefined)
  const hasFailed = !known && Boolean(error)
  return {
    listing: known ?? DEFAULT_LISTING,
    isLoading: !known && !hasFailed && Boolean(listingId),
    hasFailed,
    /** There is no such listing, so that another try is of no use. */
    isGone: !listingId || (hasFailed && isGone(error)),
    isRetrying: hasFailed && isFetching,
    refetch,
  }
}
