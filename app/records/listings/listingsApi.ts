import { useCallback } from 'react'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { isNotFound } from 'app/services/server/classifyError'
import { corvantiaApi } from 'app/services/server/corvantiaApi'
import { Endpoints } from 'app/services/server/endpoints'
import { recordLeft, recordOpened } from 'app/services/state/keptById'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectListing } from './listingSelectors'
import { getListingSuccess } from './listingsSlice'
import { listingParts, parseListing } from './parseListing'

type ListingQuery = { id: string; localeCode: string | null }

export const listingsApi = corvantiaApi.injectEndpoints({
  endpoints: (build) => ({
    /** Puts the listing among those of the store, and keeps it there as long as the cache would. */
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
      // A broken link may name a listing "constructor", which the cache takes for its own.
      providesTags: (_nothing, error, { id }) => (error ? [] : [{ type: 'Listings', id }]),
      // The store holds one record of a listing, in the language that was asked for last.
      serializeQueryArgs: ({ queryArgs: { id } }) => ({ id }),
      forceRefetch: ({ currentArg, previousArg }) =>
        currentArg?.localeCode !== previousArg?.localeCode,
      async onCacheEntryAdded({ id }, { dispatch, cacheEntryRemoved }) {
        dispatch(recordOpened({ _id: id }))
        await cacheEntryRemoved
        dispatch(recordLeft({ _id: id }))
      },
    }),
  }),
})

/**
 * The listing for its own page, which keeps what it shows while a newer record loads. Guests read a
 * translation; to its host it speaks as it was written.
 */
export function useGetListing(listingId: string, isPreview = false) {
  const language = useUserLocale()
  const localeCode = isPreview ? null : language
  const listing = useAppSelector((state) => selectListing(state, listingId))
  const { error, isFetching, refetch } = listingsApi.endpoints.getListingById.useQuery(
    { id: listingId, localeCode },
    // The pages below this one wait until their guest comes back to them.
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
    /** There is no such listing, so that another try is of no use. */
    isGone: !listingId || (hasFailed && isNotFound(error)),
    isRetrying: hasFailed && isFetching,
    refetch,
  }
}
