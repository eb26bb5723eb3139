/*
 * Builds the full record of one listing by layering details over the fields that search hits and
 * summaries already have. `listingRecord` first derives the generator, the summary and the area,
 * then assembles one object in which later keys replace earlier ones. The helpers above it shape
 * nested parts, and some of those are spread in only under a condition, such as full service or a
 * first use of "Event". The owner is optional: without one, the owner's names and avatar are
 * undefined. The functions change neither the listing nor any stored state.
 */
import { openingText } from '../availability'
import type { AddOn } from '../seed/addOns'
import { amenitiesOf } from '../seed/amenities'
import { retiredListing, type Listing } from '../seed/listings'
import { closings, descriptions, rules } from '../seed/listingTexts'
import { createRandom } from '../seed/random'
import type { Profile } from '../state'
import { listingSummary } from './listingSummary'
import { avatarId } from './people'
import { searchHit } from './searchHit'

/**
 * Floor area assumed for each unit of `room`, from which `listingRecord` estimates the size of the
 * space.
 */
const SQUARE_FEET_PER_GUEST = 22
/**
 * One square foot in square metres. `convertArea` multiplies by it in one direction and divides by
 * it in the other.
 */
const SQUARE_FOOT = 0.0929

/** An area in both units. A change has only one of them. */
export function convertArea({ sqft, sqm }: { sqft?: number; sqm?: number }) {
  // Square feet win if both units are given, and the square metres are then computed anew. For
  // example, 650 sqft gives 60.385, rounded to 60 sqm. The check is against undefined, so that an
  // area of 0 is still converted.
  if (sqft !== undefined) return { sqft, sqm: Math.round(sqft * SQUARE_FOOT) }
  // With neither unit the result is an empty object, so spreading it into a record leaves the
  // record's area alone. Rounding makes the conversion inexact in a round trip: 60 sqm gives 646
  // sqft, not the 650 that it came from.
  return sqm === undefined ? {} : { sqft: Math.round(sqm / SQUARE_FOOT), sqm }
}

/** Texts by the number of the weekday, 1 for Monday. */
const openingHours = (listing: Listing) =>
  Object.fromEntries(
    [1, 2, 3, 4, 5, 6, 7].map((day) => [String(day), [openingText(listing, day % 7)]]),
  )

/**
 * Shared by both variants of `parking_info`, which differ only in the description. Parking is
 * therefore reported as available even for a listing without the "parking" feature.
 */
const parking = { is_available: true, types: ['03_free_street', '06_nearby_lot'] }

/**
 * `listingRecord` includes this only for full-service listings. The minimum duration is the same
 * `hours` value that the record also reports as `minimum_duration`, so the two agree.
 */
const fullService = ({ hours, kind }: Listing) => ({
  active: true,
  min_booking_duration_hours: hours,
  room_type: kind.tag === 'restaurant' ? 'private_room' : 'full_space_buyout',
  drink_options: 'full_bar',
  food_packages: ['full_menu_a_la_carte'],
  is_drinking_age_restricted: kind.id === 'bar',
})

/**
 * Indexed by a picture's position: the one at position 1 shows the space and the one at position 2
 * the menu. Positions past the end read undefined, which adds no highlight, so a listing may have
 * more pictures than there are entries here.
 */
const pictureSubjects = ['', 'full_service_space', 'full_service_menu']

/** Answers to the questions about events, which hosts of event spaces fill in. */
const eventAnswers = ({ features, room, kind }: Listing) => ({
  food_beverage_rules: kind.tag ? 'on_site_food_beverage' : 'outside_food_beverage_allowed',
  food_prep_rules: features.includes('kitchen') ? 'cooking_and_prep_allowed' : 'only_food_prep',
  ...(features.includes('kitchen') && { full_kitchen: { description: 'Six burners, two ovens.' } }),
  wine_glasses: { quantity: room, description: '' },
  bring_alcohol: kind.tag ? 'bring_alcohol_not_allowed' : 'bring_alcohol_allowed',
  ...(kind.tag
    ? { can_purchase_alcohol_at_full_service_bar: true }
    : { bring_alcohol_rules: 'any_alcohol' }),
  tables: { quantity: Math.ceil(room / 8), description: 'Round, for eight people each.' },
  chairs: { quantity: room, description: '' },
  standard_restrooms: { quantity: 2, description: '' },
  ...(features.includes('sound-system') && { speakers: { description: 'With Bluetooth.' } }),
  is_dj_allowed: true,
  is_live_music_allowed: false,
  is_amplified_music_allowed: true,
  is_after_party_prohibited: true,
  has_quiet_hours: true,
  loud_music_ends_by: { h: 22, m: 0 },
  is_glitter_allowed: false,
  are_pets_allowed: true,
  is_smoking_allowed: false,
})

