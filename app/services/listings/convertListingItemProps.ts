/*
 * Turns a listing record from the server into the data of a listing card. The record first passes
 * through the listingItem schema, which fills in defaults, and is then renamed and regrouped field
 * by field. The converters below therefore work on parsed items and read nested objects such as
 * detailed_pricing without checks. A field added to the card has to be added to the schema as
 * well, because the types are inferred from it.
 */
import { LocaleCurrencies } from 'app/basics/enumerations'
import {
  boolean,
  array,
  number,
  object,
  string,
  type Unparsed,
  type Infer,
} from 'app/basics/schema'

/**
 * An image without a sort_order gets 1, so it is not confused with one placed at 0.
 */
export const imageFields = {
  external_id: string(null),
  url: string(null),
  urlLarge: string(null),
  urlSmall: string(null),
  sort_order: number(1),
}

const listingImage = object(imageFields)

/**
 * The amounts with a default of 0 can be used in sums directly. The min_duration and flat_rate
 * numbers have none, so a missing value stays distinct from a real 0.
 */
const pricing = object(
  {
    booking_rate: number(0),
    total_hours: number(0),
    subtotal: number(0),
    discount: number(0),
    discount_percent: number(0),
    cleaning_fee: number(0),
    guest_processing_fee: number(0),
    total: number(0),
    min_duration_hours: number(),
    min_duration_price: number(),
    min_duration_total: number(),
    min_duration_fees: number(),
    is_flat_rate: boolean(false),
    flat_rate_fandb_amount: number(),
    flat_rate_number_hours: number(),
    flat_rate_booking_subtotal: number(),
    flat_rate_gratuity_percent: number(),
    flat_rate_gratuity_amount: number(),
  },
  {},
)

/** Texts such as "2025-06-14T10:00:00", in the space's own time. */
const range = object({ start: string(null), end: string(null) })

const availabilityHit = object({ queried_range: range, hit_range: range })

/**
 * The keys 'price.hourly' and 'price.currency' contain a dot in their name; they are not paths
 * into a nested price object.
 */
const listingItem = object(
  {
    id: string(),
    _id: string(),
    images: array(listingImage, []),
    is_full_service: boolean(false),
    space_type_tag: string(),
    is_dravel_host: boolean(false),
    is_instant_book_active: boolean(false),
    host_responsiveness: object({ bucket: string(''), hours: number(0) }, {}),
    number_guests: number(0),
    title: string(''),
    space_review_count: number(0),
    space_review_stars: number(0),
    detailed_pricing: pricing,
    'price.hourly': number(0),
    'price.currency': string(),
    prices: array(object({ type: string(), value: number(0), currency: string() }), []),
    sort_order: number(0),
    awards: object({}, {}),
    location: object({ lat: number(null), lon: number(null) }, {}),
    cover_image_selected: object({ index: number(), filter: string() }),
    badges: array(object({ display_name: string('') }), []),
    is_paid_boosted: boolean(false),
    is_tamberlyn_winner: boolean(false),
    availability_hits: array(availabilityHit, []),
  },
  {},
)

/** A search hit, a recommended or recently viewed listing, or one that a board holds. */
export type ListingItemRecord = Unparsed<Infer<typeof listingItem>>

/**
 * The parsed form with defaults in place, in contrast to ListingItemRecord, which is what the
 * server sends.
 */
type Item = Infer<typeof listingItem>
type Pricing = Infer<typeof pricing>

export const convertListingImage = (image: Infer<typeof listingImage>) => ({
  /** The image service's id of the picture. */
  externalId: image.external_id,
  url: image.url,
  urlLarge: image.urlLarge,
  urlSmall: image.urlSmall,
  sortOrder: image.sort_order,
})

export type ListingImageModel = ReturnType<typeof convertListingImage>

