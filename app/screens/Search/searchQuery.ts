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

/** The filter with the names of its choices alone, as the request needs it. */
type NamedFilter = Omit<
  SearchFilter,
  'features' | 'spaceTypes' | 'styles' | 'outdoors' | 'indoors'
> &
  Record<'features' | 'spaceTypes' | 'styles' | 'outdoors' | 'indoors', string[]>

type Slots = { startTime?: TimeSlot; endTime?: TimeSlot }

/** The box in which a search looks, and how it came about. */
export type ViewportChoice = {
  /** "[north,west,south,east]" */
  viewport: string | null
  addressType?: string | null
  /** The map's own region was searched. */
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

export const nameChoices = (filter: SearchFilter): NamedFilter => ({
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

const joined = (list: string[], write = (name: string) => name) => list.map(write).join(',')

/** What other parts of the request tell: the place, the activity and the time. Keywords go with the features. */
type ToldElsewhere =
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
  // Image filters choose the pictures of what was found.
  | 'imageFilters'
  | 'imageFilterSelected'

/** What refines a search: each is told to the server, and counted on the filter button. */
export type FilterPart = Exclude<keyof SearchFilter, ToldElsewhere>

/** The name by which the server knows each part of the filter, and what is wanted, if anything. */
const listFilter = (
  filter: NamedFilter,
  { totalPrice }: SearchRequestOptions,
): Record<FilterPart, [name: string, wanted: unknown]> => ({
  totalPriceLow: ['total_price_min', totalPrice && filter.totalPriceLow],
  totalPriceHigh: ['total_price_max', totalPrice && filter.totalPriceHigh],
  priceLow: ['price_hourly_min', !totalPrice && filter.priceLow],
  priceHigh: [
    'price_hourly_max',
    !totalPrice && filter.priceHigh !== NO_PRICE_LIMIT && filter.priceHigh,
  ],
  attendeesLow: ['min_guest', filter.attendeesLow],
  attendeesHigh: ['max_guest', filter.attendeesHigh],
  features: ['kw_search_feature', joined(filter.features, formatDashedLowerString)],
  spaceTypes: ['kw_search_space_type', joined(filter.spaceTypes, formatDashedLowerString)],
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
  const wanted = Object.values(listFilter(filter, options)).filter(([, value]) => value)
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
    ...Object.fromEntries(wanted),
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

const readBox = (box: unknown) => (typeof box === 'string' ? JSON.parse(box) : box)

/** The body that asks for the total prices of all listings of a search. */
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
    bbox_of_interest: readBox(bbox_of_interest),
    viewport_bbox: readBox(viewport_bbox),
    availability: getAvailability(filter, { startTime, endTime }, true),
  })
}
