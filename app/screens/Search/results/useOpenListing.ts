import { ScreenKeys } from 'app/analytics/screenKeys'
import { OpenRoute } from 'app/navigation/navigationService'
import { usePrefillDate } from 'app/screens/Search/usePrefillDate'
import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'

/** Opens a found listing, whose booking calendar starts at the day that it was found for. */
export function useOpenListing() {
  const prefillDate = usePrefillDate()
  return (listing: Pick<ListingCardModel, 'id' | 'availabilityHits'>) => {
    prefillDate(listing)
    // Above the results, also where the address on its own page has led to them.
    OpenRoute(['ListingScreen', { _id: listing.id, from: ScreenKeys.Search }], false)
  }
}
