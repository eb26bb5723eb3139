import type { EventFaqRecord } from 'app/screens/EditListing/faq/eventFaqRecord'
import type { AwardsRecord } from 'app/screens/ListingCards/hasAwards'
import type { AddOnRecord } from 'app/services/listings/addOnsConverter'
import type { ListingImageRecord } from 'app/services/listings/convertListingItemProps'

/** The life of a listing. Guests can save, share and book only an active one. */
export enum ListingStatusEnum {
  Draft = 'DRAFT',
  Pending = 'PENDING',
  InReview = 'IN_REVIEW',
  /**
   * The server's word differs from the member's name here and in the next line.
   * `ListingDetails.status` is a plain string, so the compiler won't notice a comparison with
   * 'ACTIVE'; compare with the member instead.
   */
  Active = 'ACTIVATED',
  Inactive = 'DEACTIVATED',
  Cancelled = 'CANCELLED',
  Revoked = 'REVOKED',
  HostDeleted = 'HOST_DELETED',
  AdminDeleted = 'ADMIN_DELETED',
}

export type ListingImage = ListingImageRecord & {
  _id?: string
  description?: string
  tags?: string[]
  /** Set on the pictures of a full-service offer's space and menu. */
  highlight?: { highlight_name?: string }
  ownerId?: string
  parentId?: string
  /**
   * Both dates are strings and need parsing before any date arithmetic.
   */
  date_modified?: string
  date_created?: string
}

/**
 * Each field is optional, so a price may come without an amount or a currency.
 */
export type ListingPrice = { _id?: string; type?: string; value?: number; currency?: string }

/** What a booking for `min` to `max` attendees costs more an hour. */
export type AttendeeTier = { min: number; max: number; value?: number }

/**
 * A missing `value` is distinct from a fee of 0, so test for undefined where the difference
 * matters.
 */
type Fee = { obj_state?: string; value?: number }
type AddressPart = { long_name?: string; short_name?: string }

/**
 * Each yes-or-no question has three states: true, false and undefined for not answered. A false is
 * shown as an answer, so don't fill in missing fields with false. A description can also stand
 * without its flag: a text in `off_limit_areas_description` alone counts as a yes.
 */
export type ProductionDetails = {
  requires_production_insurance?: boolean
  insurance_requirement_description?: string
  can_move_furniture?: boolean
  furniture_move_description?: string
  can_use_smoke_machines?: boolean
  nudity_allowed?: boolean
  can_film_exterior?: boolean
  has_natural_light?: boolean
  can_block_out_light?: boolean
  lighting_description?: string
  has_soundproofing?: boolean
  ambient_noise_description?: string
  space_access_types?: string[]
  equipment_loading_description?: string
  has_separate_crew_area?: boolean
  separate_crew_area_description?: string
  has_off_limit_areas?: boolean
  off_limit_areas_description?: string
  electrical_system_description?: string
  can_access_circuit_breaker?: boolean
}

/** Food, drinks and staff come with the space. */
export type FullService = {
  active?: boolean
  min_booking_duration_hours?: number
  room_type?: string
  drink_options?: string
  food_packages?: string[]
  menu_url?: string
  is_drinking_age_restricted?: boolean
}

export type CleaningInfo = {
  description?: string
  has_enhanced_cleaning?: boolean
  /**
   * An empty list is an answer of its own. With `[]` the Cleaning category has no entries, whereas
   * a listing without any cleaning info gets four.
   */
  cleaning_measures?: string[]
  physical_distance?: string[]
  protective_gear?: string[]
  signage?: string[]
}

/**
 * Shared by `inventory` and `addOns` below, so the server's inventory can be handed on without
 * reshaping.
 */
type AddOnInventory = { inventory?: AddOnRecord[]; total_results?: number }

