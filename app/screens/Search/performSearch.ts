/*
 * Runs a listing search as a saga, from the guest's filter to a payload of listings keyed by id.
 * `performSearch` updates the user's attributes, picks an experiment variant, gathers a context
 * from the store and builds the query, which `findSpaces` sends and evaluates. The home screen's
 * own searches skip the experiment, the recent search and the total prices, and their payload has
 * no total or next index. Nothing is caught here: an empty page throws `NO_RESULTS`, so the caller
 * has to handle errors.
 */
import { call, put, select } from 'typed-redux-saga'
import { getSearchExperimentVariant, SEARCH_VARIANTS, updateUser } from 'app/analytics/experiments'
import { getSearchExperiments } from 'app/analytics/remoteConfig'
import { SearchExperimentLoaded } from 'app/analytics/searchEvents'
import { ViewedProductCategory, ViewedSearchResult } from 'app/analytics/searchResultEvents'
import { convertToBuffer } from 'app/basics/converters'
import { isEqual } from 'app/basics/isEqual'
import { selectDisplayBadging } from 'app/records/search/searchedActivity'
import type { SearchFilter } from 'app/records/search/searchFilter'
import { searchMade } from 'app/records/search/searchMade'
import {
  filterSelector,
  selectFirstPageNewListingSpotId,
  selectImageFilters,
  selectImageFiltersSelected,
  selectIsSearchIdle,
  selectSearchNextIndex,
  selectSearchParamsForPrices,
} from 'app/records/search/searchSelectors'
import {
  clearFirstPageNewListingSpotId,
  NO_RESULTS,
  postFirstPageNewListingSpotId,
  postSearchId,
  setExperimentValues,
  type SearchHit,
  type SearchRequestOptions,
  type SearchResultPayload,
} from 'app/records/search/searchSlice'
import { selectEnteredActivityByKeyword } from 'app/session/envSelectors'
import { ssoIdSelector } from 'app/session/userSelectors'
import { hasCalendarDateFilter, hasFlexibleDateFilter } from './availability'
import { coverImageIndex } from './coverImageIndex'
import { selectSearchedSlots, toListingCard } from './derivedSearchSelectors'
import { getProposedPrice } from './getProposedPrice'
import { selectPlacesLocation } from './placesSelectors'
import { searchListingsPricesRequest } from './searchListingsPricesSlice'
import { setSearchParams } from './searchParamsForPricesSlice'
import {
  buildSearchParams,
  formatSearchParamsForPricesReq,
  toNamedFilter,
  type SearchContext,
  type SearchQuery,
} from './searchQuery'
import { findListingsApi } from './searchRequests'
import { getViewportWorker } from './viewport'

type UserParams = { activity: string; location: string; useType: string }

function* updateStatsigUser({ keyword, location }: SearchFilter) {
  // The home screen's own searches have the activity's id as their keyword, the guest's have its label.
  const activity = yield* select(selectEnteredActivityByKeyword(keyword))
  const prediction = yield* select(selectPlacesLocation)
  // `||` makes an empty description fall back to the filter's location too. An unknown activity
  // becomes '', which `performSearchExperiments` tests for.
  const userParams: UserParams = {
    activity: activity?.id ?? '',
    location: (prediction?.description || location).toLowerCase(),
    useType: activity?.use_type?.toLowerCase() ?? '',
  }
  yield* call(updateUser, yield* select(ssoIdSelector), userParams)
  return { activity, userParams }
}

/**
 * Returns the variant's id for the query, or null for the baseline.
 */
function* performSearchExperiments(userParams: UserParams, geoExp: string) {
  const ssoId = (yield* select(ssoIdSelector)) ?? ''
  const result = yield* call(getSearchExperimentVariant, ssoId, getSearchExperiments())
  const { name, variant, variantId } = result
  // The event goes out while the next index is negative, and on every search without a known
  // activity.
  if (!userParams.activity || (yield* select(selectSearchNextIndex)) < 0) {
    yield* call(SearchExperimentLoaded, {
      experimentName: name,
      experimentVariant: variant,
      experimentVariantId: variantId,
      userParams,
      ssoId,
    })
  }
  yield* put(setExperimentValues({ ...result, geoExp }))
  return variant === SEARCH_VARIANTS.BASELINE ? null : variantId
}

/** The part of a search that is stored, to resume it later. */
function recentSearch(filter: SearchFilter, activityId: string) {
  const { dates, dows, months, startTime, endTime, startIndex, endIndex } = filter
  const { calendarType, calendar } = filter
  const times = { startTime, endTime, startIndex, endIndex, calendarType, calendar }
  // Calendar dates win if the filter has both kinds. Without either, the times are dropped as well
  // and only the activity is kept.
  if (hasCalendarDateFilter(filter)) return { dates, ...times, activityId }
  if (hasFlexibleDateFilter(filter)) return { dows, months, ...times, activityId }
  return { activityId }
}

/** Stores the parameters of the total prices, and refetches the prices if they have changed. */
function* updatePrices(query: SearchQuery, { filter, slots, options }: SearchContext) {
  // Has to be read before the new body is stored, or the comparison below would find no change.
  // The body is stored even if `totalPrice` is off; only the request depends on it.
  const previous = yield* select(selectSearchParamsForPrices)
  const body = formatSearchParamsForPricesReq(query, filter, slots.startTime, slots.endTime)
  yield* put(setSearchParams(body))
  if (options.totalPrice && !isEqual(body, previous)) yield* put(searchListingsPricesRequest(body))
}

