/*
 * Searches the current listings by filters, requested days and price, and serves similar listings,
 * filter suggestions, default times and total prices. At the core, `find` refuses unknown
 * parameters, keeps the listings that pass `matches`, and uses `findDay` to pair each with its
 * first free day and shortest booking. The listing route then narrows the result by price and cuts
 * out a page, while the price route gives totals for the whole result. Parameters arrive as query
 * texts or JSON values, so the small helpers at the top take both forms.
 */
import { Hono } from 'hono'
import { array, number, object } from 'app/basics/schema'
import { currentListings, findListing } from '../currentListing'
import { publicRoute } from '../guards'
import { throwUnsupported } from '../httpErrors'
import { readBody } from '../readBody'
import { getShortestHours, isFreeOn, parseRequestedDays, type RequestedDay } from '../requestedDays'
import { totalPrice } from '../responses/listingPrice'
import { searchHit } from '../responses/searchHit'
import { keywords } from '../seed/activities'
import { filtersFor } from '../seed/filters'
import type { Listing } from '../seed/listings'
import type { ServerState } from '../state'
import { takenTimes } from '../takenTimes'

/** Search parameters, from the query or from the body of the price request. */
type Search = Record<string, unknown>

/** In a query, lists are strings. */
const numbers = (value: unknown) =>
  array(number(), [])(typeof value === 'string' ? value.replace(/[[\]\s]/g, '').split(',') : value)

/**
 * An array works too, because `String` joins it with commas before the split.
 */
const words = (value: unknown) => (value ? String(value).split(',') : [])

/**
 * Takes the text from a query and the boolean from a JSON body alike.
 */
const isTrue = (value: unknown) => String(value) === 'true'

/** Joins texts into a slug, with a dash before and after each word. */
const dashed = (texts: string[]) =>
  `-${texts
    .join(' ')
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, '-')}-`

const findUse = (activityId: unknown) => keywords.find(({ id }) => id === activityId)?.use_type

/**
 * An activity without a known use fits no listing.
 */
const isFor = ({ kind }: Listing, activityId: unknown) =>
  kind.uses.some((use) => use === findUse(activityId))

/** Whether a keyword matches the title, the kind, a style, a feature or an activity of the listing. */
function hasKeyword(listing: Listing, keyword: string) {
  const { title, kind, styles, features, isFullService } = listing
  if (keyword === 'is_full_service') return isFullService
  const texts = [title, kind.id, kind.spaceType, ...styles, ...features]
  // Cutting off the last dash lets a keyword match the start of a word: `loft` becomes `-loft` and
  // is found in `-sunny-lofts-`, while `oft` becomes `-oft` and isn't.
  return dashed(texts).includes(dashed([keyword]).slice(0, -1)) || isFor(listing, keyword)
}

/**
 * Needs the exact names of features, unlike `hasKeyword`, which also accepts the start of a word.
 */
const hasAll = ({ features }: Listing, names: unknown) =>
  words(names).every((name) => features.includes(name))

function isInBox({ location: { lat, lon } }: Listing, box: unknown) {
  // The order of the numbers is fixed: the north-west corner, then the south-east one, each with
  // its latitude first.
  const [north, west, south, east] = numbers(box)
  if (north === undefined) return true
  // If west is greater than east, the box crosses the 180th meridian, and a longitude beyond
  // either edge is inside: with west 170 and east -170, both 175 and -175 match.
  const isBetween = west <= east ? lon >= west && lon <= east : lon >= west || lon <= east
  return lat <= north && lat >= south && isBetween
}

const hasRoomFor = ({ guests }: Listing, wanted: unknown) => guests >= Number(wanted)

