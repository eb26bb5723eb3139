/*
 * Builds and sends the analytics events of a listing's page. The hook binds the listing and the
 * user to the events about images, sections and amenities, whereas the view event and the
 * impression of recommended spaces take nothing from it. The view event goes out under one of two
 * names, depending on whether another listing recommended this one.
 */
import { convertOrigin, CuratedListingData } from 'app/analytics/curatedListingData'
import { getAnonymousId } from 'app/analytics/segmentClient'
import { mergeDefined, send } from 'app/analytics/send'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'

/** The listing that recommended this one, and the position among its similar spaces, counted from 1. */
type RecommendationSource = { id?: string; order?: number }

type View = {
  listing: ListingDetails
  rank?: number
  origin?: string
  searchId?: string | null
  recommendedFrom?: RecommendationSource
}

function ListingsProductView({ listing, rank = 0, origin, searchId, recommendedFrom }: View) {
  const { _id, use_type, metro, neighborhood, images, price_range } = listing
  const isRecommended = Boolean(recommendedFrom?.id)
  // The first part of the category stays even when use_type is missing, so that the metro keeps
  // its second place: without a neighborhood, a metro 'austin' then gives '/austin'. The price is
  // read from a single key that contains a dot, not from a nested object.
  const properties = {
    sort_rank: rank,
    sku: _id,
    origin,
    category: [use_type ?? '', metro, neighborhood]
      .filter((part, position) => position === 0 || part)
      .join('/'),
    click_target: convertOrigin(origin),
    price: (listing as { 'price.hourly'?: number })['price.hourly'],
    cover_image_id: images[0]?.external_id ?? '',
    search_id: searchId ?? null,
    price_range,
    ...(isRecommended && {
      recommended_from: recommendedFrom?.id,
      source: 'popular_listings',
      order_in_listing_carousel: recommendedFrom?.order,
    }),
  }
  send(
    isRecommended ? 'Viewed Product Recommendation' : 'Viewed Product',
    mergeDefined(properties, CuratedListingData(listing)),
  )
}

const TrackRecommendedListingsViewed = () =>
  send('impression', { page_location: 'listing page', source: 'popular_listings' })

/** The events of the listing page. */
export function useListingAnalytics(listing_id: string) {
  const user_id = useAppSelector(ssoIdSelector) ?? ''
  // This is a function so that the time and the anonymous ID are taken when an event is sent, not
  // when the page renders.
  const common = () => ({
    listing_id,
    user_id,
    anonymous_id: getAnonymousId(),
    timestamp: Date.now(),
  })
  return {
    ListingsProductView,
    TrackRecommendedListingsViewed,
    TrackListingImageViewed: (image_id: string) =>
      send('listing image viewed', { ...common(), image_id }),
    TrackListingDescriptionExpanded: () => send('listing description expanded', common()),
    TrackListingSectionExpanded: (section: string) =>
      send('listing section expanded', { ...common(), section }),
    TrackListingAmenitiesExpanded: () => send('amenities expanded', common()),
  }
}
