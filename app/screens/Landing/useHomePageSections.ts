/*
 * Works out which sections the home screen shows, from the guest's history and two experiments.
 * The same values feed two tracking effects, which report the experiments after rendering, while
 * the section list itself is computed from a deferred copy.
 */
import { useDeferredValue, useEffect } from 'react'
import {
  TrackNewUserHomePageExperimentLoaded,
  TrackNudgesHomePageExperimentLoaded,
} from 'app/analytics/homeEvents'
import { useAppSelector } from 'app/session/useAppSelector'
import { getHomePageSections } from './homePageSections'
import { selectHasRecentlyViewedListings, selectIsReturningUser } from './landingSelectors'
import { useHomepageNudgesExperiment, useNewUserHomepageExperiment } from './useHomepageExperiments'

export function useHomePageSections() {
  const isReturningUser = useAppSelector(selectIsReturningUser)
  const hasRecentlyViewedListings = useAppSelector(selectHasRecentlyViewedListings)
  const isNewUserHomepageExperiment = useNewUserHomepageExperiment()
  const { isVariant, isUserInExperiment } = useHomepageNudgesExperiment()

  // Reports the new-guest experiment only for guests who aren't returning, and again if the
  // variant changes while the screen is mounted.
  useEffect(() => {
    if (!isReturningUser) TrackNewUserHomePageExperimentLoaded(isNewUserHomepageExperiment)
  }, [isReturningUser, isNewUserHomepageExperiment])
  // Depends on membership rather than on the variant, so members who don't get the variant are
  // reported too, with `false`.
  useEffect(() => {
    if (isUserInExperiment) TrackNudgesHomePageExperimentLoaded(isVariant)
  }, [isUserInExperiment, isVariant])

  const guest = {
    isReturningUser,
    hasRecentlyViewedListings,
    isNewUserHomepageExperiment,
    isHomepageNudgesExperiment: isVariant,
  }
  // Deferred rendering: the first search changes the sections, while the user is scrolling the results above them.
  return getHomePageSections(useDeferredValue(guest))
}
