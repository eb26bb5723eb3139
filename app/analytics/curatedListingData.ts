/*
 * Turns a listing record into flat properties for analytics events. Two builders, one for general
 * events and one for bookings, work alike: they copy a fixed list of fields by name, then spread
 * computed values over the copies, so a later entry replaces an earlier one of the same name. The
 * finished object goes through `omitUndefined`. The small helpers in between each decide how one
 * missing or inactive value is reported.
 */
import { omitUndefined } from 'app/basics/omitUndefined'
import type { Properties } from 'app/platform/reports/analyticsClient'
import { ScreenKeys } from './screenKeys'

type Fee = { obj_state?: string; value?: number }

/** The fields of a listing from which event properties are computed. Others are sent unchanged (`copiedFields`). */
export type ListingForEvents = {
  _id?: string | null
  id?: string | null
  host_responsiveness?: {
    hours?: number | null
    bucket?: string | null
    level_label?: string
  } | null
  attendee_pricing?: { tiers?: unknown[] } | null
  fandb_required?: boolean | null
  fandb_applies_to?: unknown
  is_instant_book_active?: boolean | null
  min_age?: number | null
  cleaning_fee?: Fee | null
  day_rate_discount?: Fee | null
  images?: { external_id?: string | null }[] | null
  page_title?: string | null
  title?: string | null
  prices?: { currency?: string | null }[] | null
  use_type?: string | null
  uses?: { name?: string }[] | null
  ownerId?: string | null
  parentSpaceId?: string | null
}

/**
 * Records may carry fields beyond the declared type, such as an already computed
 * `cleaning_fee_set` or a key literally spelled `price.currency`. The index part allows reading
 * them by name, as `unknown`.
 */
type Listing = ListingForEvents & Record<string, unknown>

const copiedFields = [
  '_id',
  'activity',
  'category',
  'city',
  'cleaning_fee_amount',
  'cleaning_fee_set',
  'country',
  'currency',
  'currency_symbol',
  'date_created',
  'date_modified',
  'day_rate_discount_percent',
  'day_rate_discount_set',
  'latitude',
  'listing_favorite_count',
  'longitude',
  'metro',
  'minimum_duration',
  'neighborhood',
  'nonInteraction',
  'num_images',
  'num_of_amenities',
  'number_guests',
  'origin',
  'ownerAvatarId',
  'ownerFirstName',
  'ownerId',
  'ownerLastName',
  'parentSpaceId',
  'price',
  'search_keyword',
  'sku',
  'sort_order',
  'sort_rank',
  'space_review_count',
  'space_review_stars',
  'state',
  'use_type',
  'zip',
  'has_add_ons',
]

/**
 * Each of these names is also in `copiedFields`, so booking events use the same names as the
 * general ones.
 */
const bookingFields = [
  'cleaning_fee_amount',
  'country',
  'currency',
  'day_rate_discount_percent',
  'metro',
  'minimum_duration',
  'ownerId',
  'parentSpaceId',
  'use_type',
]

/**
 * Creates a key for every requested field, even one the listing lacks; its value is then
 * undefined, so callers pass the result through `omitUndefined`.
 */
const pick = (listing: Listing, fields: string[]) =>
  Object.fromEntries(fields.map((field) => [field, listing[field]]))

/**
 * A fee in another state counts as 0 whatever its value: 50 with `DEACTIVATED` gives 0, with
 * `ACTIVATED` 50. An activated fee without a value gives undefined, not 0.
 */
const activeValue = (fee?: Fee | null) => (fee?.obj_state === 'ACTIVATED' ? fee.value : 0)

function getHostResponse({ host_responsiveness: host }: Listing) {
  // Null, missing and empty objects add no keys at all, because the result is spread into the
  // properties.
  if (!host || !Object.keys(host).length) return {}
  return { host_response_time: host.hours, host_response_bucket: host.bucket }
}

/** In search results the currency is in the field `price.currency`, which takes precedence. */
const currencyAndUse = (listing: Listing) => ({
  currency: listing['price.currency'] || (listing.currency ?? listing.prices?.[0]?.currency),
  use_type: listing.use_type || listing.uses?.[0]?.name || listing.use_type,
})

/**
 * A missing instant book flag is reported as false. A minimum age of 0 becomes the text `All
 * ages`, while 18 stays the number 18 and a missing age isn't turned into 0.
 */
const common = (listing: Listing) => ({
  is_instant_book_active: Boolean(listing.is_instant_book_active),
  min_age: listing.min_age === 0 ? 'All ages' : listing.min_age,
})

/** The properties of a listing that most events about it share. */
export function CuratedListingData(record: ListingForEvents): Properties {
  // The cast only lets the code read fields by name; nothing is checked at run time.
  const listing = record as Listing
  // `||` makes an empty `id` fall back to `_id`, and turns null or an empty string in both into
  // undefined.
  const id = listing.id || listing._id || undefined
  // The copies must come first, since `currencyAndUse` has to replace the copied `currency`: USD
  // with a `price.currency` of EUR is sent as EUR. The `in` tests ask whether the key exists, not
  // whether it is true. A listing with `cleaning_fee_set` true and an amount of 7 therefore keeps
  // its copied 7, and one without that key gets both values from `cleaning_fee`.
  return omitUndefined({
    ...pick(listing, copiedFields),
    attendee_rate_tier_count: listing.attendee_pricing?.tiers?.length ?? 0,
    fandb_listing: listing.fandb_required ?? false,
    ...common(listing),
    fandb_applies_to: listing.fandb_applies_to || undefined,
    ...getHostResponse(listing),
    host_response_status: listing.host_responsiveness?.level_label,
    ...(!('cleaning_fee_set' in listing) && {
      cleaning_fee_set: listing.cleaning_fee?.obj_state === 'ACTIVATED',
      cleaning_fee_amount: activeValue(listing.cleaning_fee),
    }),
    ...(!('day_rate_discount_set' in listing) && {
      day_rate_discount_set: listing.day_rate_discount?.obj_state === 'ACTIVATED',
      day_rate_discount_percent: activeValue(listing.day_rate_discount),
    }),
    cover_img_id: listing.images?.[0]?.external_id || undefined,
    listing_id: id,
    content_id: id,
    listing_title: listing.page_title || listing.title || undefined,
    ...currencyAndUse(listing),
  })
}

/** Like `CuratedListingData`, but with the fewer properties that booking events include. */
export function CuratedListingDataForBooking(record: ListingForEvents): Properties {
  const listing = record as Listing
  // Only the discount's percentage is reported here, without the `day_rate_discount_set` flag;
  // that flag's presence in the listing still decides whether the copied percentage is kept or a
  // new one computed.
  return omitUndefined({
    ...pick(listing, bookingFields),
    ...common(listing),
    ...getHostResponse(listing),
    ...(!('day_rate_discount_set' in listing) && {
      day_rate_discount_percent: activeValue(listing.day_rate_discount),
    }),
    listing_id: listing.id || listing._id || undefined,
    ...currencyAndUse(listing),
  })
}

/**
 * Anything other than the map and explore screens, including null and undefined, is reported as
 * `thumbnail`.
 */
export function convertOrigin(origin?: string | null) {
  if (origin === ScreenKeys.Map) return 'map pin'
  return origin === ScreenKeys.Explore ? 'explore' : 'thumbnail'
}
