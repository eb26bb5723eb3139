/*
 * Wraps gates, dynamic configs and experiments in one hook each, so that screens need to know
 * neither the names from `experimentNames` nor the fallbacks. Each value is read with a fallback
 * that leaves the feature off or the setting empty. Two of the hooks build on others: the total
 * price combines a gate with an experiment, and the histogram depends on the total price.
 */
import { useDynamicConfig, useExperiment, useGate } from 'app/platform/experiments/useExperiments'
import * as names from './experimentNames'

/** Whether the app is closed for maintenance, and its end in seconds since 1970. */
export function useAppMaintenanceConfig() {
  // The fallbacks mean open for use, with no known end.
  const config = useDynamicConfig(names.APP_MAINTENANCE_CONFIG)
  return {
    isMaintenance: config.get('isMaintenance', false),
    time: config.get<number | null>('time', null),
  }
}

export const useDisintermediationConfig = () => ({
  emailRegex: useDynamicConfig(names.DISINTERMEDIATION_EMAIL_CONFIG).get('email_regex', ''),
})

/** One parameter for each one-time tip. */
export const useNuxConfig = () => useDynamicConfig(names.NUX_CONFIG)

export function useContextualFiltersExperiment() {
  const experiment = useExperiment(names.CONTEXTUAL_FILTER_EXPERIMENT)
  // The carousel shows for exactly one value: "contextual_suggested" gives true, while the
  // fallback '' or another type gives false. The raw type is returned as well.
  const carouselType = experiment.get<string>(names.CONTEXTUAL_FILTER_EXPERIMENT_VALUE, '')
  return {
    variant: experiment.groupName,
    displayCarousel: carouselType === 'contextual_suggested',
    carouselType,
  }
}

/**
 * The other experiment hooks here pass no options; this one lets the caller turn off the exposure
 * log for its own read.
 */
export const useOpenDateTimeOnSearchExperiment = (disableExposureLog = false) =>
  useExperiment(names.DEFAULT_OPEN_DATE_TIME_EXPERIMENT, { disableExposureLog }).get(
    names.DEFAULT_OPEN_DATE_TIME_EXPERIMENT_VALUE,
    false,
  )

/**
 * Returns a new object on each render, which is always truthy: callers must read the field, and
 * should not use the object itself as an effect dependency.
 */
export const useGeoExpansionExperiment = () => ({
  isGeoExpansionEnabled: useExperiment(names.GEO_EXPANSION_EXPERIMENT).get(
    names.GEO_EXPANSION_EXPERIMENT_VALUE,
    false,
  ),
})

export const useSearchDeboostExperiment = () => ({
  isSearchDeboostEnabled: useExperiment(names.SEARCH_DEBOOST).get(
    names.SEARCH_DEBOOST_EXPERIMENT_VALUE,
    false,
  ),
})

export const useSearchRankingNewListingExperiment = () => ({
  isSearchRankingNewListingEnabled: useExperiment(names.SEARCH_RANKING_NEW_LISTING).get(
    names.SEARCH_RANKING_NEW_LISTING_EXPERIMENT_VALUE,
    false,
  ),
})

export const useSearchDatelessAvailabilityExperiment = () => ({
  isSearchDatelessAvailabilityEnabled: useExperiment(
    names.SEARCH_DATELESS_AVAILABILITY_EXPERIMENT,
  ).get(names.SEARCH_DATELESS_AVAILABILITY_EXPERIMENT_VALUE, false),
})

/**
 * Not exported, because the gate in `useShouldSeeTotalPrice` can also turn the price on.
 */
const useDatelessTotalPriceExperiment = () =>
  useExperiment(names.SEARCH_CARDS_DATELESS_TOTAL_PRICE_EXPERIMENT_V2).get(
    names.SEARCH_CARDS_DATELESS_TOTAL_PRICE_EXPERIMENT_V2_VALUE,
    false,
  )

/** Reads both values in any case, so that the user's exposure to the experiment is always logged. */
export function useShouldSeeTotalPrice() {
  const isGateOpen = useGate('show_total_price')
  const isInVariant = useDatelessTotalPriceExperiment()
  return isGateOpen || isInVariant
}

export function useShouldSeePriceRangeHistogram() {
  // Both hooks run before the `&&`. Calling the second one inside it would skip its hooks while
  // the gate is closed, and React needs the same hooks in each render. An open gate alone is not
  // enough: with no total price the histogram stays hidden.
  const isGateOpen = useGate('show_total_price_filter_histogram')
  const shouldSeeTotalPrice = useShouldSeeTotalPrice()
  return isGateOpen && shouldSeeTotalPrice
}

export function useListingUXRefreshExperiment() {
  const experiment = useExperiment(names.LISTING_REFRESH_EXPERIMENT)
  return {
    variant: experiment.groupName,
    displayUXRefresh: experiment.get(names.LISTING_REFRESH_EXPERIMENT_VALUE, false),
  }
}

export const useListingHighlightsExperiment = () =>
  useExperiment(names.LISTING_HIGHLIGHTS_V2_EXPERIMENT).get(
    names.LISTING_HIGHLIGHTS_V2_EXPERIMENT_VALUE,
    false,
  )

export const useRecommendedListingsV2Experiment = () => ({
  isRecommendedListingsV2Enabled: useExperiment(names.RECOMMENDED_LISTINGS_V2_EXPERIMENT).get(
    names.RECOMMENDED_LISTINGS_V2_EXPERIMENT_VALUE,
    false,
  ),
})

export const useSetUpTimeExperiment = () =>
  useExperiment(names.SET_UP_TIME_EXPERIMENT).get(names.SET_UP_TIME_EXPERIMENT_VALUE, false)

export const useTermsExperiment = () =>
  useExperiment(names.TERMS_EXPERIMENT).get(names.TERMS_EXPERIMENT_VALUE, false)

export const useKlarnaExperiment = () =>
  useExperiment(names.KLARNA_EXPERIMENT).get(names.KLARNA_EXPERIMENT_VALUE, false)
