import { DEFAULT_LISTING } from 'app/records/listings/listingDetails'
import { type HoldOptions, useHeldRecord } from 'app/records/useHeldRecord'
import {
  dropEditedListing,
  getEditedListing,
  holdEditedListing,
  selectEditedListings,
} from './editedListingsSlice'

const listings = {
  select: selectEditedListings,
  hold: holdEditedListing,
  drop: dropEditedListing,
  read: getEditedListing,
}

/** The listing that an editor was opened for, an empty one until it is there. */
export function useEditedListing(listingId: string, options?: HoldOptions) {
  const { value, ...load } = useHeldRecord(listings, listingId, options)
  return { listing: value ?? DEFAULT_LISTING, isHeld: value !== null, ...load }
}
