/*
 * Derives from the search state what the search screens show: the searched hours and time zone,
 * the count of active filters, the listing cards, the keyword suggestions and the filter carousel.
 * Most selectors are built on one another with createSelector, so an unchanged input keeps its
 * result and the components that read it don't render again. Those that depend on the clock or on
 * the loaded time zones are plain functions, as their result can change while the state stays the
 * same. The carousel runs in steps: chosen and suggested filters are merged, decorated, sorted,
 * freed of duplicates and then narrowed for each use.
 */
import { createSelector, weakMapMemoize } from '@reduxjs/toolkit'
import { findSameName } from 'app/basics/findByName'
import { sortByText } from 'app/basics/sortByText'
import { sortValidTimes } from 'app/components/calendar/slotChecks'
import { nowIn } from 'app/i18n/dates'
import { formPickerTimeValues } from 'app/i18n/pickerTimes'
import { getIsForTodayOnly } from 'app/i18n/searchDateTexts'
import { timeSlotTable } from 'app/i18n/timeSlots'
import { selectAllFavoritedListingIds } from 'app/records/boards/boardsSelectors'
import { NO_PRICE_LIMIT, type SearchFilter } from 'app/records/search/searchFilter'
import {
  filterSelector,
  selectActivityInput,
  selectAllAmenityFilters,
  selectAllIndoorFilters,
  selectAllOutdoorFilters,
  selectAllSpaceTypeFilters,
  selectAllStyleFilters,
  selectFilterEndIndex,
  selectFilterFeatures,
  selectFilterIndoors,
  selectFilterOutdoors,
  selectFilterSpaceTypes,
  selectFilterStartIndex,
  selectFilterStyles,
  selectSuggestedFilters,
} from 'app/records/search/searchSelectors'
import type { FilterOption, SearchHit } from 'app/records/search/searchSlice'
import type { MapListing } from 'app/screens/ListingMap/mapGeometry'
import {
  convertListingItemProps,
  type ListingCardModel,
} from 'app/services/listings/convertListingItemProps'
import { getZoneOfPlace } from 'app/services/places/getZoneOfPlace'
import {
  createFilteredActivitiesSelector,
  selectEnvSearchActivities,
} from 'app/session/envSelectors'
import type { RootState } from 'app/session/rootState'
import { decorateCarouselFilter, reduceFilterList, sortCarouselFilters } from './carouselFilters'
import { SHORTEST_SLOTS } from './dates/defaultHours'
import type { FilterPart } from './searchQuery'
import { getStartRegion } from './searchRegion'

/** The amenity of venues that include food and drink. */
export const FULL_SERVICE = 'is_full_service'
const MAX_AMENITIES = 30

/**
 * The time zone of the searched place; empty until its region is known. Not memoised: a browser loads the time zones
 * after the start.
 */
export function selectSearchedTimeZone({ search }: RootState) {
  // Without a viewport there is no region to take a point from, hence the empty string. Otherwise
  // the zone is the one at the centre point that getStartRegion returns.
  const { mapViewport } = search.filter
  if (!mapViewport) return ''
  const { lat, lng } = getStartRegion(mapViewport)
  return getZoneOfPlace({ latitude: lat, longitude: lng })
}

/**
 * An empty list counts as having none, just like a list that isn't there.
 */
export const selectHasActivities = (state: RootState) =>
  Boolean(selectEnvSearchActivities(state)?.length)

/**
 * Two inputs instead of the whole filter: the new object is built only when one of the bounds
 * changes.
 */
export const selectFilterAttendees = createSelector(
  [
    (state: RootState) => state.search.filter.attendeesLow,
    (state: RootState) => state.search.filter.attendeesHigh,
  ],
  (min, max) => ({ min, max }),
)

/**
 * Compared with null on purpose, because index 0 is a real slot, 6:00 am. The lookup goes by
 * time_index and doesn't rely on the position in the table.
 */
const findSlot = (index: number | null) =>
  index === null ? undefined : timeSlotTable.find(({ time_index }) => time_index === index)

/** @public */
export const selectStartTime = createSelector([selectFilterStartIndex], findSlot)
/** @public */
export const selectEndTime = createSelector([selectFilterEndIndex], findSlot)

