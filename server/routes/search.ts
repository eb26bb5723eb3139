import { Hono } from 'hono'
import { list, number, record } from 'app/services/values/shape'
import { totalPrice } from '../answers/listingPrice'
import { searchHit } from '../answers/searchHit'
import { currentListings, findListing } from '../currentListing'
import { anybody } from '../doors'
import { keywords } from '../seed/activities'
import { filtersFor } from '../seed/filters'
import type { Listing } from '../seed/listings'
import { readBody } from '../readBody'
import type { ServerState } from '../state'
import { takenTimes } from '../takenTimes'
import { isFreeOn, wantedDays, type WantedDay } from '../wantedDays'

/** A search as its query or the body of the price request holds it. */
type Search = Record<string, unknown>

/** Lists come as texts in addresses. */
const numbers = (value: unknown) =>
  list(number(), [])(typeof value === 'string' ? value.replace(/[[\]\s]/g, '').split(',') : value)

const words = (value: unknown) => (value ? String(value).split(',') : [])

const isOn = (value: unknown) => String(value) === 'true'

/** Texts as addresses hold them, each word between two dashes. */
const dashed = (texts: string[]) =>
  `-${texts
    .join(' ')
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, '-')}-`

const findUse = (activityId: unknown) => keywords.find(({ id }) => id === activityId)?.use_type

const isFor = ({ kind }: Listing, activityId: unknown) =>
  kind.uses.some((use) => use === findUse(activityId))

/** Whether the listing has what a keyword names, is called so, is of that kind or made for that activity. */
function hasKeyword(listing: Listing, keyword: string) {
  const { title, kind, styles, features, isFullService } = listing
  if (keyword === 'is_full_service') return isFullService
  const texts = [title, kind.id, kind.spaceType, ...styles, ...features]
  return dashed(texts).includes(dashed([keyword]).slice(0, -1)) || isFor(listing, keyword)
}

function matches(search: Search, listing: Listing) {
  const [north, west, south, east] = numbers(search.viewport_bbox ?? search.bbox_of_interest)
  const { lat, lon } = listing.location
  if (north !== undefined) {
    const isBetween = west <= east ? lon >= west && lon <= east : lon >= west || lon <= east
    if (lat > north || lat < south || !isBetween) return false
  }
  if (findUse(search.use_id) && !isFor(listing, search.use_id)) return false

  const types = words(search.kw_search_space_type)
  if (types.length && !types.includes(listing.kind.spaceType)) return false
  const styles = words(search.kw_search_style)
  if (styles.length && !styles.some((style) => listing.styles.includes(style))) return false
  if (!words(search.kw_search_feature).every((word) => hasKeyword(listing, word))) return false
  const features = [search.production_features, search.indoor_features, search.outdoor_features]
  if (!features.flatMap(words).every((name) => listing.features.includes(name))) return false

  if (isOn(search.is_instant_book_active) && !listing.isInstantBook) return false
  if (isOn(search.has_enhanced_cleaning) && !listing.hasEnhancedCleaning) return false
  if (search.min_guest && listing.guests < Number(search.min_guest)) return false
  return !search.max_guest || listing.guests >= Number(search.max_guest)
}

/** A listing with the wanted day on which it is free, where a day is wanted. */
type Found = { listing: Listing; day?: WantedDay }

function isAffordable(search: Search, { listing, day = [] }: Found) {
  const within = (value: number, low: unknown, high: unknown) =>
    (!low || value >= Number(low)) && (!high || value <= Number(high))
  return (
    within(totalPrice(listing, day), search.total_price_min, search.total_price_max) &&
    within(listing.hourly, search.price_hourly_min, search.price_hourly_max)
  )
}

export function searchRoutes(state: ServerState) {
  const app = new Hono()

  function findDay(listing: Listing, days: WantedDay[]) {
    const taken = days.length ? takenTimes(state, listing) : []
    return days.find((day) => isFreeOn(listing, taken, day))
  }

  function find(search: Search): Found[] {
    const days = wantedDays(search.availability)
    return currentListings(state)
      .filter((listing) => matches(search, listing))
      .map((listing) => ({ listing, day: findDay(listing, days) }))
      .filter(({ day }) => day || !days.length)
  }

  app.get('/v1/search/recommend/listings/similar/:id', anybody, (c) => {
    const { from = '0', size = '8' } = c.req.query()
    const listings = currentListings(state)
    const to = listings.find(({ id }) => id === c.req.param('id'))
    const similar = listings.filter(
      (listing) => listing !== to && listing.metro === to?.metro && listing.kind === to.kind,
    )
    const page = similar.slice(Number(from), Number(from) + Number(size))
    const wantsTotal = isOn(c.req.query('get_total_price'))
    return c.json(page.map((listing) => searchHit(listing, [], wantsTotal)))
  })

  app.get('/v1/search/listings', anybody, (c) => {
    const ids = c.req.queries('id')
    const query = c.req.query()
    // Whoever asks for certain listings gets them, free or not.
    const [day] = wantedDays(query.availability)
    const found: Found[] = ids
      ? ids.flatMap((id) => findListing(state, id) ?? []).map((listing) => ({ listing, day }))
      : find(query).filter((one) => isAffordable(query, one))
    const from = Math.max(0, Number(query.from ?? 0))
    const page = found.slice(from, from + Number(query.size ?? (ids?.length || 15)))
    const count = (name: string) =>
      found.filter(({ listing }) =>
        name === 'is_full_service' ? listing.isFullService : listing.kind.spaceType === name,
      ).length
    const suggested = filtersFor(query.use_id ?? '').space_types.map((type) => type.canonical_id)
    return c.json({
      hits: {
        hits: page.map(({ listing, day }) => searchHit(listing, day, isOn(query.get_total_price))),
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

  app.get('/v1/search/filters/list', anybody, (c) =>
    c.json(filtersFor(c.req.query('activity_type') ?? '')),
  )

  app.get('/v1/search/default-times/by-activity/:activity/dows', anybody, (c) => {
    const isWork = keywords.find(({ id }) => id === c.req.param('activity'))?.use_type !== 'Event'
    return c.json(
      isWork
        ? { start: { h: 9, m: 0 }, end: { h: 17, m: 0 } }
        : { start: { h: 18, m: 0 }, end: { h: 22, m: 0 } },
    )
  })

  app.post('/v1/search/listings/prices', anybody, async (c) => {
    const body: Search = await readBody(c, record({}))
    const found = find(body)
    return c.json({
      total_prices: found.map(({ listing, day }) => Math.round(totalPrice(listing, day ?? []))),
      price_currency: found[0]?.listing.currency ?? 'USD',
    })
  })
  return app
}
