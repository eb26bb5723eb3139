import { useLoadedRecord, type LoadOptions } from 'app/records/useLoadedRecord'
import type { RootState } from 'app/session/rootState'
import { DEFAULT_LISTING } from './listingDetails'
import { getListing } from './listingsSlice'

const listings = {
  key: '_id' as const,
  select: (state: RootState) => state.listingRecords,
  loadAction: (_id: string, inBackground?: boolean) => getListing({ _id, inBackground }),
}

/** The listing that a screen was opened for; an empty one until it has loaded. */
export function useListing(listingId: string, options?: LoadOptions) {
  const { value, ...load } = useLoadedRecord(listings, listingId, options)
  return { listing: value ?? DEFAULT_LISTING, isLoaded: value !== null, ...load }
}
