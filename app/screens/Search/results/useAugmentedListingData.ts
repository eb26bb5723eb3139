import type { SearchHit } from 'app/records/search/searchSlice'
import {
  selectCarouselFiltersIncludesFullService,
  selectFoundHits,
  selectIsFullServiceFilterSelected,
} from 'app/screens/Search/derivedSearchSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

/** Placeholders in the list of hits, for the rows that explain or suggest venues with food and drink. */
export const banner: SearchHit = { _id: 'banner' }
export const suggestive: SearchHit = { _id: 'suggestive' }

/** The suggestion follows the second listing. */
const BEFORE_SUGGESTIVE = 2

/** The rows of the results. */
export function useAugmentedListingData() {
  const hits = useAppSelector(selectFoundHits)
  const isSelected = useAppSelector(selectIsFullServiceFilterSelected)
  const isOffered = useAppSelector(selectCarouselFiltersIncludesFullService)

  // A new search has no listings at first. While a further page loads, no row may appear or disappear.
  if (!hits.length || (!isSelected && !isOffered)) return { augmentedListingData: hits }
  const rows = [...hits]
  if (isSelected) rows.unshift(banner)
  else rows.splice(BEFORE_SUGGESTIVE, 0, suggestive)
  return { augmentedListingData: rows }
}
