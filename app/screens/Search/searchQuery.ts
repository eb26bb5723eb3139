import { omitUndefined } from 'app/basics/omitUndefined'
import { formatDashedLowerString } from 'app/i18n/serverValues'
import type { TimeSlot } from 'app/i18n/timeSlots'
import {
  NO_PRICE_LIMIT,
  type FilterChoice,
  type SearchFilter,
} from 'app/records/search/searchFilter'
import type { SearchRequestOptions } from 'app/records/search/searchSlice'
import {
  getAvailabilityParamValFromCalDates,
  getAvailabilityParamValFromFlexible,
  hasCalendarDateFilter,
  hasFlexibleDateFilter,
} from './availability'
import type { SearchPricesParams } from './searchParamsForPricesSlice'

/** The filter with its choices reduced to their names, as the request needs them. */
type NamedFilter = Omit<
  SearchFilter,
  'features' | 'spaceTypes' | 'styles' | 'outdoors' | 'indoors'
> &
  Record<'features' | 'spaceTypes' | 'styles' | 'outdoors' | 'indoors', string[]>

type Slots = { startTime?: TimeSlot; endTime?: TimeSlot }

/** The bounding box of a search, and where it comes from. */
export type ViewportChoice = {
  /** "[north,west,south,east]" */
  viewport: string | null
  addressType?: string | null
  /** The box is the filter's `mapViewport`, not looked up for a place. */
  isMapRegion: boolean
  placeId?: string | null
  locationStr: string
}

export type SearchContext = {
  options: SearchRequestOptions
  filter: NamedFilter
  /** One of the home screen's own searches. */
  isSuggested: boolean
  place: ViewportChoice
  nextIndex: number
  slots: Slots
  activityId?: string
  variantId?: string | number | null
  firstPageNewListingSpotId?: string | null
}

export type SearchQuery = Record<string, unknown>

const names = (choices: (FilterChoice | string)[] = []) =>
  choices.map((choice) => (typeof choice === 'string' ? choice : choice.name))

export const toNamedFilter = (filter: SearchFilter): NamedFilter => ({
  ...filter,
  features: names([...filter.features, ...(filter.keywords ?? [])]),
  spaceTypes: names(filter.spaceTypes),
  styles: names(filter.styles),
  outdoors: names(filter.outdoors),
  indoors: names(filter.indoors),
})

type DateFilter = Pick<SearchFilter, 'calendarType' | 'dates' | 'dows' | 'months'>

function getAvailability(filter: DateFilter, slots: Slots, asList: boolean) {
  const { dates, dows, months } = filter
  if (hasCalendarDateFilter(filter)) {
    return asList
      ? getAvailabilityParamValFromCalDates(dates, slots, true)
      : getAvailabilityParamValFromCalDates(dates, slots)
  }
  if (hasFlexibleDateFilter(filter)) {
    const choice = { dows, months, ...slots }
    return asList
      ? getAvailabilityParamValFromFlexible(choice, undefined, true)
      : getAvailabilityParamValFromFlexible(choice)
  }
  return undefined
}

const joined = (list: string[]) => list.join(',')

/** In the server's format. A typed keyword may contain commas, and is then several ones. */
const toKeywords = (names: string[]) => {
  const words = names.flatMap((name) => name.split(',')).map((word) => word.trim())
  return joined(words.filter(Boolean).map(formatDashedLowerString))
}

/** Sent in other parameters: place, activity and time. Keywords are sent with the features. */
type SentElsewhere =
  | 'location'
  | 'home'
  | 'mapViewport'
  | 'keyword'
  | 'keywords'
  | 'startTime'
  | 'endTime'
  | 'startIndex'
  | 'endIndex'
  | 'dates'
  | 'dows'
  | 'months'
  | 'calendarType'
  | 'calendar'
  // Not sent: image filters only choose which photos the results show.
  | 'imageFilters'
  | 'imageFilterSelected'

/** The filter fields that refine a search. Each is sent to the server, and counted on the filter button. */
export type FilterPart = Exclude<keyof SearchFilter, SentElsewhere>

/** The query parameter and value of each filter field. Falsy values aren't sent. */
const toFilterParams = (
  filter: NamedFilter,
  { totalPrice }: SearchRequestOptions,
): Record<FilterPart, [name: string, value: unknown]> => ({
  totalPriceLow: ['total_price_min', totalPrice && filter.totalPriceLow],
  totalPriceHigh: ['total_price_max', totalPrice && filter.totalPriceHigh],
  priceLow: ['price_hourly_min', !totalPrice && filter.priceLow],
  priceHigh: [
    'price_hourly_max',
    !totalPrice && filter.priceHigh !== NO_PRICE_LIMIT && filter.priceHigh,
  ],
  attendeesLow: ['min_guest', filter.attendeesLow],
  attendeesHigh: ['max_guest', filter.attendeesHigh],
  features: ['kw_search_feature', toKeywords(filter.features)],
  spaceTypes: ['kw_search_space_type', toKeywords(filter.spaceTypes)],
  styles: ['kw_search_style', joined(filter.styles)],
  production: ['production_features', joined(filter.production)],
  outdoors: ['outdoor_features', joined(filter.outdoors)],
  indoors: ['indoor_features', joined(filter.indoors)],
  instantBook: ['is_instant_book_active', filter.instantBook],
  enhancedCleaning: ['has_enhanced_cleaning', filter.enhancedCleaning],
})

/** The query of the listing search. */
export function buildSearchParams(context: SearchContext): SearchQuery {
  const { options, filter, isSuggested, place, slots } = context
  const from = options.from !== undefined && options.from >= 0 ? options.from : context.nextIndex
  const availability = getAvailability(filter, slots, false)
  const filterParams = Object.values(toFilterParams(filter, options)).filter(([, value]) => value)
  return omitUndefined({
    from,
    size: options.size,
    ...(isSuggested
      ? { is_app_homepage: true }
      : {
          place_id: place.placeId || undefined,
          full_location_str: place.locationStr || undefined,
        }),
    ...(options.fromMap
      ? { viewport_bbox: place.viewport }
      : { bbox_of_interest: place.viewport, geo_exp: options.geoExp ?? 'control' }),
    variant: context.variantId || undefined,
    demote: options.demote || undefined,
    anon_id: options.anon_id || undefined,
    new_listing_spot_id: from > 0 ? context.firstPageNewListingSpotId || undefined : undefined,
    ...Object.fromEntries(filterParams),
    availability,
    use_id: context.activityId,
    dateless_availability: availability ? undefined : options.dateless_availability || undefined,
  })
}

/** Paging, ranking and price limits do not change what all matching listings cost. */
const notForPrices = [
  'from',
  'size',
  'geo_exp',
  'demote',
  'anon_id',
  'new_listing_spot_id',
  'is_app_homepage',
  'total_price_min',
  'total_price_max',
  'price_hourly_min',
  'price_hourly_max',
]

const parseBox = (box: unknown) => (typeof box === 'string' ? JSON.parse(box) : box)

/** The body of the request for the total prices of all matching listings. */
export function formatSearchParamsForPricesReq(
  query: SearchQuery,
  filter: DateFilter,
  startTime?: TimeSlot,
  endTime?: TimeSlot,
): SearchPricesParams {
  const kept = Object.entries(query).filter(([key]) => !notForPrices.includes(key))
  const { bbox_of_interest, viewport_bbox, ...body } = Object.fromEntries(kept)
  return omitUndefined({
    ...body,
    bbox_of_interest: parseBox(bbox_of_interest),
    viewport_bbox: parseBox(viewport_bbox),
    availability: getAvailability(filter, { startTime, endTime }, true),
  })
}