/** A listing with all details, for its own screen. */
export function listingRecord(listing: Listing, inventory: AddOn[], owner?: Profile) {
  const { id, kind, metro, room, location, isFullService, neighbourhood, tiers, hourly } = listing
  // The seed depends on the id alone, so the id must be numeric. Both picks below share this
  // generator, and the closing is drawn before the rules because object literals are evaluated
  // from top to bottom.
  const random = createRandom(Number(id) + 1)
  const pick = <T>(list: T[]) => list[random.whole(0, list.length - 1)]
  // Kept in a variable because its images and its state are used again below.
  const summary = listingSummary(listing)
  // Rounds the estimate to the nearest 50. A room for 30 gives 660, then 13.2, rounded to 13,
  // hence 650 sqft. A room for 1 gives 22, which rounds to 0 and falls back to 200.
  const sqft = Math.round((room * SQUARE_FEET_PER_GUEST) / 50) * 50 || 200

  // The order of the spreads matters: the summary replaces the images of the search hit, and the
  // explicit keys below replace both, for instance `prices` with an `_id` and `location` with
  // coordinates that put the longitude first. The hit is built without a day, so it has no
  // availability hits. The upper end of `price_range` adds the last tier's value to the hourly
  // rate: 100 an hour with a last tier of 40 gives 100 to 140. This relies on the last tier being
  // the dearest.
  return {
    ...searchHit(listing),
    ...summary,
    prices: [
      { _id: `price-${id}`, type: 'HOURLY_RATE', value: hourly, currency: listing.currency },
    ],
    is_instant_book_enabled: listing.isInstantBook,
    latitude: location.lat,
    longitude: location.lon,
    images: summary.images.map((image, position) => ({
      ...image,
      ...(isFullService &&
        pictureSubjects[position] && { highlight: { highlight_name: pictureSubjects[position] } }),
    })),
    cover_image_selected: { index: 0 },
    page_title: listing.title,
    description: `${descriptions[kind.id]}\n\n${pick(closings)}`,
    status: id === retiredListing.id ? 'DEACTIVATED' : 'ACTIVATED',
    use_type: kind.uses[0],
    metro: metro.city,
    neighborhood: neighbourhood,
    canonical_loc_data: {
      locality: { long_name: metro.city, short_name: metro.city },
      administrative_area_level_1: { long_name: summary.state, short_name: summary.state },
    },
    location: { coordinates: [location.lon, location.lat] },
    parentSpaceId: `space-${id}`,
    ownerId: listing.ownerId,
    ownerFirstName: owner?.first_name,
    ownerLastName: owner?.last_name.slice(0, 1),
    ownerAvatarId: avatarId(owner),
    minimum_duration: listing.hours,
    ...convertArea({ sqft }),
    price_range: tiers.length ? { min: hourly, max: hourly + tiers[tiers.length - 1].value } : {},
    cleaning_fee: {
      obj_state: listing.cleaning ? 'ACTIVATED' : 'DEACTIVATED',
      value: listing.cleaning,
    },
    attendee_pricing: { obj_state: tiers.length ? 'ACTIVATED' : 'DEACTIVATED', tiers },
    day_rate_discount: {
      obj_state: listing.dayDiscount ? 'ACTIVATED' : 'DEACTIVATED',
      value: listing.dayDiscount,
    },
    amenities: amenitiesOf(listing),
    ...(isFullService && { full_service: fullService(listing) }),
    has_add_ons: inventory.length > 0,
    inventory: { inventory, total_results: inventory.length },
    ophours: { operating_hours_by_dow_strings: openingHours(listing) },
    cancellation_policy: { id: listing.policy },
    cleaning_info: {
      has_enhanced_cleaning: listing.hasEnhancedCleaning,
      ...(listing.hasEnhancedCleaning && {
        cleaning_measures: ['disinfecting_surfaces', 'checklist'],
        protective_gear: ['hand_sanitizer'],
      }),
    },
    rules: pick(rules),
    min_age: kind.id === 'bar' ? 21 : 0,
    surveillance_info:
      Number(id) % 3 === 1
        ? { has_surveillance: true, description: 'One camera looks at the front door.' }
        : { has_surveillance: false, description: '' },
    production_details: {
      has_natural_light: listing.features.includes('natural-light'),
      can_block_out_light: listing.features.includes('blackout-blinds'),
      has_soundproofing: listing.features.includes('soundproof'),
      space_access_types: [listing.features.includes('elevator') ? 'elevator' : 'ground_floor'],
      can_move_furniture: true,
      furniture_move_description: 'Everything goes back to its place afterwards.',
      can_use_smoke_machines: kind.id === 'warehouse',
      can_film_exterior: true,
      can_access_circuit_breaker: true,
    },
    ...(kind.uses[0] === 'Event' && { event_faq_details: eventAnswers(listing) }),
    parking_info: listing.features.includes('parking')
      ? { ...parking, description: 'Two cars fit in front of the entrance.' }
      : { ...parking, description: 'Most streets around us are free after six in the evening.' },
  }
}
