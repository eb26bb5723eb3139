import { type HoldOptions, useHeldRecord } from 'app/records/useHeldRecord'
import type { RootState } from 'app/session/rootState'
import { DEFAULT_LISTING } from './listingDetails'
import { dropListing, getListing, holdListing } from './listingsSlice'

const listings = {
  select: (state: RootState) => state.listings.records,
  hold: holdListing,
  drop: dropListing,
  read: (listingId: string) => getListing({ listingId }),
}

/** The listing that a screen was opened for, an empty one until it is there. */
export function useListing(listingId: string, options?: HoldOptions) {
  const { value, ...load } = useHeldRecord(listings, listingId, options)
  return { listing: value ?? DEFAULT_LISTING, isHeld: value !== null, ...load }
}