/** The filters by query parameter. Empty parameters don't filter. */
const filters: Record<string, (listing: Listing, wanted: unknown) => boolean> = {
  viewport_bbox: isInBox,
  bbox_of_interest: isInBox,
  // An activity without a known use doesn't filter; `isFor` alone would drop every listing.
  use_id: (listing, id) => !findUse(id) || isFor(listing, id),
  kw_search_space_type: ({ kind }, types) => words(types).includes(kind.spaceType),
  kw_search_style: ({ styles }, wanted) => words(wanted).some((style) => styles.includes(style)),
  // The keywords for features must all match, whereas one match is enough for space types and
  // styles.
  kw_search_feature: (listing, wanted) => words(wanted).every((word) => hasKeyword(listing, word)),
  production_features: hasAll,
  indoor_features: hasAll,
  outdoor_features: hasAll,
  // The value `false` means no preference; it doesn't ask for listings without instant booking.
  is_instant_book_active: ({ isInstantBook }, wanted) => !isTrue(wanted) || isInstantBook,
  has_enhanced_cleaning: ({ hasEnhancedCleaning }, wanted) =>
    !isTrue(wanted) || hasEnhancedCleaning,
  min_guest: hasRoomFor,
  // A large space also suits a smaller party.
  max_guest: () => true,
}

/** Parameters that aren't filters: time and price (handled below), pagination, and statistics. */
const otherParameters = [
  ...['availability', 'total_price_min', 'total_price_max', 'price_hourly_min', 'price_hourly_max'],
  ...['from', 'size', 'get_total_price', 'is_app_homepage', 'place_id', 'full_location_str'],
  ...['ffilter', 'geo_exp', 'variant', 'demote', 'anon_id', 'new_listing_spot_id'],
  'dateless_availability',
]

/**
 * Only an explicit `false` drops a listing. A parameter without a filter, such as `size`, gives
 * undefined here and so lets the listing pass.
 */
const matches = (search: Search, listing: Listing) =>
  Object.entries(search).every(
    ([name, wanted]) => !wanted || filters[name]?.(listing, wanted) !== false,
  )

/** A listing, with the first requested day on which it is available, and how long the shortest booking takes then. */
type Found = { listing: Listing; day?: RequestedDay; shortestHours: number }

/**
 * Each limit is optional and inclusive: with a minimum of 100 and no maximum, a price of 100
 * passes. The total is that of the shortest booking on the day found, so a listing stays if its
 * smallest possible booking fits the range.
 */
function isAffordable(search: Search, { listing, day = [], shortestHours }: Found) {
  const within = (value: number, low: unknown, high: unknown) =>
    (!low || value >= Number(low)) && (!high || value <= Number(high))
  return (
    within(
      totalPrice(listing, day, shortestHours),
      search.total_price_min,
      search.total_price_max,
    ) && within(listing.hourly, search.price_hourly_min, search.price_hourly_max)
  )
}

