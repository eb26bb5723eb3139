/*
 * Sends the home page's events about sections, the carousel and two experiments. Both experiments
 * use the same event name and are told apart by `experiment_name`, with the user's group given as
 * `test` or `control`.
 */
import { send } from './send'

const variant = (isVariant: boolean) => (isVariant ? 'test' : 'control')

export const TrackHomePageSectionLoaded = (section_name: string, index: number) =>
  send('Section loaded', { screen: 'explore', section_name, index })

export const TrackHomePageSectionViewed = (section_name: string, user_type: string) =>
  send('Section viewed', { section_location: 'app homepage', section_name, user_type })

/**
 * A scroll is reported under the event name `Carousel viewed`, so that is the name to look for in
 * the reports.
 */
export const TrackHomePageCarouselScrolled = (source: string, user_type: string) =>
  send('Carousel viewed', { source, user_type })

export const TrackNewUserHomePageExperimentLoaded = (isVariant: boolean) =>
  send('experiment loaded', {
    experiment_name: 'new_user_homepage',
    experiment_variant: variant(isVariant),
  })

export const TrackNudgesHomePageExperimentLoaded = (isVariant: boolean) =>
  send('experiment loaded', {
    experiment_name: 'returning_user_homepage_nudges',
    experiment_variant: variant(isVariant),
  })