/** @internal */
export const convertAvailabilityHits = (hit?: Unparsed<Infer<typeof availabilityHit>> | null) => {
  // Parses its argument itself, so it takes a raw hit or null as well as the parsed hits of a
  // listing. A missing hit gives null for both ranges.
  const { queried_range, hit_range } = availabilityHit(hit) ?? {}
  return { queriedRange: queried_range ?? null, hitRange: hit_range ?? null }
}

export type AvailabilityHitModel = ReturnType<typeof convertAvailabilityHits>

/** Depending on its version, the server returns the price in one of three fields. */
function hourlyPrice(item: Item) {
  // Uses `||` because 0 is the schema's default and so means that the field is missing.
  const rate = item.detailed_pricing.booking_rate || item['price.hourly']
  const listed = rate ? null : item.prices.find(({ type }) => type === 'HOURLY_RATE')
  // The currency comes from the same source as the amount. With no rate and a HOURLY_RATE entry of
  // 80 in EUR, the result is 80 EUR, whatever 'price.currency' says. If no source has a price, it
  // is 0 in USD.
  const currency = rate ? item['price.currency'] : listed?.currency
  return { hourly: rate || listed?.value || 0, currency: currency || LocaleCurrencies.USD }
}

const flatRate = (pricing: Pricing) => ({
  isFlatRate: true,
  flatRateFAndBAmount: pricing.flat_rate_fandb_amount,
  flatRateNumberHours: pricing.flat_rate_number_hours,
  flatRateBookingSubtotal: pricing.flat_rate_booking_subtotal,
  flatRateGratuityPercent: pricing.flat_rate_gratuity_percent,
  flatRateGratuityAmount: pricing.flat_rate_gratuity_amount,
})

/**
 * Gathers the price fields for the card; only the hourly rate and its currency have several
 * sources.
 */
function convertPrice(item: Item) {
  const { detailed_pricing: pricing } = item
  const { hourly, currency } = hourlyPrice(item)
  const price = {
    hourly,
    currency,
    totalHours: pricing.total_hours,
    subtotal: pricing.subtotal,
    discount: pricing.discount,
    discountPercent: pricing.discount_percent,
    cleaningFee: pricing.cleaning_fee,
    guestProcessingFee: pricing.guest_processing_fee,
    total: pricing.total,
    minDurationHours: pricing.min_duration_hours,
    minDurationPrice: pricing.min_duration_price,
    minDurationTotal: pricing.min_duration_total,
    minDurationFees: pricing.min_duration_fees,
  }
  // The flat-rate fields exist only on flat-rate listings. For others isFlatRate is undefined, not
  // false, so test whether it is truthy.
  if (pricing.is_flat_rate) return { ...price, ...flatRate(pricing) }
  // The cast changes nothing at run time. It lets callers read isFlatRate and its companions as
  // optional fields without first narrowing a union.
  return price as typeof price & Partial<ReturnType<typeof flatRate>>
}

/** The data of a listing card. */
export function convertListingItemProps(source: ListingItemRecord) {
  const item = listingItem(source)
  // `id` is preferred to `_id`, and a record with neither gives null, so a card's id has to be
  // checked before use.
  return {
    id: item.id ?? item._id ?? null,
    images: item.images.map(convertListingImage),
    isFullService: item.is_full_service,
    spaceTypeTag: item.space_type_tag,
    isDravelHost: item.is_dravel_host,
    isInstantBookActive: item.is_instant_book_active,
    hostResponsiveness: item.host_responsiveness,
    maxGuests: item.number_guests,
    title: item.title,
    review: { count: item.space_review_count, stars: item.space_review_stars },
    price: convertPrice(item),
    sortOrder: item.sort_order,
    awards: item.awards,
    location: item.location,
    coverImageSelected: item.cover_image_selected ?? null,
    badges: item.badges,
    isPaidBoost: item.is_paid_boosted,
    hasTamberlynAward: item.is_tamberlyn_winner,
    availabilityHits: item.availability_hits.map(convertAvailabilityHits),
  }
}

export type ListingCardModel = ReturnType<typeof convertListingItemProps>
