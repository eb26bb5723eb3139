import { ScreenKeys } from 'app/analytics/screenKeys'
import { OpenRoute } from 'app/navigation/navigationService'
import { usePrefillDate } from 'app/screens/Search/usePrefillDate'
import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'

/** Opens a listing of the results, and prefills its booking calendar with the day for which it was found. */
export function useOpenListing() {
  const prefillDate = usePrefillDate()
  return (listing: Pick<ListingCardModel, 'id' | 'availabilityHits'>) => {
    prefillDate(listing)
    // Always above the results, even if they were opened from this listing's own page.
    OpenRoute(['ListingScreen', { _id: listing.id, from: ScreenKeys.Search }], false)
  }
}
