/*
 * Names the home screen's sections and decides which of them a guest sees, and in what order.
 * `getHomePageSections` first branches on returning users, then on the experiment for new ones,
 * and joins fixed parts with optional ones. The two maps are keyed by the same ids and are
 * partial, so their readers must handle a section without an entry.
 */
import { referrerSources } from 'app/analytics/referrerSources'

/** The sections of the home screen; analytics events carry their ids. */
export enum HomePageSection {
  PLANNING_TITLE = 'planning-title',
  SEARCH = 'search-bar',
  ACTIVITY_CAROUSEL = 'activity-carousel',
  ACTIVITY_SELECTOR = 'activity-selector',
  SMALL_UGC_BANNER = 'made in corvantia small',
  MADE_IN_CORVANTIA = 'made in corvantia',
  REFERRALS_BANNER = 'referrals-banner',
  SPACES_NEAR_YOU = 'spaces near you',
  BOARDS = 'boards',
  POPULAR_LISTINGS = 'top rated spaces',
  POPULAR_SPACE_TYPES = 'popular space types',
  RECENTLY_VIEWED = 'recently viewed',
  RECOMMENDED_LISTINGS = 'recommended',
  FEATURED_SPACE_TYPE = 'featured space type',
  EVENT_LISTINGS = 'event listings',
  PRODUCTION_LISTINGS = 'production listings',
  MEETING_LISTINGS = 'meeting listings',
  NUDGES = 'nudges',
}

const fullWidth = { hideHorizontalPadding: true }

/** Sections that span the screen and set margins of their own. */
export const HomePageSectionConfig: Partial<
  Record<HomePageSection, { hideHorizontalPadding: boolean }>
> = {
  [HomePageSection.SEARCH]: fullWidth,
  [HomePageSection.BOARDS]: fullWidth,
  [HomePageSection.ACTIVITY_CAROUSEL]: fullWidth,
  [HomePageSection.MADE_IN_CORVANTIA]: fullWidth,
  [HomePageSection.EVENT_LISTINGS]: fullWidth,
  [HomePageSection.PRODUCTION_LISTINGS]: fullWidth,
  [HomePageSection.MEETING_LISTINGS]: fullWidth,
}

/** The referrer source that the next screen event reports after a tap in the section. */
export const ReferrerSourceMapping: Partial<Record<HomePageSection, string>> = {
  [HomePageSection.RECENTLY_VIEWED]: 'explore recently viewed card',
  [HomePageSection.RECOMMENDED_LISTINGS]: 'explore recommended card',
  [HomePageSection.BOARDS]: 'explore boards card',
  [HomePageSection.POPULAR_LISTINGS]: 'explore popular listings',
  [HomePageSection.POPULAR_SPACE_TYPES]: 'explore popular space types button',
  [HomePageSection.ACTIVITY_CAROUSEL]: 'explore popular activities button',
  [HomePageSection.SPACES_NEAR_YOU]: referrerSources.ExploreListingCard,
  [HomePageSection.FEATURED_SPACE_TYPE]: 'explore featured space type',
  [HomePageSection.MADE_IN_CORVANTIA]: 'explore ideas image',
  [HomePageSection.EVENT_LISTINGS]: 'explore event listings',
  [HomePageSection.PRODUCTION_LISTINGS]: 'explore production listings',
  [HomePageSection.MEETING_LISTINGS]: 'explore meeting listings',
}

export const LANDING_LIMITS = {
  POPULAR_LISTINGS: { MIN_LISTINGS: 3, MAX_HORIZONTAL_LISTINGS: 8, MAX_LISTINGS: 13 },
}

/**
 * Two flags matter just for returning users: `hasRecentlyViewedListings` and
 * `isHomepageNudgesExperiment`. `isNewUserHomepageExperiment` is read for the others.
 */
type Guest = {
  isReturningUser: boolean
  hasRecentlyViewedListings: boolean
  isNewUserHomepageExperiment: boolean
  isHomepageNudgesExperiment: boolean
}

/**
 * Closes the list for returning users and for new ones in the experiment.
 */
const discovery = [
  HomePageSection.FEATURED_SPACE_TYPE,
  HomePageSection.POPULAR_SPACE_TYPES,
  HomePageSection.MADE_IN_CORVANTIA,
]

/** The home screen's sections in their order, for this guest. */
export function getHomePageSections(guest: Guest): HomePageSection[] {
  // Search comes second in each variant. The screen looks up its index to make it sticky, so it
  // has to stay in the list.
  const start = [HomePageSection.PLANNING_TITLE, HomePageSection.SEARCH]
  if (guest.isReturningUser) {
    // Nudges and boards exclude each other: the experiment swaps one for the other, at a different
    // position.
    const nudges = guest.isHomepageNudgesExperiment ? [HomePageSection.NUDGES] : []
    const boards = guest.isHomepageNudgesExperiment ? [] : [HomePageSection.BOARDS]
    // Boards and recommendations depend on viewed listings too. A guest who has viewed some gets
    // 10 sections with or without nudges. One who has viewed none gets 8 with nudges and 7
    // without, as the boards are then missing as well.
    const viewed = guest.hasRecentlyViewedListings
      ? [HomePageSection.RECENTLY_VIEWED, ...boards, HomePageSection.RECOMMENDED_LISTINGS]
      : []
    const popular = HomePageSection.POPULAR_LISTINGS
    return [
      ...start,
      HomePageSection.ACTIVITY_CAROUSEL,
      ...nudges,
      ...viewed,
      popular,
      ...discovery,
    ]
  }
  // Three listing rows take the place of the personal sections, which makes 9 sections in total.
  if (guest.isNewUserHomepageExperiment) {
    return [
      ...start,
      HomePageSection.ACTIVITY_CAROUSEL,
      HomePageSection.EVENT_LISTINGS,
      HomePageSection.PRODUCTION_LISTINGS,
      HomePageSection.MEETING_LISTINGS,
      ...discovery,
    ]
  }
  // New users outside the experiment get a short screen of 5 sections, with the activity selector
  // instead of the carousel and without the closing part.
  return [
    ...start,
    HomePageSection.ACTIVITY_SELECTOR,
    HomePageSection.SMALL_UGC_BANNER,
    HomePageSection.SPACES_NEAR_YOU,
  ]
}
