/*
 * Defines the horizontal listing rows of the home screen. Each component reads its own listings
 * from the store and hands them to the shared row, together with a section key, a localized title
 * and its position on the page. They differ in where the listings come from, how many are passed
 * on and whether a loading state is shown.
 */
import { localized } from 'app/i18n/localized'
import { UseType } from 'app/records/listings/useTypes'
import { HomePageSection, LANDING_LIMITS } from 'app/screens/Landing/homePageSections'
import {
  selectIsLoadingPopularListings,
  selectLandingListingsForUseType,
  selectLandingRecommendedListings,
  selectPopularListings,
  selectRecentlyViewedListings,
} from 'app/screens/Landing/landingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ListingRowSection } from './ListingRowSection'

type Props = { order: number }

const { MIN_LISTINGS, MAX_HORIZONTAL_LISTINGS } = LANDING_LIMITS.POPULAR_LISTINGS

export const RecommendedListingsSection = ({ order }: Props) => (
  <ListingRowSection
    section={HomePageSection.RECOMMENDED_LISTINGS}
    order={order}
    title={localized('ideas_pages.all_activities.filters.sort_by.recommended')}
    listings={useAppSelector(selectLandingRecommendedListings)}
  />
)

export const RecentlyViewedListingsSection = ({ order }: Props) => (
  <ListingRowSection
    section={HomePageSection.RECENTLY_VIEWED}
    order={order}
    title={localized('landing.section.recently_viewed.title')}
    listings={useAppSelector(selectRecentlyViewedListings)}
  />
)

/**
 * Too few listings count as none: with a minimum of 3 and a maximum of 10, for example, 2 listings
 * become an empty list, 3 are all passed on and 14 are cut to the first 10.
 */
export function PopularListingsSection({ order }: Props) {
  const listings = useAppSelector(selectPopularListings)
  return (
    <ListingRowSection
      section={HomePageSection.POPULAR_LISTINGS}
      order={order}
      title={localized('landing.section.popular_listings.title')}
      listings={listings.length < MIN_LISTINGS ? [] : listings.slice(0, MAX_HORIZONTAL_LISTINGS)}
    />
  )
}

/**
 * Pairs each use type with its section key and its title's key. `as const` keeps the pairs as
 * tuples of literals, so that destructuring yields two precisely typed values. A use type without
 * an entry would make that destructuring throw.
 */
const sectionsOfUseTypes = {
  [UseType.Event]: [HomePageSection.EVENT_LISTINGS, 'landing.section.event_listings.title'],
  [UseType.Production]: [
    HomePageSection.PRODUCTION_LISTINGS,
    'landing.section.production_listings.title',
  ],
  [UseType.Meeting]: [HomePageSection.MEETING_LISTINGS, 'landing.section.meeting_listings.title'],
} as const

/** The listings of one use type, for a new guest. */
export function UseTypeListingsSection({ order, useType }: Props & { useType: UseType }) {
  // Listings that haven't arrived become an empty list, so that `slice` works; the loading flag
  // tells the row that more may follow.
  const listings = useAppSelector(selectLandingListingsForUseType(useType)) ?? []
  const isLoading = useAppSelector(selectIsLoadingPopularListings)
  const [section, title] = sectionsOfUseTypes[useType]
  return (
    <ListingRowSection
      section={section}
      order={order}
      title={localized(title)}
      listings={listings.slice(0, MAX_HORIZONTAL_LISTINGS)}
      isFullWidth
      isLoading={isLoading}
    />
  )
}
