/*
 * Adapts the shared listing card to the home screen: it picks the price data to show, sets the
 * width and handles the press. A press first records the tap source with the listing, its place
 * and the user type, then opens the listing's screen. The ghost variant is a placeholder of the
 * same width.
 */
import { originTypes } from 'app/analytics/analyticsSlice'
import { useShouldSeeTotalPrice } from 'app/analytics/useExperimentValues'
import { useTapSource } from 'app/analytics/useTapSource'
import { Navigate } from 'app/navigation/navigationService'
import { ReferrerSourceMapping, type HomePageSection } from 'app/screens/Landing/homePageSections'
import { useUserType } from 'app/screens/Landing/useUserType'
import { GhostListingCard } from 'app/screens/ListingCards/GhostListingCard'
import { ListingCard } from 'app/screens/ListingCards/ListingCard'
import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'
import { windowWidth } from 'app/theme/window'
import { withShortestBooking } from './withShortestBooking'

type Props = {
  listing: ListingCardModel
  index: number
  section: HomePageSection
  optimizedWidth?: number
}

export function LandingListingCard({
  listing,
  index,
  section,
  optimizedWidth = windowWidth,
}: Props) {
  const shouldSeeTotalPrice = useShouldSeeTotalPrice()
  const userType = useUserType()
  const setTapSource = useTapSource()

  // The place is counted from 1 in the event but from 0 in the navigation: the third card reports
  // order '3' and passes rank 2.
  const openListing = () => {
    setTapSource(ReferrerSourceMapping[section] ?? '', {
      listingID: listing.id,
      order: String(index + 1),
      user_type: userType,
    })
    Navigate('ListingScreen', { _id: listing.id, rank: index, from: 'LandingScreen' })
  }

  return (
    <ListingCard
      listing={shouldSeeTotalPrice ? withShortestBooking(listing) : listing}
      origin={originTypes.LandingScreen}
      onPress={openListing}
      containerStyle={{ width: optimizedWidth }}
      optimizedWidth={optimizedWidth}
      zone2BVariant={null}
    />
  )
}

/**
 * Shares the real card's default width, so a caller that passes its own width should give both the
 * same one.
 */
export const GhostLandingListingCard = ({ width = windowWidth }: { width?: number }) => (
  <GhostListingCard containerStyle={{ width }} zone2BVariant={null} />
)
