/*
 * Reads the home screen's part of the store and derives what its sections show. Plain selectors
 * return stored values. Those built with `createSelector` create new arrays or labels, and keep
 * the result until an input changes, so that components don't render again needlessly. The use
 * type selectors build on one stored activity and come in two forms, with and without a default.
 */
import { createSelector } from '@reduxjs/toolkit'
import { getActivityIdFromUseType } from 'app/records/listings/photoCategories'
import { DEFAULT_USE_TYPE, type UseType } from 'app/records/listings/useTypes'
import { getSearchAvailabilityFilterLabel } from 'app/records/search/availabilityLabel'
import { dropPastDays } from 'app/records/search/dropPastDays'
import {
  selectEnteredActivityByKeyword,
  selectEnvSearchActivities,
  selectHasEnvFailed,
} from 'app/session/envSelectors'
import type { RootState } from 'app/session/rootState'
import { preferredLangSelector, ssoIdSelector } from 'app/session/userSelectors'
import { CAROUSEL_ACTIVITIES, NEW_USER_CAROUSEL_ACTIVITIES } from './carouselActivities'
import { NudgeTypePriority, validateSection } from './nudgeRules'

export const selectLandingRecommendedListings = (state: RootState) =>
  state.landing.recommendedListings
export const selectRecentlyViewedListings = (state: RootState) =>
  state.landing.recentlyViewedListings
export const selectHasRecentlyViewedListings = (state: RootState) =>
  state.landing.recentlyViewedListings.length > 0
export const selectPopularListings = (state: RootState) => state.landing.popularListings
export const selectIsLoadingPopularListings = (state: RootState) =>
  state.landing.isLoadingPopularListings
/** Without the server's settings the listings aren't even requested. */
export const selectHaveListingsFailed = (state: RootState) =>
  state.landing.haveListingsFailed || selectHasEnvFailed(state)
export const selectHoldLoaderForInitialListings = (state: RootState) =>
  state.landing.holdLoaderForInitialListings
export const selectPopularSpaceTypes = (state: RootState) => state.landing.popularSpaceTypes
export const selectIsReturningUser = (state: RootState) => state.landing.isReturningUser

/**
 * Despite its name, `recentUseType` holds a whole activity, with its `dropdown` and `use_type`.
 */
const selectRecentActivity = (state: RootState) => state.landing.initialParameters.recentUseType
const selectDefaultActivity = selectEnteredActivityByKeyword(DEFAULT_USE_TYPE.toLowerCase())

const selectUseTypeDropDown = (state: RootState) => selectRecentActivity(state)?.dropdown ?? ''
export const selectRecentUseType = (state: RootState) => selectRecentActivity(state)?.use_type ?? ''
/**
 * `||` also skips an empty string, so the default activity steps in when there is no recent one.
 * The result is '' until either is available.
 */
export const selectUseTypeDropDownWithDefault = (state: RootState) =>
  selectUseTypeDropDown(state) || selectDefaultActivity(state)?.dropdown || ''
export const selectRecentUseTypeWithDefault = (state: RootState) =>
  selectRecentUseType(state) || selectDefaultActivity(state)?.use_type || ''

export const selectMiCActivityId = (state: RootState) =>
  getActivityIdFromUseType(selectRecentUseTypeWithDefault(state))
export const selectMiCImages = (state: RootState) => state.landing.micImages
/**
 * Each call creates a new selector, but it returns the stored array itself, so the result stays
 * stable.
 */
export const selectLandingListingsForUseType = (useType: UseType) => (state: RootState) =>
  state.landing.newUserListings[useType]?.listings

export const selectActivityCarouselActivities = createSelector(
  [selectEnvSearchActivities, selectIsReturningUser],
  (activities, isReturningUser) => {
    const order = isReturningUser ? CAROUSEL_ACTIVITIES : NEW_USER_CAROUSEL_ACTIVITIES
    // The fixed list sets the order, and ids that the settings lack are skipped. With 'dinner',
    // 'meeting' and 'podcast-recording' available, a returning user gets dinner and meeting, a new
    // one meeting, dinner and podcast-recording.
    return order.flatMap((id) => (activities ?? []).filter((activity) => activity.id === id))
  },
)

export const selectNudges = (state: RootState) => state.landing.nudges
export const selectIsNudgesLoading = (state: RootState) => state.landing.isNudgesLoading
const selectNudgeSearch = (state: RootState) => state.landing.nudges.search

/**
 * Picks the first type in order of priority that passes validation. `undefined` means either that
 * the nudges are still loading or that none qualifies.
 */
export const selectNudgeType = createSelector(
  [selectNudges, selectIsNudgesLoading, ssoIdSelector],
  (nudges, isLoading, userId = '') =>
    isLoading ? undefined : NudgeTypePriority.find((type) => validateSection(type, nudges, userId)),
)

/**
 * The search is spread last, so its fields override the options above. Without a search, nothing
 * is added.
 */
export const selectNudgeSearchDateLabel = createSelector(
  [selectNudgeSearch, preferredLangSelector],
  (search, preferredLocale) =>
    getSearchAvailabilityFilterLabel({
      isCarousel: true,
      preferredLocale,
      noDefaultLabel: true,
      ...(search && dropPastDays(search)),
    }),
)
