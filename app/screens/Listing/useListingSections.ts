/*
 * Decides which sections a listing's page shows and in what order. The full order is put together
 * first, with two experiments adding the highlights or moving the recommended spaces; sections
 * without content are then filtered out. The page's navigation is derived from that filtered list,
 * so it cannot point to a hidden section.
 */
import {
  useListingHighlightsExperiment,
  useRecommendedListingsV2Experiment,
} from 'app/analytics/useExperimentValues'
import { localized } from 'app/i18n/localized'
import type { TextUnder } from 'app/i18n/textKeys'
import type { ListingDetails } from 'app/records/listings/listingDetails'

export const LISTING_SECTIONS = {
  PHOTOS: 'photos',
  LISTING_HIGHLIGHTS: 'listing_highlights',
  WHATS_INCLUDED: 'whats_included',
  ABOUT_SPACE: 'about_this_space',
  AMENITIES: 'amenities',
  LOCATION: 'location',
  ADDONS: 'addons',
  THINGS_TO_KNOW: 'things_to_know',
  REVIEWS: 'reviews',
  RECOMMENDED_LISTINGS: 'recommended_listings',
} as const

export type ListingSectionKey = (typeof LISTING_SECTIONS)[keyof typeof LISTING_SECTIONS]

export type ListingSectionEntry = {
  section: ListingSectionKey
  /** Sections with a title are listed in the page's own navigation. */
  sectionTitle?: string
  extendsFullWidth?: boolean
  hideDivider?: boolean
}

/** Sections for which the listing has nothing to show. */
function getHiddenSections(listing: ListingDetails): ListingSectionKey[] {
  const { location, addOns, hasOptionalAddOns, full_service, amenities } = listing
  // A section that is missing from this record is never hidden here. Add-ons need both an
  // inventory and the optional flag: three items without the flag still hide the section.
  const isEmpty: Partial<Record<ListingSectionKey, boolean>> = {
    location: !location?.coordinates,
    addons: !addOns?.inventory?.length || !hasOptionalAddOns,
    whats_included: !full_service?.active,
    reviews: !listing.parentSpaceId || !listing.space_review_count,
    amenities: !amenities?.length,
  }
  // Only the keys marked true remain; a missing entry gives undefined and is dropped like false.
  return Object.values(LISTING_SECTIONS).filter((section) => isEmpty[section])
}

type TitledSection = TextUnder<'screens.listing.sections'>

/**
 * The type admits only sections that have a text under screens.listing.sections, so a new titled
 * section needs its text first. `more` is spread last and can override the title.
 */
const titled = (section: TitledSection, more: Partial<ListingSectionEntry> = {}) => ({
  section,
  sectionTitle: localized(`screens.listing.sections.${section}`),
  ...more,
})

/** The sections of a listing's page, in order. */
export function useListingSections(listing: ListingDetails, isLoading: boolean) {
  const showsHighlights = useListingHighlightsExperiment()
  const { isRecommendedListingsV2Enabled } = useRecommendedListingsV2Experiment()
  // The return stands after the hooks, because React needs them called in the same order while
  // loading and afterwards.
  if (isLoading) return { filteredSections: [], subNavSections: [] }

  // It has no title and so stays out of the page's navigation, as do the highlights.
  const similar = {
    section: LISTING_SECTIONS.RECOMMENDED_LISTINGS,
    extendsFullWidth: true,
    hideDivider: true,
  }
  // The recommended spaces appear once in either group of the experiment: after the location with
  // V2, otherwise at the very end. The highlights need both their experiment and content in the
  // listing.
  const sections: ListingSectionEntry[] = [
    titled('photos', { extendsFullWidth: true }),
    ...(showsHighlights && listing.highlights
      ? [{ section: LISTING_SECTIONS.LISTING_HIGHLIGHTS }]
      : []),
    titled('whats_included', { extendsFullWidth: true }),
    titled('about_this_space', { hideDivider: true }),
    titled('amenities'),
    titled('addons'),
    titled('location'),
    ...(isRecommendedListingsV2Enabled ? [similar] : []),
    titled('things_to_know', { hideDivider: true }),
    titled('reviews', { hideDivider: true }),
    ...(isRecommendedListingsV2Enabled ? [] : [similar]),
  ]
  const hidden = getHiddenSections(listing)
  // Filtering keeps the order above. A listing without coordinates and reviews loses those two
  // sections, and their entries in the navigation go with them.
  const filteredSections = sections.filter(({ section }) => !hidden.includes(section))
  return {
    filteredSections,
    subNavSections: filteredSections.filter(({ sectionTitle }) => sectionTitle),
  }
}
