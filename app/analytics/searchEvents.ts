/*
 * Sends the events of the search screens: experiments, filters, keywords, price details and
 * images. Each function builds its properties and hands them to `send` at once, keeping nothing.
 * Many parameters are passed on in shorthand, so their names, snake case included, are the
 * property names of the event; renaming one changes what is sent.
 */
import { device } from 'app/platform/device/device'
import type { Properties } from 'app/platform/reports/analyticsClient'
import { SEARCH_VARIANTS } from './experiments'
import { getAnonymousId } from './segmentClient'
import { send } from './send'

type LoadedExperiment = {
  experimentName?: string | null
  experimentVariant?: string
  experimentVariantId?: string | number | null
  userParams?: Properties
  ssoId?: string | null
}

/** The baseline is no experiment and sends nothing. */
export async function SearchExperimentLoaded(experiment: LoadedExperiment) {
  const { experimentName, experimentVariant, experimentVariantId, userParams, ssoId } = experiment
  // Without a name or a variant there is nothing to attribute, so no event is sent. A missing
  // variant id does not prevent it.
  if (!experimentName || !experimentVariant) return
  if (experimentVariant === SEARCH_VARIANTS.BASELINE) return
  // The order of the spread matters: `userParams` can override the experiment's fields, but not
  // the ids and the device type after it.
  send('experiment loaded', {
    experiment_name: experimentName,
    experiment_variant: experimentVariant,
    experiment_variant_id: experimentVariantId,
    ...userParams,
    sso_id: ssoId ?? null,
    anonymous_id: getAnonymousId(),
    device_type: device.osName,
  })
}

/**
 * Without an argument, the label is sent as an empty text.
 */
export const TrackUnknownActivityEntered = (label = '') =>
  send('search: activity not found', { label })

export const CoverImageToggled = (search_id: string, changed_to: string) =>
  send('cover image toggle changed', { search_id, changed_to })

/** @public */
export const ImageLoaded = (imageId: string, width: number, height: number, time: number) =>
  send('image loaded', { imageId, height, width, time })

/**
 * Either id may be null and is passed to `send` as such.
 */
export const CarouselAnalytics = (
  listing_id: string | null,
  search_id: string | null,
  source?: string,
) => send('carousel viewed', { listing_id, search_id, source })

export const TrackPriceDetailsOpened = (search_id: string | null) =>
  send('Price details opened', { search_id })

export const TrackFiltersOpened = () => send("'More filters' opened")

/**
 * The type is the same for each keyword; the anonymous id is sent alongside the `ssoId` given.
 */
export const TrackKeywordSearch = (keyword: string, ssoId: string) =>
  send('keyword search', {
    keyword,
    type: 'features',
    anonymous_id: getAnonymousId(),
    sso_id: ssoId,
  })

export const TrackSearchAvailabilityApplyTime = () => send('search_availability_apply_time')

export const TrackSearchAvailabilitySkipTime = () => send('search_availability_skip_time')

export const TrackAvailabilityTypeToggled = (tab: string) => send('date time tab changed', { tab })
