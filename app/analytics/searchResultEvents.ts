/*
 * Builds the two large events that describe a page of search results: one for a search, one for a
 * category. Both take the filter, the paging and the calendar from their argument and share the
 * helpers for lists, promoted listings and page numbers. Only the search event describes the
 * single listings, as parallel lists. The two differ in some property names and in how they report
 * unused filters, so a change to a shared helper or list affects both.
 */
import { CalendarTypeEnum } from 'app/basics/enumerations'
import type { Properties } from 'app/platform/reports/analyticsClient'
import { send } from './send'

type TimeOfDay = { h?: number; m?: number }
/**
 * Only the fields that need a type are listed; the lists of options are looked up by name in
 * `usedFilters`.
 */
type Filter = Properties & {
  location?: string
  keyword?: string
  calendarType?: string
  calendar?: { timeSelected?: boolean }
  imageFilters?: string[]
  imageFilterSelected?: string
}

/** The listings that the server promoted on the page. */
type NewListings = { newListingSpotId?: string | null; newForActivityListingIds?: string[] }

/**
 * The parts of a listing that events use. Most may be missing or null, and both end up as null in
 * the lists of `thumbnails`.
 */
type Hit = {
  _id: string
  title?: string | null
  images?: { external_id?: string | null }[] | null
  cover_image_selected?: unknown
  host_responsiveness?: { bucket?: string | null; hours?: number | null } | null
  is_instant_book_active?: boolean | null
  'price.hourly'?: number | null
  space_review_stars?: number | null
  space_review_count?: number | null
  boost_meta?: unknown
  badges?: unknown[] | null
}

/**
 * Completes a time with zeros: { h: 9 } becomes { h: 9, m: 0 }, and no time at all becomes
 * midnight.
 */
const time = ({ h = 0, m = 0 }: TimeOfDay = {}) => ({ h, m })

function buildCalendarObjectForAnalytics(
  availability: unknown,
  calendar: { timeSelected?: boolean } = {},
  startTime?: TimeOfDay,
  endTime?: TimeOfDay,
) {
  const time_selected = calendar.timeSelected ?? false
  const times = { end_time: time(endTime), start_time: time(startTime) }
  // The times are added only if the user selected some. Otherwise the midnight that `time` fills
  // in would look like a choice.
  return { time_selected, availability, ...(time_selected && times) }
}

/**
 * An empty id or an empty list becomes undefined, as if the server had promoted nothing.
 */
const newListings = ({ newListingSpotId, newForActivityListingIds }: NewListings) => ({
  pinned_new_listing_id: newListingSpotId || undefined,
  new_for_activity_listing_ids: newForActivityListingIds?.length
    ? newForActivityListingIds
    : undefined,
})

/** Lists of the filter, with the names under which events carry them and their length. */
const sharedLists = [
  ['features', 'amenities_filter_options_used', 'number_of_amenities_filters_applied'],
  ['spaceTypes', 'space_type_filter_options_used', 'number_of_space_type_filters_applied'],
  [
    'outdoors',
    'outdoor_features_filter_options_used',
    'number_of_outdoor_features_filters_applied',
  ],
  [
    'indoors',
    'interior_features_filter_options_used',
    'number_of_interior_features_filters_applied',
  ],
]
/**
 * Differs from `categoryLists` in the name for the used styles and in the count of production
 * features. The two can't be merged without renaming properties of one event.
 */
const resultLists = [
  ...sharedLists,
  ['styles', 'style_filter_options_used', 'number_of_style_filters_applied'],
  // The service knows this misspelt name.
  [
    'production',
    'production_features_filter_options_used',
    'number_of_prodution_features_filters_applied',
  ],
]
const categoryLists = [
  ...sharedLists,
  ['styles', 'style_type_filter_options_used', 'number_of_style_filters_applied'],
  [
    'production',
    'production_features_filter_options_used',
    'number_of_production_features_filters_applied',
  ],
]

