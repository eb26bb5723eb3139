/*
 * Describes a listing as a set of schemas and derives the static types from them, so a field is
 * declared once for both parsing and typing. `parseListing` runs `listingResponse` over the
 * server's answer and turns the result into `ListingDetails`, in which opening hours, event
 * answers and add-ons get the app's own names. `DEFAULT_LISTING` stands in wherever no record is
 * stored; its empty `_id` is how `useGetListing` tells it from a loaded listing.
 */
import {
  record,
  boolean,
  array,
  required,
  number,
  object,
  string,
  type Infer,
} from 'app/basics/schema'
import type { EventFaqRecord } from 'app/records/listings/eventFaq/eventFaqRecord'
import { addOn, type AddOnRecord } from 'app/services/listings/addOnsConverter'
import { imageFields } from 'app/services/listings/convertListingItemProps'
import { parkingInfo } from 'app/services/listings/parkingInfo'
import { productionDetails } from 'app/services/listings/productionDetails'

/** The life of a listing. Guests can save, share and book only an active one. */
export enum ListingStatusEnum {
  /**
   * The schema reads `status` as a plain string, so the compiler doesn't limit it to these
   * members. Several values differ from their names, such as 'ACTIVATED' for `Active`, so compare
   * with the member and not with a literal.
   */
  Draft = 'DRAFT',
  Pending = 'PENDING',
  InReview = 'IN_REVIEW',
  Active = 'ACTIVATED',
  Inactive = 'DEACTIVATED',
  Cancelled = 'CANCELLED',
  Revoked = 'REVOKED',
  HostDeleted = 'HOST_DELETED',
  AdminDeleted = 'ADMIN_DELETED',
}

/**
 * The shared fields are spread first, so a field listed below replaces a shared one of the same
 * name.
 */
const image = object({
  ...imageFields,
  _id: string(),
  description: string(),
  tags: array(string()),
  /** Set on the pictures of a full-service offer's space and menu. */
  highlight: object({ highlight_name: string() }),
  ownerId: string(),
  parentId: string(),
  date_modified: string(),
  date_created: string(),
})

export type ListingImage = Infer<typeof image>

/**
 * No field is marked as required, so a reader has to cope with a price that lacks its value or
 * currency.
 */
const price = object({ _id: string(), type: string(), value: number(), currency: string() })

export type ListingPrice = Infer<typeof price>

/** The surcharge per hour for a booking with `min` to `max` attendees. */
const attendeeTier = object({ min: number(0), max: number(0), value: number() })

export type AttendeeTier = Infer<typeof attendeeTier>

/** An answer that the host has switched off comes as `{ deleted: true }`, and is dropped. */
function faqAnswer(value: unknown) {
  // Plain answers such as a text, a number or a boolean pass through unchanged. `typeof null` is
  // 'object', so null doesn't leave here but goes on to the schema below.
  if (typeof value !== 'object') return value ?? undefined
  const item = object({ deleted: boolean(), description: string(), quantity: number() })(value)
  // `{ deleted: true, description: 'x' }` becomes undefined, while `{ deleted: false, quantity: 3
  // }` stays an object.
  return item?.deleted ? undefined : item
}

/**
 * Applies `faqAnswer` to the value of each key. The cast is not checked at run time: nothing here
 * compares the keys or the kinds of answer with `EventFaqRecord`.
 */
export const eventFaqAnswers = (value: unknown) =>
  record(faqAnswer)(value) as EventFaqRecord | undefined

/**
 * Shared by `cleaning_fee` and `day_rate_discount`, so a change of its shape affects both.
 */
const fee = object({ obj_state: string(), value: number() })
const addressPart = object({ long_name: string(), short_name: string() })

/**
 * Read off the whole response and not off the field's schema, so it follows any change to how
 * `listingResponse` declares the field, its fallback included.
 */
export type ProductionDetails = ListingResponse['production_details']

/** Food, drinks and staff come with the space. */
const fullService = object({
  active: boolean(),
  min_booking_duration_hours: number(),
  room_type: string(),
  drink_options: string(),
  food_packages: array(string()),
  menu_url: string(),
  is_drinking_age_restricted: boolean(),
})

/**
 * The lists have no fallback, unlike `images` or `prices` in the response, so check each one
 * before iterating over it.
 */