export function searchRoutes(state: ServerState) {
  const app = new Hono()

  function findDay(listing: Listing, days: RequestedDay[]): Found {
    // If no days are requested, there is nothing to compare with, so the taken times aren't looked
    // up.
    const taken = days.length ? takenTimes(state, listing) : []
    // Days are tried in the order of the request, and the first free one wins.
    const day = days.find((one) => isFreeOn(listing, taken, one))
    return { listing, day, shortestHours: getShortestHours(listing, taken, day) }
  }

  function find(search: Search): Found[] {
    // A new parameter has to be added to `filters`, or to `otherParameters` if it doesn't filter;
    // otherwise the whole search is refused here.
    const unknown = Object.keys(search).find(
      (name) => !(name in filters) && !otherParameters.includes(name),
    )
    if (unknown) throwUnsupported(`the filter "${unknown}"`, 'server/routes/search.ts')
    const days = parseRequestedDays(search.availability)
    // The filters run first, so availability is worked out only for listings that match. The last
    // step drops those without a free day, but only if days were requested: otherwise `day` is
    // undefined for all of them.
    return currentListings(state)
      .filter((listing) => matches(search, listing))
      .map((listing) => findDay(listing, days))
      .filter(({ day }) => day || !days.length)
  }

  app.get('/v1/search/recommend/listings/similar/:id', publicRoute, (c) => {
    const { from = '0', size = '8' } = c.req.query()
    const listings = currentListings(state)
    const to = listings.find(({ id }) => id === c.req.param('id'))
    // With an unknown id, `to` is undefined and no metro matches, so the answer is an empty list,
    // not an error.
    const similar = listings.filter(
      (listing) => listing !== to && listing.metro === to?.metro && listing.kind === to.kind,
    )
    const page = similar.slice(Number(from), Number(from) + Number(size))
    const wantsTotal = isTrue(c.req.query('get_total_price'))
    return c.json(page.map((listing) => searchHit(listing, [], wantsTotal)))
  })

  app.get('/v1/search/listings', publicRoute, (c) => {
    const ids = c.req.queries('id')
    const query = c.req.query()
    // Listings that are requested by id are returned even if they aren't available.
    const [day] = parseRequestedDays(query.availability)
    // Neither the filters nor the price limits apply to listings requested by id, and ids that
    // aren't found are left out. The first requested day is used for all of them, free or not.
    const found: Found[] = ids
      ? ids
          .flatMap((id) => findListing(state, id) ?? [])
          .map((listing) => ({
            listing,
            day,
            shortestHours: getShortestHours(listing, takenTimes(state, listing), day),
          }))
      : find(query).filter((one) => isAffordable(query, one))
    // A negative start becomes 0, because `slice` would count it from the end of the list.
    const from = Math.max(0, Number(query.from ?? 0))
    // Without a `size`, a request by id gets a page as long as its list of ids, so 20 ids aren't
    // cut to 15.
    const page = found.slice(from, from + Number(query.size ?? (ids?.length || 15)))
    // Counts in the whole result, not in the page, so the estimates don't change from page to
    // page.
    const count = (name: string) =>
      found.filter(({ listing }) =>
        name === 'is_full_service' ? listing.isFullService : listing.kind.spaceType === name,
      ).length
    const suggested = filtersFor(query.use_id ?? '').space_types.map((type) => type.canonical_id)
    return c.json({
      hits: {
        hits: page.map(({ listing, day, shortestHours }) =>
          searchHit(listing, day, isTrue(query.get_total_price), shortestHours),
        ),
        total: found.length,
        page_total: page.length,
        index_of_first_hit: from,
        index_of_last_hit: from + page.length,
      },
      suggested_filters: ['is_full_service', ...suggested].map((name, rank) => ({
        name,
        estimated_total: count(name),
        rank,
      })),
    })
  })

  app.get('/v1/search/filters/list', publicRoute, (c) =>
    c.json(filtersFor(c.req.query('activity_type') ?? '')),
  )

  app.get('/v1/search/default-times/by-activity/:activity/dows', publicRoute, (c) => {
    // An unknown activity counts as work, because its missing use differs from `Event`. It gets
    // 9:00 to 17:00, while events get 18:00 to 22:00.
    const isWork = keywords.find(({ id }) => id === c.req.param('activity'))?.use_type !== 'Event'
    return c.json(
      isWork
        ? { start: { h: 9, m: 0 }, end: { h: 17, m: 0 } }
        : { start: { h: 18, m: 0 }, end: { h: 22, m: 0 } },
    )
  })

  app.post('/v1/search/listings/prices', publicRoute, async (c) => {
    const body: Search = await readBody(c, object({}))
    // `isAffordable` isn't applied here, so the totals also cover listings outside a chosen price
    // range.
    const found = find(body)
    // The totals keep the order of `find` and are rounded to whole units. One currency stands for
    // them all: that of the first listing, or USD if nothing was found.
    return c.json({
      total_prices: found.map(({ listing, day = [], shortestHours }) =>
        Math.round(totalPrice(listing, day, shortestHours)),
      ),
      price_currency: found[0]?.listing.currency ?? 'USD',
    })
  })
  return app
}