/** Each list with its length. An empty list is left out; with `unused` given, its length is sent as null. */
function usedFilters(lists: string[][], filter: Properties, unused?: null) {
  // With ['wifi', 'parking'] as `features`, the entries are `amenities_filter_options_used` with
  // that list and `number_of_amenities_filters_applied` with 2.
  const entries = lists.flatMap(([field, listName, countName]): [string, unknown][] => {
    const list = filter[field]
    if (Array.isArray(list) && list.length) {
      return [
        [listName, list],
        [countName, list.length],
      ]
    }
    // Leaving `unused` out gives undefined, not null, hence the strict comparison. Only the count
    // is sent as null; the name of the list is absent in both cases.
    return unused === null ? [[countName, null]] : []
  })
  return Object.fromEntries(entries) as Properties
}

/**
 * A limit counts only if it restricts something: a minimum above 0, or a maximum that is set and
 * below 9999. For 50 and 9999 the result is `custom_price_filter` and a `price_min` of 50, without
 * `price_max`. If neither counts, the object is empty and the flag is absent, not false.
 */
const priceFilter = (min: unknown, max: unknown) => ({
  ...(Number(min) > 0 && { custom_price_filter: true, price_min: min }),
  ...(Boolean(max) && Number(max) < 9999 && { custom_price_filter: true, price_max: max }),
})

/**
 * The shape in which `cover_image_selected` is read; `index` is a position in the listing's
 * `images`.
 */
type Cover = { index?: number; filter?: string }

/** One list for each property, with an entry for each listing. */
function thumbnails(hits: Hit[]) {
  // Missing values become null instead of being skipped, so position 3 of each list belongs to the
  // same listing. A listing without a selected cover is read with an empty one, whose default
  // index of -1 finds no image.
  const each = (read: (hit: Hit, cover: Cover) => unknown) =>
    hits.map((hit) => read(hit, (hit.cover_image_selected ?? {}) as Cover) ?? null)
  return {
    thumbnail_cover_image_type: each((_hit, { filter }) => filter),
    thumbnail_cover_img: each(({ images }, { index = -1 }) => images?.[index]?.external_id),
    thumbnail_displayed_response_time: each((hit) => hit.host_responsiveness?.bucket),
    thumbnail_is_instant_bookable: each((hit) => hit.is_instant_book_active),
    thumbnail_listing_id: each((hit) => hit._id),
    thumbnail_price: each((hit) => hit['price.hourly']),
    thumbnail_rating: each((hit) => hit.space_review_stars),
    thumbnail_response_time: each((hit) => hit.host_responsiveness?.hours),
    thumbnail_review_count: each((hit) => hit.space_review_count),
    title: each((hit) => hit.title),
    thumbnail_boost: each((hit) => hit.boost_meta ?? {}),
  }
}

/**
 * One text for each listing, such as 'New,Popular'. A listing without badges gives an empty text,
 * which keeps the list in step with those of `thumbnails`.
 */
const badgeNames = ({ badges }: Hit) =>
  (badges ?? []).map((badge) => (badge as { display_name?: string }).display_name).join(',')

/**
 * `results` holds the listings to describe, while `totalHits` is sent as the count of listings.
 */
type SearchResult = NewListings & {
  /** The request's fields, overlaid by those of the filter. */
  params: Filter
  fromMap?: boolean
  fromSuggested?: boolean
  isMetro?: boolean
  results: Hit[]
  totalHits: number
  searchId: string
  isDisplayingBadging?: boolean
  placeId?: string | null
  startTime?: TimeOfDay
  endTime?: TimeOfDay
}

/**
 * Pages count from 1: `from` 40 with `size` 20 is page 3. Both must be present, or the result is
 * not a number.
 */
const pageNumber = ({ from, size }: Properties) => Number(from) / Number(size) + 1

/**
 * Sends one event for a page of results. The request and the filter are already combined in
 * `params`, so all criteria are read from there.
 */
