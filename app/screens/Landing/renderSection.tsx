/*
 * Turns a home screen section into the React element that draws it. `renderSection` looks the
 * section up in the `sections` table and calls the function found there with the section's place,
 * so control passes through a single lookup with no branching. Entries either hand that place on
 * to their component or ignore it. An element returned here may still draw nothing, since
 * components such as `BoardsSection` decide from the store whether they have something to show.
 */
import type { ReactElement } from 'react'
import { UseType } from 'app/records/listings/useTypes'
import { HomePageSection } from './homePageSections'
import { NudgesSection } from './nudges/NudgesSection'
import { AnimatedIdeasBanner } from './photos/AnimatedIdeasBanner'
import { MiCSection } from './photos/MiCSection'
import { ActivityCarouselSection } from './sections/ActivityCarouselSection'
import { ActivitySelectorSection } from './sections/ActivitySelectorSection'
import { BoardsSection } from './sections/BoardsSection'
import { FeaturedSpaceTypeSection } from './sections/FeaturedSpaceTypeSection'
import {
  PopularListingsSection,
  RecentlyViewedListingsSection,
  RecommendedListingsSection,
  UseTypeListingsSection,
} from './sections/listingSections'
import { PlanningTitleSection } from './sections/PlanningTitleSection'
import { PopularSpaceTypesSection } from './sections/PopularSpaceTypesSection'
import { ReferralSection } from './sections/ReferralSection'
import { SearchBarSection } from './sections/SearchBarSection'
import { SpacesNearYouSection } from './sections/SpacesNearYouSection'

/**
 * The `Record` type demands an entry for every `HomePageSection`, so a new section doesn't compile
 * until it gets a component here, and the lookup needs no fallback. The values are functions
 * rather than finished elements because the place is known only at the call.
 */
const sections: Record<HomePageSection, (order: number) => ReactElement> = {
  [HomePageSection.PLANNING_TITLE]: () => <PlanningTitleSection />,
  [HomePageSection.SEARCH]: () => <SearchBarSection />,
  [HomePageSection.ACTIVITY_CAROUSEL]: () => <ActivityCarouselSection />,
  [HomePageSection.ACTIVITY_SELECTOR]: () => <ActivitySelectorSection />,
  [HomePageSection.SPACES_NEAR_YOU]: (order) => <SpacesNearYouSection order={order} />,
  [HomePageSection.RECENTLY_VIEWED]: (order) => <RecentlyViewedListingsSection order={order} />,
  [HomePageSection.RECOMMENDED_LISTINGS]: (order) => <RecommendedListingsSection order={order} />,
  [HomePageSection.POPULAR_LISTINGS]: (order) => <PopularListingsSection order={order} />,
  // The three use type rows share one component and differ only in `useType`, so a change to
  // `UseTypeListingsSection` affects all of them.
  [HomePageSection.EVENT_LISTINGS]: (order) => (
    <UseTypeListingsSection order={order} useType={UseType.Event} />
  ),
  [HomePageSection.PRODUCTION_LISTINGS]: (order) => (
    <UseTypeListingsSection order={order} useType={UseType.Production} />
  ),
  [HomePageSection.MEETING_LISTINGS]: (order) => (
    <UseTypeListingsSection order={order} useType={UseType.Meeting} />
  ),
  [HomePageSection.FEATURED_SPACE_TYPE]: () => <FeaturedSpaceTypeSection />,
  [HomePageSection.POPULAR_SPACE_TYPES]: (order) => <PopularSpaceTypesSection order={order} />,
  [HomePageSection.NUDGES]: () => <NudgesSection />,
  [HomePageSection.MADE_IN_CORVANTIA]: (order) => <MiCSection order={order} />,
  [HomePageSection.SMALL_UGC_BANNER]: (order) => <AnimatedIdeasBanner order={order} />,
  [HomePageSection.BOARDS]: (order) => <BoardsSection order={order} />,
  [HomePageSection.REFERRALS_BANNER]: () => <ReferralSection />,
}

/** The order is the section's place on the home screen, which its events report. */
export const renderSection = (section: HomePageSection, order: number) => sections[section](order)
