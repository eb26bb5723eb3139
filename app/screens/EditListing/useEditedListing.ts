import { useDispatch } from 'react-redux'
import { useOnAppForeground } from 'app/navigation/useOnAppForeground'
import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import { getProfileSpacesRequest } from 'app/records/spaces/spacesSlice'
import { useLoadedRecord, type LoadOptions } from 'app/records/useLoadedRecord'
import { getEditedListing, selectEditedListings } from './editedListingsSlice'

const listings = {
  key: '_id' as const,
  select: selectEditedListings,
  loadAction: (_id: string, inBackground?: boolean) => getEditedListing({ _id, inBackground }),
}

/**
 * The listing that an editor was opened for, with the host's original texts; an empty one until it has loaded. The
 * one of `useListing` may be translated.
 */
export function useEditedListing(listingId: string, options?: LoadOptions) {
  const dispatch = useDispatch()
  const { value, ...load } = useLoadedRecord(listings, listingId, options)
  // Some fields belong to the space, which is refetched as well.
  useOnAppForeground(() => void dispatch(getProfileSpacesRequest()))
  return { listing: value ?? DEFAULT_LISTING, isLoaded: value !== null, ...load }
}
