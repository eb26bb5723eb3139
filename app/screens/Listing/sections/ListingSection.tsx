/*
 * Maps a section key to the component that renders it, so the page can treat its sections as a
 * plain list of keys. It passes each component just the part of the listing or the callbacks that
 * it needs. Whether a section has anything to show is mostly left to the component itself.
 */
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { RecommendedListings } from 'app/screens/Listing/similar/RecommendedListings'
import type { ListingSectionKey } from 'app/screens/Listing/useListingSections'
import { AboutTheSpace } from './AboutTheSpace'
import { GeneralInfo } from './GeneralInfo'
import { InYourBooking } from './InYourBooking'
import { ListingAddOns } from './ListingAddOns'
import { ListingHighlights } from './ListingHighlights'
import { ListingReviews } from './ListingReviews'
import { Location } from './Location'
import { ThingsToKnow } from './ThingsToKnow'
import { WhatsIncluded } from './WhatsIncluded'

type Props = {
  section: ListingSectionKey
  listing: ListingDetails
  scrollToReviews: () => void
  isMessagingHostAllowed: () => boolean
}

export function ListingSection({
  section,
  listing,
  scrollToReviews,
  isMessagingHostAllowed,
}: Props) {
  // Coordinates are stored longitude first: [-0.12, 51.5] means latitude 51.5. Without a location
  // both values are undefined.
  const [longitude, latitude] = listing.location?.coordinates ?? []
  // There is no default, so a new key needs a case of its own; otherwise the component returns
  // undefined.
  switch (section) {
    case 'photos':
      return <GeneralInfo item={listing} scrollToReviews={scrollToReviews} />
    case 'listing_highlights':
      return <ListingHighlights highlights={listing.highlights} />
    case 'whats_included':
      return <WhatsIncluded listing={listing} />
    case 'about_this_space':
      return <AboutTheSpace listing={listing} />
    case 'amenities':
      return <InYourBooking listing={listing} />
    case 'location':
      return <Location latitude={latitude} longitude={longitude} />
    case 'things_to_know':
      return <ThingsToKnow listing={listing} isMessagingHostAllowed={isMessagingHostAllowed} />
    case 'reviews':
      // Takes the parent space's id, unlike the add-ons below, which are looked up by the
      // listing's own id.
      return <ListingReviews parentSpaceId={listing.parentSpaceId} />
    case 'recommended_listings':
      return <RecommendedListings listing={listing} />
    case 'addons':
      return <ListingAddOns listingId={listing._id} />
  }
}
