/*
 * Reads the search state for the rest of the app, so that callers needn't know how the store is
 * nested. Most selectors return a stored value as it is, which keeps its reference stable until a
 * reducer replaces it. A few derive a boolean from the request's status, the filter or the found
 * listings. None of them changes state or starts a request.
 */
import { FAILURE, IDLE, LOADING } from 'app/basics/constants'
import type { RootState } from 'app/session/rootState'
import { hasAvailabilityFilter } from './availabilityLabel'
import { NO_RESULTS } from './searchSlice'

export const filterSelector = (state: RootState) => state.search.filter
/**
 * The place itself, as opposed to the filter's `location`, which is only its text. Clearing the
 * search keeps both.
 */
export const selectSearchedPlace = (state: RootState) => state.search.place
export const selectIsPlaceGuessed = (state: RootState) => state.search.isPlaceGuessed
/**
 * Turns true when a request starts, not when its results arrive. Posting a filter change turns it
 * false again, unless `mapViewport` is the only field.
 */
export const selectIsFilterSearched = (state: RootState) => state.search.isFilterSearched
export const selectIsSearchCleared = (state: RootState) => state.search.isCleared
export const selectFilterLocation = (state: RootState) => state.search.filter.location
export const selectFilterKeyword = (state: RootState) => state.search.filter.keyword
/**
 * Undefined until a filter change sets it, and again after a reset, because the initial filter has
 * no such field.
 */
export const selectFilterKeywords = (state: RootState) => state.search.filter.keywords
export const selectFilterDates = (state: RootState) => state.search.filter.dates
export const selectFilterDows = (state: RootState) => state.search.filter.dows
export const selectFilterMonths = (state: RootState) => state.search.filter.months
export const selectSearchCalendarType = (state: RootState) => state.search.filter.calendarType
export const selectFilterStartIndex = (state: RootState) => state.search.filter.startIndex
export const selectFilterEndIndex = (state: RootState) => state.search.filter.endIndex
export const selectFilterPriceLow = (state: RootState) => state.search.filter.priceLow
/**
 * Equals NO_PRICE_LIMIT when there is no upper bound, whereas the total prices below use null for
 * that.
 */
export const selectFilterPriceHigh = (state: RootState) => state.search.filter.priceHigh
export const selectTotalPriceLow = (state: RootState) => state.search.filter.totalPriceLow
export const selectTotalPriceHigh = (state: RootState) => state.search.filter.totalPriceHigh
export const selectFilterSpaceTypes = (state: RootState) => state.search.filter.spaceTypes
export const selectFilterStyles = (state: RootState) => state.search.filter.styles
export const selectFilterOutdoors = (state: RootState) => state.search.filter.outdoors
export const selectFilterIndoors = (state: RootState) => state.search.filter.indoors
export const selectFilterFeatures = (state: RootState) => state.search.filter.features
export const selectFilterInstantBook = (state: RootState) => state.search.filter.instantBook
export const selectFilterEnhancedCleaning = (state: RootState) =>
  state.search.filter.enhancedCleaning
export const selectFilterAttendeesLow = (state: RootState) => state.search.filter.attendeesLow
export const selectFilterAttendeesHigh = (state: RootState) => state.search.filter.attendeesHigh
export const selectImageFilters = (state: RootState) => state.search.filter.imageFilters
export const selectImageFiltersSelected = (state: RootState) =>
  state.search.filter.imageFilterSelected

export const selectSearchId = (state: RootState) => state.search.searchId
export const selectShowSearchMap = (state: RootState) => state.search.showSearchMap
export const selectFirstPageNewListingSpotId = (state: RootState) =>
  state.search.firstPageNewListingSpotId
/**
 * The total that the server reported. After a response without listings it is the number of
 * listings still held.
 */
export const maxResultsSelector = (state: RootState) => state.search.maxResults
export const selectFoundCurrency = (state: RootState) => state.search.currency
/**
 * Stays true through later requests until `endMapReset`, even if those don't ask for a reset.
 */
export const selectResetMap = (state: RootState) => state.search.resetMap
export const selectSearchExperimentValues = (state: RootState) => state.search.experimentValues
export const selectSuggestedFilters = (state: RootState) => state.search.suggestedFilters
export const selectAddressType = (state: RootState) => state.search.addressType
/**
 * False while times are loading and after a failure. The times of the previous activity stay in
 * the store meanwhile, so check this before using them.
 */
export const selectDefaultTimesLoaded = (state: RootState) => state.search.defaultTimesLoaded
export const selectDefaultTimesForActivity = (state: RootState) =>
  state.search.defaultTimesForActivity
export const selectSearchFiltersOpen = (state: RootState) => state.search.filtersOpen
export const selectIsListingCardShowing = (state: RootState) => state.search.isListingCardShowing

export const selectLocationInput = (state: RootState) => state.search.typedInput.locationInput
export const selectActivityInput = (state: RootState) => state.search.typedInput.activityInput
export const selectLocationSelected = (state: RootState) => state.search.typedInput.locationSelected
export const selectFocusedInput = (state: RootState) => state.search.typedInput.focusedInput

/**
 * This list and the ones below are undefined until the server's lists have loaded, or if the
 * response lacks them.
 */
export const selectAllAmenityFilters = (state: RootState) => state.search.allFilters.amenities
export const selectAllIndoorFilters = (state: RootState) => state.search.allFilters.indoor_features
export const selectAllOutdoorFilters = (state: RootState) =>
  state.search.allFilters.outdoor_features
export const selectAllSpaceTypeFilters = (state: RootState) => state.search.allFilters.space_types
export const selectRankedSpaceTypeFilters = (state: RootState) =>
  state.search.allFilters.ranked_space_types
export const selectAllStyleFilters = (state: RootState) => state.search.allFilters.styles

export const selectListingsPricesState = (state: RootState) => state.searchListingsPrices
export const selectSearchParamsForPrices = (state: RootState) => state.searchParamsForPrices

/**
 * Is -1 before the first results, after clearing, and when a response names no next index.
 */
export const selectSearchNextIndex = (state: RootState) => state.search.nextIndex ?? 0
/** Nothing has been searched for yet. */
export const selectIsSearchIdle = (state: RootState) => state.search.getSearch.status === IDLE
/**
 * Results of earlier pages can still be in the store while this is true, since a new request
 * doesn't remove them.
 */
export const selectIsSearchLoading = (state: RootState) => state.search.getSearch.status === LOADING
/** The request has failed. A response without listings is no failure. */
export const selectHasSearchFailed = ({ search: { getSearch } }: RootState) =>
  getSearch.status === FAILURE && getSearch.message !== NO_RESULTS
/**
 * Holds the options without the filter, which is stripped when the request starts.
 */
export const selectLastSearchRequest = (state: RootState) => state.search.lastRequest

/**
 * Looks at days, weekdays and months, but not at times: a start time alone doesn't count.
 */
export const selectHasAvailabilityFilter = (state: RootState) =>
  hasAvailabilityFilter(state.search.filter)
/** Whether the listing is among the results of the search that is open. */
export const selectIsFound = ({ search }: RootState, listingId: string) =>
  listingId in search.foundListings
/**
 * Null until a date is set, and again once it or the whole search is cleared.
 */
export const selectPrefilledDate = (state: RootState) => state.search.prefilledDate