/** A listing as the server sends it, with the app's own `operatingHours`, `eventFaqDetails` and add-ons. */
export type ListingDetails = {
  _id: string
  uid?: string
  title?: string
  page_title: string
  description?: string
  status: string
  /**
   * Decides which of the host's answers are shown, for example 'Event', 'Production' or
   * 'Off-Site'. It is a plain string, so a misspelt value compiles and simply matches nothing.
   */
  use_type: string
  space_type_tag?: string
  country: string
  city: string
  state?: string
  neighborhood?: string
  canonical_loc_data?: {
    country?: AddressPart
    locality?: AddressPart
    administrative_area_level_1?: AddressPart
    administrative_area_level_2?: AddressPart
  }
  metro?: string
  /**
   * Longitude comes first, the reverse of the usual spoken order and of the two fields below. Both
   * are numbers, so the compiler can't catch a swap. [0, 0] is a valid position.
   */
  location?: { coordinates?: [longitude: number, latitude: number] }
  latitude?: number
  longitude?: number
  ownerId: string
  ownerAvatarId: string
  ownerFirstName: string
  ownerLastName: string
  is_dravel_host: boolean
  host_responsiveness?: { bucket?: string; hours?: number }
  /** The space that holds the listing. Reviews and bookings are kept per space. */
  parentSpaceId: string
  number_guests: number
  minimum_duration: number
  sqft?: number
  sqm?: number
  venue_name?: string
  space_review_count: number
  space_review_stars: number
  is_instant_book_active: boolean
  is_instant_book_enabled?: boolean
  images: ListingImage[]
  /**
   * An index of 0 is valid, so check for undefined rather than for a falsy value.
   */
  cover_image_selected?: { index?: number }
  prices: ListingPrice[]
  /**
   * The object is required but its bounds are not: the default is `{}`, which means no known
   * range.
   */
  price_range: { min?: number; max?: number }
  cleaning_fee?: Fee
  day_rate_discount?: Fee
  attendee_pricing: { obj_state?: string; tiers?: AttendeeTier[] }
  full_service?: FullService
  highlights?: { icon?: string; title?: string; subtitle?: string }[]
  amenities?: { _id?: string; name?: string }[]
  awards?: AwardsRecord
  cancellation_policy?: { id?: string }
  cleaning_info?: CleaningInfo
  rules: string
  /**
   * 0 means that all ages are allowed.
   */
  min_age: number
  surveillance_info: { has_surveillance?: boolean; description?: string }
  production_details: ProductionDetails
  /**
   * `is_available: false` takes precedence over any `types` that are still listed.
   */
  parking_info?: { is_available?: boolean; types?: string[]; description?: string }
  has_add_ons?: boolean
  /**
   * The hours by day as the server sends them, a list of strings under each day's key.
   * `operatingHours` holds the app's own form, a list of key and value pairs.
   */
  ophours?: { operating_hours_by_dow_strings?: Record<string, string[]> }
  operatingHours?: { key: string; value: string }[]
  /** The host's answers to the event questions. */
  eventFaqDetails?: EventFaqRecord
  inventory?: AddOnInventory
  /** The inventory of a listing that offers add-ons. */
  addOns?: AddOnInventory
  /** Some add-ons are not part of every booking. */
  hasOptionalAddOns?: boolean
}

/** Stands in until a listing is loaded. */
export const DEFAULT_LISTING: ListingDetails = {
  _id: '',
  surveillance_info: { description: '', has_surveillance: false },
  min_age: 0,
  rules: '',
  production_details: {
    requires_production_insurance: false,
    insurance_requirement_description: '',
    can_move_furniture: false,
    furniture_move_description: '',
    can_use_smoke_machines: false,
    nudity_allowed: false,
  },
  country: '',
  ownerId: '',
  parentSpaceId: '',
  is_instant_book_active: false,
  number_guests: 0,
  minimum_duration: 0,
  space_review_count: 0,
  space_review_stars: 0,
  page_title: '',
  images: [],
  use_type: '',
  city: '',
  prices: [],
  ownerAvatarId: '',
  ownerFirstName: '',
  ownerLastName: '',
  price_range: {},
  is_dravel_host: false,
  status: ListingStatusEnum.Pending,
  attendee_pricing: { tiers: [] },
}
