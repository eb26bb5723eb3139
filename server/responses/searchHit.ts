/*
 * Turns a listing into the flat record that search responses contain, and that listing records and
 * an owner's listings build on. `searchHit` copies most fields, leaves the pricing to
 * `listingPrice`, and derives the cover images, the response bucket and the badge with small
 * helpers. The day, the wish for a total and the shortest duration only affect the pricing and the
 * availability hits.
 */
import type { RequestedDay } from '../requestedDays'
import type { Listing } from '../seed/listings'
import { stateOf } from '../seed/metros'
import { listingPrice } from './listingPrice'

/**
 * One hour still counts as within an hour, while exactly 24 hours already falls into the last
 * bucket.
 */
const responseBucket = (hours: number) =>
  hours <= 1 ? 'within_an_hour' : hours < 24 ? 'within_a_few_hours' : 'within_a_day'

/** A photo for each feature. Starts with the second one, so that few features show the main photo. */
const coverImages = ({ features, pictures }: Listing) =>
  Object.fromEntries(
    features.map((feature, index) => [feature, pictures[(index + 1) % pictures.length]]),
  )

/** A listing in a search response, with the requested day on which it is available. */
export function searchHit(
  listing: Listing,
  day: RequestedDay = [],
  wantsTotal = false,
  shortestHours?: number,
) {
  // Cover images wrap around when features outnumber pictures: with three pictures, four features
  // get those at 1, 2, 0 and 1. An undefined `shortestHours` is passed on as it is, which lets the
  // default of `listingPrice` apply.
  const { id, hourly, currency } = listing
  // Without a requested day both are undefined, and `availability_hits` stays empty.
  const [start, end] = day
  return {
    _id: id,
    id,
    title: listing.title,
    neighborhood: listing.neighbourhood,
    city: listing.metro.city,
    state: stateOf(listing.metro),
    images: listing.pictures.map((external_id, sort_order) => ({ external_id, sort_order })),
    cover_images: coverImages(listing),
    host_responsiveness: {
      bucket: responseBucket(listing.responseHours),
      hours: listing.responseHours,
    },
    is_instant_book_active: listing.isInstantBook,
    'price.hourly': hourly,
    'price.currency': currency,
    prices: [{ type: 'HOURLY_RATE', value: hourly, currency }],
    detailed_pricing: listingPrice(listing, day, wantsTotal, shortestHours),
    space_review_stars: listing.stars,
    space_review_count: listing.reviews,
    number_guests: listing.guests,
    is_full_service: listing.isFullService,
    is_dravel_host: listing.isTopHost,
    is_paid_boosted: listing.isBoosted,
    is_tamberlyn_winner: listing.hasAward,
    space_type_tag: listing.kind.tag,
    awards: listing.hasAward ? { 2025: true, type: 'metro' } : {},
    badges: listing.kind.uses.includes('Event') ? [{ display_name: badge(listing) }] : [],
    location: listing.location,
    availability_hits: start ? [{ queried_range: { start, end }, hit_range: { start, end } }] : [],
    is_new_promo_for_activity: listing.isNew,
    is_new_for_activity: listing.isNew,
  }
}

/**
 * Used only for listings whose uses include "Event". The bar is tested first, so a bar for 80
 * guests gets "Has a bar". Without a bar, 61 guests make a big group and 60 do not.
 */
const badge = ({ guests, features }: Listing) =>
  features.includes('bar') ? 'Has a bar' : guests > 60 ? 'Great for big groups' : 'Cozy and private'
