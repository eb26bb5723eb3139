/*
 * Turns one seed listing into the JSON object that stands for it in a search answer. `searchHit`
 * copies plain fields under their names in the answer, derives the price breakdown from the hourly
 * rate and the hours, and adds flat-rate, award, badge and availability details only where they
 * apply. It keeps no state and leaves the listing unchanged.
 */
import type { Listing } from '../seed/listings'

/**
 * The limits differ: exactly 1 hour still counts as within an hour, but exactly 24 is already
 * within a day, as is anything longer.
 */
const responseBucket = (hours: number) =>
  hours <= 1 ? 'within_an_hour' : hours < 24 ? 'within_a_few_hours' : 'within_a_day'

/** A listing as search answers hold it. */
export function searchHit(listing: Listing, availability?: string) {
  // `total` is passed on as given, not summed up here. At a flat rate with `hourly` 100, the food
  // and beverage amount is 400, the booking subtotal 800 and the gratuity 80, which is 20 percent
  // of the 400.
  const { id, hourly, hours, cleaning, fee, total, currency, isFlatRate } = listing
  // Reads the innermost brackets of the first range: "[[a,b]]" gives start "a" and end "b".
  // Without a range both stay undefined, and `availability_hits` is empty.
  const [start, end] = availability?.match(/\[([^[\]]+)\]/)?.[1].split(',') ?? []
  return {
    _id: id,
    id,
    title: listing.title,
    images: listing.pictures.map((external_id, sort_order) => ({ external_id, sort_order })),
    cover_images: {},
    host_responsiveness: {
      bucket: responseBucket(listing.responseHours),
      hours: listing.responseHours,
    },
    is_instant_book_active: listing.isInstantBook,
    'price.hourly': hourly,
    'price.currency': currency,
    prices: [{ type: 'HOURLY_RATE', value: hourly, currency }],
    detailed_pricing: {
      booking_rate: hourly,
      total_hours: hours,
      subtotal: hourly * hours,
      discount: 0,
      discount_percent: 0,
      cleaning_fee: cleaning,
      guest_processing_fee: fee,
      total,
      min_duration_hours: hours,
      min_duration_price: hourly * hours,
      min_duration_total: total,
      min_duration_fees: cleaning + fee,
      ...(isFlatRate && {
        is_flat_rate: true,
        flat_rate_fandb_amount: hourly * 4,
        flat_rate_number_hours: 4,
        flat_rate_booking_subtotal: hourly * 8,
        flat_rate_gratuity_percent: 20,
        flat_rate_gratuity_amount: hourly * 0.8,
      }),
    },
    space_review_stars: listing.stars,
    space_review_count: listing.reviews,
    number_guests: listing.guests,
    is_full_service: listing.isFullService,
    is_dravel_host: listing.isTopHost,
    is_paid_boosted: listing.isBoosted,
    is_tamberlyn_winner: listing.hasAward,
    space_type_tag: listing.kind.tag,
    awards: listing.hasAward ? { year: '2025' } : {},
    badges: listing.kind.uses.includes('Event') ? [{ display_name: badge(listing) }] : [],
    location: listing.location,
    availability_hits: start ? [{ queried_range: { start, end }, hit_range: { start, end } }] : [],
    is_new_promo_for_activity: listing.isNew,
    is_new_for_activity: listing.isNew,
  }
}

/**
 * The bar wins over the size, and exactly 60 guests still count as cozy.
 */
const badge = ({ guests, features }: Listing) =>
  features.includes('bar') ? 'Has a bar' : guests > 60 ? 'Great for big groups' : 'Cozy and private'