/** The searched hours. Those that are preselected for today follow the clock: nobody has chosen them. */
export function selectSearchedSlots(state: RootState) {
  const [startTime, endTime] = [selectStartTime(state), selectEndTime(state)]
  const { calendar, dates } = filterSelector(state)
  // The clock of the searched place decides what today is and which slots are over, not the clock
  // of the device.
  const now = nowIn(selectSearchedTimeZone(state))
  // Holds only if today is the single day. On any other day the preselected hours are still ahead.
  const isPreselected = calendar.isPreselected && getIsForTodayOnly(dates, now)
  if (!isPreselected || !startTime || !endTime) return { startTime, endTime }
  // The first slot still to come. For 11:00 am to 1:00 pm, indices 10 and 14, at 12:10 pm it is
  // 12:30 pm, index 13. The start becomes 13 and the end the later of 14 and 15, so 1:30 pm: the
  // shortest booking always fits.
  const next = sortValidTimes(formPickerTimeValues('', true).allTimes, now, +now).at(0)
  // Nothing moves if no slot is left today or if the start hasn't passed yet. The start is only
  // ever moved later.
  if (!next || next.time_index <= startTime.time_index) return { startTime, endTime }
  return {
    startTime: findSlot(next.time_index),
    endTime: findSlot(Math.max(endTime.time_index, next.time_index + SHORTEST_SLOTS)),
  }
}

/** What each filter field adds to the count on the filter button. A range counts once, at its lower end. */
const countChoices = (filter: SearchFilter): Record<FilterPart, number | boolean> => ({
  spaceTypes: filter.spaceTypes.length,
  styles: filter.styles.length,
  outdoors: filter.outdoors.length,
  indoors: filter.indoors.length,
  production: filter.production.length,
  features: filter.features.length + (filter.keywords?.length ?? 0),
  priceLow: filter.priceLow > 0 || filter.priceHigh < NO_PRICE_LIMIT,
  priceHigh: 0,
  totalPriceLow: !!(filter.totalPriceLow || filter.totalPriceHigh),
  totalPriceHigh: 0,
  attendeesLow: filter.attendeesLow !== 0,
  attendeesHigh: 0,
  instantBook: filter.instantBook,
  enhancedCleaning: filter.enhancedCleaning,
})

/** The count on the filter button. Place, activity and dates aren't included. */
export const selectActiveFiltersNumber = createSelector([filterSelector], (filter) =>
  Object.values(countChoices(filter)).reduce<number>((sum, count) => sum + Number(count), 0),
)

// Memoised per hit: a listing keeps its object when others arrive, so its card doesn't re-render.
export const toListingCard = weakMapMemoize((hit: SearchHit) => convertListingItemProps(hit))
/**
 * Memoised for the same reason as the card: a favorite keeps one marked copy, although the list is
 * mapped again whenever a hit or a favorite changes.
 */
const markFavorited = weakMapMemoize((listing: ListingCardModel) => ({
  ...listing,
  isFavorited: true,
}))

/** In the server's order. An object sorts its integer keys, and ids may be integers. */
export const selectFoundHits = createSelector(
  [(state: RootState) => state.search.foundListings],
  (hits) => Object.values(hits).sort((a, b) => (a.sortOrder ?? 0) - (b.sortOrder ?? 0)),
)

/** @internal */
export const selectFoundListings = createSelector([selectFoundHits], (hits) =>
  hits.map((hit) => toListingCard(hit)),
)

/**
 * Listings that aren't favorites pass through as the same object, so marking one favorite changes
 * one card.
 */
export const selectDecoratedListings = createSelector(
  [selectFoundListings, selectAllFavoritedListingIds],
  (listings, favorites): MapListing[] =>
    listings.map((listing) =>
      listing.id && favorites.has(listing.id) ? markFavorited(listing) : listing,
    ),
)

export const selectIsFullServiceFilterSelected = createSelector(
  [selectFilterFeatures],
  (features) => features.some(({ name }) => name === FULL_SERVICE),
)

/**
 * The order matters. The selectors that spread this list receive the results by position, so a
 * change here needs the same change in their parameters, or amenities would end up under another
 * section.
 */
const filterLists = [
  selectAllAmenityFilters,
  selectAllIndoorFilters,
  selectAllOutdoorFilters,
  selectAllSpaceTypeFilters,
  selectAllStyleFilters,
] as const

