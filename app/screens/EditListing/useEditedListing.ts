import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import { useLoadedRecord, type LoadOptions } from 'app/records/useLoadedRecord'
import { getEditedListing, selectEditedListings } from './editedListingsSlice'

const listings = {
  key: '_id' as const,
  select: selectEditedListings,
  read: (_id: string) => getEditedListing({ _id }),
}

/** The listing that an editor was opened for, an empty one until it is there. */
export function useEditedListing(listingId: string, options?: LoadOptions) {
  const { value, ...load } = useLoadedRecord(listings, listingId, options)
  return { listing: value ?? DEFAULT_LISTING, isHeld: value !== null, ...load }
}