function* findSpaces(query: SearchQuery, context: SearchContext) {
  const { options, filter, isSuggested, place, slots } = context
  const response = yield* call(findListingsApi, query)
  const { hits: page, suggested_filters } = response.data
  const { hits, page_total, total, index_of_first_hit } = page
  // These are read after the response, so they show the store as it is when the answer arrives,
  // whereas `context` was gathered before the request.
  const imageFilters = yield* select(selectImageFilters)
  const selectedFilter = yield* select(selectImageFiltersSelected)
  const nextIndex = yield* select(selectSearchNextIndex)

  // For preselected hours below a listing's minimum, the price of that minimum is used if the
  // server sent its total. For the order, a query from 20 gives the third hit 20 + 2 = 22.
  const results = hits.map((hit, position) => ({
    ...hit,
    detailed_pricing: getProposedPrice(hit.detailed_pricing, filter.calendar.isPreselected),
    // Not counted from `nextIndex`: a map search starts at the first listing again.
    sortOrder: Number(query.from) + position,
    cover_image_selected: coverImageIndex(imageFilters, selectedFilter, hit),
  }))
  // `sortOrder` carries the order of the hits, because an object puts integer-like keys first. If
  // an id occurs twice, the later hit wins.
  const data: Record<string, SearchHit> = Object.fromEntries(results.map((hit) => [hit._id, hit]))
  const newListingSpotId = hits.find((hit) => hit.is_new_promo_for_activity)?._id ?? null
  const newForActivityListingIds = hits
    .filter((hit) => hit.is_new_for_activity)
    .map(({ _id }) => _id)

  // The home screen may search while results are open above it, and must not overwrite what belongs to them.
  const isBelowResults = isSuggested && !(yield* select(selectIsSearchIdle))
  // This has to come before the throw below: an empty page is still reported while the next index
  // is negative.
  if (page_total > 0 || nextIndex < 0) {
    // The random fraction makes it unlikely that two searches in the same millisecond share an id.
    const searchId = convertToBuffer(String(Date.now() + Math.random()))
    if (!isBelowResults) yield* put(postSearchId(searchId))
    const shared = { ...slots, newListingSpotId, newForActivityListingIds }
    ViewedProductCategory({ ...query, ...shared, filter, response })
    ViewedSearchResult({
      ...shared,
      params: { ...query, ...filter },
      fromMap: options.fromMap,
      fromSuggested: isSuggested,
      isMetro: place.isMapRegion,
      results,
      totalHits: total,
      searchId,
      isDisplayingBadging: yield* select(selectDisplayBadging),
      placeId: place.placeId,
    })
  }
  if (!page_total) throw new Error(NO_RESULTS)

  // Only a first page sets or clears this id. Later pages leave it alone, and `performSearch`
  // passes it on with their queries.
  if (!isBelowResults && index_of_first_hit <= 0) {
    yield* put(
      newListingSpotId
        ? postFirstPageNewListingSpotId(newListingSpotId)
        : clearFirstPageNewListingSpotId(),
    )
  }
  // Keys that don't apply are left out instead of being set to undefined. The currency is that of
  // the first hit.
  const result: SearchResultPayload = {
    message: 'Search completed.',
    // Immer skips frozen objects. Otherwise it would deep-freeze every photo of every listing.
    data: Object.freeze(data),
    ...(place.addressType && { addressType: place.addressType }),
    currency: results.length ? toListingCard(results[0]).price.currency : undefined,
    ...(options.suggestFilters && { suggestedFilters: suggested_filters }),
    ...(!isSuggested && { total, nextIndex: page.index_of_last_hit }),
  }
  return result
}

/** Runs one listing search with the guest's filter. `isSuggested` marks the home screen's own searches. */
export function* performSearch(options: SearchRequestOptions, isSuggested = false) {
  const stored = options.filter ?? (yield* select(filterSelector))
  const filter = toNamedFilter(stored)
  // Runs before the experiments, so that the user's attributes are updated before a variant is
  // looked up.
  const { activity, userParams } = yield* call(updateStatsigUser, stored)
  const variantId = isSuggested
    ? null
    : yield* call(performSearchExperiments, userParams, options.geoExp ?? 'control')
  // The properties are evaluated in order, so the next index and the slots are read after the
  // viewport worker has finished. The id of the new listing is read before `findSpaces` may
  // replace it.
  const context: SearchContext = {
    options,
    filter,
    isSuggested,
    place: yield* call(getViewportWorker, stored, isSuggested),
    nextIndex: yield* select(selectSearchNextIndex),
    slots: yield* select(selectSearchedSlots),
    activityId: activity?.id,
    variantId,
    firstPageNewListingSpotId: yield* select(selectFirstPageNewListingSpotId),
  }
  const query = buildSearchParams(context)
  // The filters show the prices of the open results, which a search of the home screen must not replace.
  if (!isSuggested) {
    // A keyword that matches no activity isn't stored as a recent search.
    if (activity) yield* put(searchMade(recentSearch(stored, activity.id)))
    yield* call(updatePrices, query, context)
  }
  return yield* call(findSpaces, query, context)
}