const cleaningInfo = object({
  description: string(),
  has_enhanced_cleaning: boolean(),
  cleaning_measures: array(string()),
  physical_distance: array(string()),
  protective_gear: array(string()),
  signage: array(string()),
})

const awards = object({
  // A field's parser may be any function of the raw value. This one keeps only whether there is
  // something: an object or a non-empty string gives true; false, 0, '' and null give undefined.
  2025: (value): true | undefined => (value ? true : undefined),
  type: string(),
  category: string(),
  countryCode: string(),
  disabled: boolean(),
})

/**
 * Longitude comes first, so don't pass the pair on to code that expects latitude first. Half a
 * position is of no use: `[-73.9, 40.7]` is returned as it is, but `[-73.9]` gives undefined.
 */
function coordinates(value: unknown): [longitude: number, latitude: number] | undefined {
  // The `[]` fallback lets a missing list be destructured without an error.
  const [longitude, latitude] = array(number(null), [])(value)
  // The loose comparison catches both null and undefined but lets 0 through, which is a valid
  // coordinate on the equator or the prime meridian.
  return longitude == null || latitude == null ? undefined : [longitude, latitude]
}

/** A listing as the server sends it. */
export const listingResponse = object({
  _id: required(string()),
  uid: string(),
  title: string(),
  page_title: string(''),
  description: string(),
  status: string(''),
  use_type: string(''),
  space_type_tag: string(),
  country: string(''),
  city: string(''),
  state: string(),
  neighborhood: string(),
  canonical_loc_data: object({
    country: addressPart,
    locality: addressPart,
    administrative_area_level_1: addressPart,
    administrative_area_level_2: addressPart,
  }),
  metro: string(),
  location: object({ coordinates }),
  latitude: number(),
  longitude: number(),
  ownerId: string(''),
  ownerAvatarId: string(''),
  ownerFirstName: string(''),
  ownerLastName: string(''),
  is_dravel_host: boolean(false),
  host_responsiveness: object({ bucket: string(), hours: number() }),
  /** The space that holds the listing. Reviews and bookings are kept per space. */
  parentSpaceId: string(''),
  number_guests: number(0),
  minimum_duration: number(),
  sqft: number(),
  sqm: number(),
  venue_name: string(),
  space_review_count: number(0),
  space_review_stars: number(0),
  is_instant_book_active: boolean(false),
  is_instant_book_enabled: boolean(),
  images: array(image, []),
  cover_image_selected: object({ index: number() }),
  prices: array(price, []),
  price_range: object({ min: number(), max: number() }, {}),
  cleaning_fee: fee,
  day_rate_discount: fee,
  attendee_pricing: object({ obj_state: string(), tiers: array(attendeeTier) }, {}),
  full_service: fullService,
  highlights: array(object({ icon: string(), title: string(), subtitle: string() })),
  amenities: array(object({ _id: string(), name: required(string()) })),
  awards,
  cancellation_policy: object({ id: string() }),
  cleaning_info: cleaningInfo,
  rules: string(''),
  min_age: number(0),
  surveillance_info: object({ has_surveillance: boolean(), description: string() }, {}),
  production_details: object(productionDetails, {}),
  parking_info: parkingInfo,
  has_add_ons: boolean(),
  ophours: object({ operating_hours_by_dow_strings: record(array(string(), [])) }),
  inventory: object({ inventory: array<AddOnRecord | undefined>(addOn), total_results: number() }),
  event_faq_details: eventFaqAnswers,
})

type ListingResponse = Infer<typeof listingResponse>

/**
 * Only `event_faq_details` is taken out, because `parseListing` passes the answers on under the
 * new name only if an experiment's gate is open. The raw `ophours`, `inventory` and `has_add_ons`
 * stay beside the fields derived from them.
 */
export type ListingDetails = Omit<ListingResponse, 'event_faq_details'> & {
  /**
   * One entry for each key of the server's hours, with only the first text of its list: `['9-12',
   * '14-18']` gives the value '9-12', and an empty list gives ''.
   */
  operatingHours?: { key: string; value: string }[]
  /** The host's answers to the event questions. */
  eventFaqDetails?: EventFaqRecord
  /** The inventory of a listing that offers add-ons. */
  addOns?: ListingResponse['inventory']
  /** Some add-ons are not part of every booking. */
  hasOptionalAddOns?: boolean
}

/** The placeholder until a listing has loaded. */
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
