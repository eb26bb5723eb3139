import { weakMapMemoize } from '@reduxjs/toolkit'
import {
  selectCarouselFiltersIncludesFullService,
  selectFoundListings,
  selectIsFullServiceFilterSelected,
} from 'app/screens/Search/derivedSearchSelectors'
import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'
import { useAppSelector } from 'app/session/useAppSelector'

export type SearchRow =
  | ({ type: 'listing' } & ListingCardModel)
  | { type: 'banner'; id: 'banner' }
  | { type: 'suggestive'; id: 'suggestive' }

const banner: SearchRow = { type: 'banner', id: 'banner' }
const suggestive: SearchRow = { type: 'suggestive', id: 'suggestive' }

/** The suggestion follows the second listing. */
const BEFORE_SUGGESTIVE = 2

/** The same record for the same listing, so that an unchanged row is not drawn again. */
const toRow = weakMapMemoize((listing: ListingCardModel): SearchRow => ({
  type: 'listing',
  ...listing,
}))

/** The found listings, and among them what explains or suggests venues with food and drink. */
export function useAugmentedListingData() {
  const listings = useAppSelector(selectFoundListings)
  const isSelected = useAppSelector(selectIsFullServiceFilterSelected)
  const isOffered = useAppSelector(selectCarouselFiltersIncludesFullService)

  const rows = listings.map((listing) => toRow(listing))
  // A new search has no listings at first. While a further page loads, no row may come or go.
  if (rows.length) {
    if (isSelected) rows.unshift(banner)
    else if (isOffered) rows.splice(BEFORE_SUGGESTIVE, 0, suggestive)
  }
  return { augmentedListingData: rows }
}