/** All suggestions of the keyword search, activities included. */
export const selectAllKeywords = createSelector(
  [...filterLists, selectEnvSearchActivities],
  (amenities = [], indoors = [], outdoors = [], spaceTypes = [], styles = [], activities) => {
    // The lists default to empty ones, so the keywords that have arrived can be shown while others
    // are still undefined.
    const options = [amenities, spaceTypes, styles, indoors, outdoors].flat()
    // Filters and activities get one shape: the text to show and the id to search with. For
    // activities these are dropdown and id.
    const keywords = [
      ...options.map(({ display_name = '', canonical_id = '' }) => ({
        display_name,
        name: canonical_id,
      })),
      ...(activities ?? []).map(({ id, dropdown }) => ({ display_name: dropdown, name: id })),
    ]
    // Sorted after merging, so activities stand among the filters instead of after them.
    return sortByText(keywords, (keyword) => keyword.display_name)
  },
)

/**
 * Tells for a filter which section, and so which field of the search filter, it belongs to. If two
 * lists share a key, the later one wins.
 */
export const selectAllFiltersDictionary = createSelector(
  [...filterLists],
  (amenities, indoors, outdoors, spaceTypes, styles) => ({
    ...reduceFilterList(amenities, 'features'),
    ...reduceFilterList(indoors, 'indoors'),
    ...reduceFilterList(outdoors, 'outdoors'),
    ...reduceFilterList(spaceTypes, 'spaceTypes'),
    ...reduceFilterList(styles, 'styles'),
  }),
)

/**
 * The mark tells chosen filters from suggested ones once they are in one list, and keeps them in
 * the carousel without an estimated total.
 */
const selectAllSelectedFilters = createSelector(
  [
    selectFilterIndoors,
    selectFilterOutdoors,
    selectFilterSpaceTypes,
    selectFilterStyles,
    selectFilterFeatures,
  ],
  (...lists) =>
    lists.flatMap((list) => (list ?? []).map((choice) => ({ ...choice, highlighted: true }))),
)

const selectCarousel = createSelector(
  [selectAllSelectedFilters, selectSuggestedFilters, selectAllFiltersDictionary],
  (chosen, suggested, dictionary): FilterOption[] => {
    // Both kinds are decorated from the same dictionary before sorting, since chosen and suggested
    // entries come from different parts of the state.
    const options = [...chosen, ...suggested].map((option) =>
      decorateCarouselFilter(option, dictionary),
    )
    // A filter can be both chosen and suggested. The first entry of a name in sorted order stays,
    // so the sort must come before this step; the map keeps that order.
    const byName = new Map<string, FilterOption>()
    for (const option of sortCarouselFilters(options)) {
      if (!byName.has(option.name)) byName.set(option.name, option)
    }
    return [...byName.values()]
  },
)

/**
 * Narrowed to the section first, so the limit counts amenities and not the other filters between
 * them.
 */
export const selectCarouselAmenityFilters = createSelector([selectCarousel], (options) =>
  options.filter(({ section }) => section === 'features').slice(0, MAX_AMENITIES),
)

/**
 * A suggestion without a total counts as 0 and is dropped, as it would find nothing. A chosen
 * filter stays even at 0, so that it can still be removed.
 */
export const selectCarouselFilters = createSelector([selectCarousel], (options) =>
  options.filter(({ highlighted, estimated_total = 0 }) => highlighted || estimated_total > 0),
)

/**
 * Asks whether the carousel shows the option, chosen or not. selectIsFullServiceFilterSelected
 * tells whether it is chosen.
 */
export const selectCarouselFiltersIncludesFullService = createSelector(
  [selectCarouselFilters],
  (options) => options.some(({ name }) => name === FULL_SERVICE),
)

export const selectSearchFilteredActivities =
  createFilteredActivitiesSelector(selectEnvSearchActivities)

/**
 * Spaces around the typed text don't count: " party " finds the same activities as "party".
 */
export const selectTypedInputActivityResults = (state: RootState) =>
  selectSearchFilteredActivities(state, selectActivityInput(state).trim())

/** An activity whose full name was typed counts as selected, with the server's spelling. */
export const selectActivitySelected = createSelector(
  [
    selectActivityInput,
    selectTypedInputActivityResults,
    (state: RootState) => state.search.typedInput.activitySelected,
  ],
  (input, suggestions, selected) =>
    findSameName(suggestions, input, ({ title }) => title)?.title ?? selected,
)
