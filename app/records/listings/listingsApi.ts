import { useCallback } from 'react'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { isNotFound } from 'app/services/server/classifyError'
import { corvantiaApi } from 'app/services/server/corvantiaApi'
import { Endpoints } from 'app/services/server/endpoints'
import { recordClosed, recordOpened } from 'app/services/state/keptById'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectListing } from './listingSelectors'
import { getListingSuccess } from './listingsSlice'
import { listingParts, parseListing } from './parseListing'

type ListingQuery = { id: string; localeCode: string | null }

export const listingsApi = corvantiaApi.injectEndpoints({
  endpoints: (build) => ({
    /** Writes the listing to the store (`listingRecords`), and keeps it there as long as its cache entry. */
    getListingById: build.query<null, ListingQuery>({
      async queryFn({ id, localeCode }, { dispatch }, extraOptions, request) {
        const { data, error } = await request({
          url: Endpoints.Listing,
          params: { listingId: id },
          query: { locale: localeCode, subresources: listingParts, track_view: true },
        })
        if (error) return { error }
        dispatch(getListingSuccess(parseListing(data)))
        return { data: null }
      },
      extraOptions: { useAccessTokenIfPossible: true },
      // A broken link may name a listing "constructor", which the cache mistakes for a built-in property.
      providesTags: (_nothing, error, { id }) => (error ? [] : [{ type: 'Listings', id }]),
      // The store holds one record of a listing, in the language that was requested last.
      serializeQueryArgs: ({ queryArgs: { id } }) => ({ id }),
      forceRefetch: ({ currentArg, previousArg }) =>
        currentArg?.localeCode !== previousArg?.localeCode,
      async onCacheEntryAdded({ id }, { dispatch, cacheEntryRemoved }) {
        dispatch(recordOpened({ _id: id }))
        await cacheEntryRemoved
        dispatch(recordClosed({ _id: id }))
      },
    }),
  }),
})

/**
 * The listing for its own page. Shows the stored record while a newer one loads (stale-while-revalidate), and
 * refetches on focus. Guests see a translation; in a preview the host sees the original text.
 */
export function useGetListing(listingId: string, isPreview = false) {
  const language = useUserLocale()
  const localeCode = isPreview ? null : language
  const listing = useAppSelector((state) => selectListing(state, listingId))
  const { error, isFetching, refetch } = listingsApi.endpoints.getListingById.useQuery(
    { id: listingId, localeCode },
    // `refetchOnFocus` would also refetch the pages below this one. They refetch when the guest returns to them.
    { skip: !listingId, refetchOnMountOrArgChange: true, refetchOnFocus: false },
  )
  useOnScreenFocus(
    useCallback(() => {
      if (listingId) void refetch()
    }, [listingId, refetch]),
  )
  const isKnown = Boolean(listing._id)
  const hasFailed = !isKnown && Boolean(error)
  return {
    listing,
    isLoading: !isKnown && !hasFailed && Boolean(listingId),
    hasFailed,
    /** The listing doesn't exist, so a retry is of no use. */
    isNotFound: !listingId || (hasFailed && isNotFound(error)),
    isRetrying: hasFailed && isFetching,
    refetch,
  }
}