export function ViewedSearchResult(result: SearchResult) {
  const { params, fromMap = false, results, searchId, placeId, startTime, endTime } = result
  // The spreads at the end must stay behind the fixed fields: the two filter counts start at 0 and
  // are overwritten by `usedFilters` when such filters are in use. Counts of the other lists are
  // absent when unused. The calendar is added only for a search with a date.
  send('Viewed Search Result iOS', {
    category: params.space_use,
    label: params.location?.toLowerCase() ?? '',
    listing_count: result.totalHits,
    location: params.location ?? '',
    map_is_shown: fromMap,
    map_search: fromMap,
    min_guest: params.min_guest,
    max_guest: params.max_guest,
    number_of_amenities_filters_applied: 0,
    number_of_space_type_filters_applied: 0,
    origin: result.fromSuggested ? 'landing' : 'search',
    page: pageNumber(params),
    search_has_date: Boolean(params.availability),
    search_id: searchId,
    place_id: placeId,
    search_keyword: params.keyword ?? '',
    search_type: result.isMetro ? 'metro' : 'region',
    url: '',
    viewport_bbox: params.viewport_bbox,
    bbox_of_interest: params.bbox_of_interest,
    is_instant_book_active_filter: params.is_instant_book_active,
    has_enhanced_cleaning_filter: params.has_enhanced_cleaning,
    cover_image_type_selected: params.imageFilterSelected || 'default',
    cover_image_type_count: params.imageFilters?.length ?? 0,
    ...(Boolean(params.availability) && {
      calendar_type: params.calendarType,
      calendar: buildCalendarObjectForAnalytics(
        params.availability,
        params.calendar,
        startTime,
        endTime,
      ),
    }),
    ...newListings(result),
    ...usedFilters(resultLists, params),
    ...priceFilter(params.price_hourly_min, params.price_hourly_max),
    ...thumbnails(results),
    ...(result.isDisplayingBadging && { thumbnail_badges: results.map(badgeNames) }),
  })
}

/**
 * Here the request's fields lie on the object itself and the filter is kept apart, unlike in
 * `SearchResult`.
 */
type SearchedCategory = Properties &
  NewListings & {
    filter?: Filter
    response?: { data?: { hits?: { total?: number } } }
    startTime?: TimeOfDay
    endTime?: TimeOfDay
  }

/**
 * Reads paging, guests and prices from the search, but location, keyword and lists of options from
 * its filter. Prices are sent as they are, without the thresholds of `priceFilter`.
 */
export function ViewedProductCategory(search: SearchedCategory) {
  const { filter = {}, response, availability, startTime, endTime } = search
  // Passing null to `usedFilters` makes each unused filter appear with a count of null. A search
  // with a date but no calendar type is sent as `MULTIPLE`.
  send('Viewed Product Category', {
    location: filter.location ?? '',
    search_key: filter.keyword ?? '',
    page: pageNumber(search),
    listing_count: response?.data?.hits?.total ?? 0,
    viewport_bbox: search.viewport_bbox,
    bbox_of_interest: search.bbox_of_interest,
    search_has_date: Boolean(availability),
    min_guest: search.min_guest,
    max_guest: search.max_guest,
    price_min: search.price_hourly_min,
    price_max: search.price_hourly_max,
    use_type: search.space_use,
    category: search.space_use,
    is_instant_book_active_filter: search.is_instant_book_active,
    has_enhanced_cleaning_filter: search.has_enhanced_cleaning,
    ...usedFilters(categoryLists, filter, null),
    cover_image_type_selected: filter.imageFilterSelected ?? 'default',
    cover_image_type_count: filter.imageFilters?.length ?? 0,
    ...(Boolean(availability) && {
      calendar_type: filter.calendarType ?? CalendarTypeEnum.MULTIPLE,
      calendar: buildCalendarObjectForAnalytics(availability, filter.calendar, startTime, endTime),
    }),
    ...newListings(search),
  })
}
