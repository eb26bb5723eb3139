import {
  dictionary,
  flag,
  list,
  required,
  number,
  record,
  text,
  type Infer,
} from 'app/basics/schema'
import type { EventFaqRecord } from 'app/records/listings/eventFaq/eventFaqRecord'
import { addOn, type AddOnRecord } from 'app/services/listings/addOnsConverter'
import { imageFields } from 'app/services/listings/convertListingItemProps'
import { parkingInfo } from 'app/services/listings/parkingInfo'
import { productionDetails } from 'app/services/listings/productionDetails'

/** The life of a listing. Guests can save, share and book only an active one. */
export enum ListingStatusEnum {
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

const image = record({
  ...imageFields,
  _id: text(),
  description: text(),
  tags: list(text()),
  /** Set on the pictures of a full-service offer's space and menu. */
  highlight: record({ highlight_name: text() }),
  ownerId: text(),
  parentId: text(),
  date_modified: text(),
  date_created: text(),
})

export type ListingImage = Infer<typeof image>

const price = record({ _id: text(), type: text(), value: number(), currency: text() })

export type ListingPrice = Infer<typeof price>

/** The surcharge per hour for a booking with `min` to `max` attendees. */
const attendeeTier = record({ min: number(0), max: number(0), value: number() })

export type AttendeeTier = Infer<typeof attendeeTier>

/** An answer that the host has switched off comes as `{ deleted: true }`, and is dropped. */
function faqAnswer(value: unknown) {
  if (typeof value !== 'object') return value ?? undefined
  const item = record({ deleted: flag(), description: text(), quantity: number() })(value)
  return item?.deleted ? undefined : item
}

export const eventFaqAnswers = (value: unknown) =>
  dictionary(faqAnswer)(value) as EventFaqRecord | undefined

const fee = record({ obj_state: text(), value: number() })
const addressPart = record({ long_name: text(), short_name: text() })

export type ProductionDetails = ListingResponse['production_details']

/** Food, drinks and staff come with the space. */
const fullService = record({
  active: flag(),
  min_booking_duration_hours: number(),
  room_type: text(),
  drink_options: text(),
  food_packages: list(text()),
  menu_url: text(),
  is_drinking_age_restricted: flag(),
})

const cleaningInfo = record({
  description: text(),
  has_enhanced_cleaning: flag(),
  cleaning_measures: list(text()),
  physical_distance: list(text()),
  protective_gear: list(text()),
  signage: list(text()),
})

const awards = record({
  2025: (value): true | undefined => (value ? true : undefined),
  type: text(),
  category: text(),
  countryCode: text(),
  disabled: flag(),
})

function coordinates(value: unknown): [longitude: number, latitude: number] | undefined {
  const [longitude, latitude] = list(number(null), [])(value)
  return longitude == null || latitude == null ? undefined : [longitude, latitude]
}

/** A listing as the server sends it. */
export const listingResponse = record({
  _id: required(text()),
  uid: text(),
  title: text(),
  page_title: text(''),
  description: text(),
  status: text(''),
  use_type: text(''),
  space_type_tag: text(),
  country: text(''),
  city: text(''),
  state: text(),
  neighborhood: text(),
  canonical_loc_data: record({
    country: addressPart,
    locality: addressPart,
    administrative_area_level_1: addressPart,
    administrative_area_level_2: addressPart,
  }),
  metro: text(),
  location: record({ coordinates }),
  latitude: number(),
  longitude: number(),
  ownerId: text(''),
  ownerAvatarId: text(''),
  ownerFirstName: text(''),
  ownerLastName: text(''),
  is_dravel_host: flag(false),
  host_responsiveness: record({ bucket: text(), hours: number() }),
  /** The space that holds the listing. Reviews and bookings are kept per space. */
  parentSpaceId: text(''),
  number_guests: number(0),
  minimum_duration: number(),
  sqft: number(),
  sqm: number(),
  venue_name: text(),
  space_review_count: number(0),
  space_review_stars: number(0),
  is_instant_book_active: flag(false),
  is_instant_book_enabled: flag(),
  images: list(image, []),
  cover_image_selected: record({ index: number() }),
  prices: list(price, []),
  price_range: record({ min: number(), max: number() }, {}),
  cleaning_fee: fee,
  day_rate_discount: fee,
  attendee_pricing: record({ obj_state: text(), tiers: list(attendeeTier) }, {}),
  full_service: fullService,
  highlights: list(record({ icon: text(), title: text(), subtitle: text() })),
  amenities: list(record({ _id: text(), name: required(text()) })),
  awards,
  cancellation_policy: record({ id: text() }),
  cleaning_info: cleaningInfo,
  rules: text(''),
  min_age: number(0),
  surveillance_info: record({ has_surveillance: flag(), description: text() }, {}),
  production_details: record(productionDetails, {}),
  parking_info: parkingInfo,
  has_add_ons: flag(),
  ophours: record({ operating_hours_by_dow_strings: dictionary(list(text(), [])) }),
  inventory: record({ inventory: list<AddOnRecord | undefined>(addOn), total_results: number() }),
  event_faq_details: eventFaqAnswers,
})

type ListingResponse = Infer<typeof listingResponse>

export type ListingDetails = Omit<ListingResponse, 'event_faq_details'> & {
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
