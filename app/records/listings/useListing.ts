import { useLoadedRecord, type LoadOptions } from 'app/records/useLoadedRecord'
import type { RootState } from 'app/session/rootState'
import { DEFAULT_LISTING } from './listingDetails'
import { getListing } from './listingsSlice'

const listings = {
  key: '_id' as const,
  select: (state: RootState) => state.listingRecords,
  read: (_id: string, isQuiet?: boolean) => getListing({ _id, isQuiet }),
}

/** The listing that a screen was opened for; an empty one until it has loaded. */
export function useListing(listingId: string, options?: LoadOptions) {
  const { value, ...load } = useLoadedRecord(listings, listingId, options)
  return { listing: value ?? DEFAULT_LISTING, isLoaded: value !== null, ...load }
}
