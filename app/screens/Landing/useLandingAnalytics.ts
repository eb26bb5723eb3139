/*
 * Wraps two home page events so that callers pass only the section or source, and the current user
 * type is added here.
 */
import * as events from 'app/analytics/homeEvents'
import { useUserType } from './useUserType'

export function useLandingAnalytics() {
  const userType = useUserType()
  return {
    TrackHomePageSectionViewed: (section: string) =>
      events.TrackHomePageSectionViewed(section, userType),
    TrackHomePageCarouselScrolled: (source: string) =>
      events.TrackHomePageCarouselScrolled(source, userType),
  }
}
