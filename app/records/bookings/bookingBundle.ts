import { boolean, array, number, object, string, type Infer } from 'app/basics/schema'
import { parkingInfo } from 'app/services/listings/parkingInfo'
import { bookingContract } from './bookingContract'
import type { BookingIdentifiers } from './bookingStates'
import { scheduleSchema } from './scheduleSchema'

export type BookingSide = keyof typeof BookingIdentifiers

const side = (value: unknown): BookingSide | undefined =>
  value === 'HOST' || value === 'GUEST' ? value : undefined

export const participantSchema = object({
  sso_id: string(),
  name: object({ first: string(), last: string() }),
  avatar_id: string(),
  phone: string(),
  organization: string(),
  profession: string(),
})

/** The fields from which the rules of a space are composed. */
export const rulesSchema = {
  rules: string(),
  min_age: number(),
  production_details: object({
    can_move_furniture: boolean(),
    furniture_move_description: string(),
    can_use_smoke_machines: boolean(),
    nudity_allowed: boolean(),
  }),
  surveillance_info: object({ description: string() }),
}

const listing = object({
  listing_id: string(),
  title: string(),
  cover_img_id: string(),
  use_type: string(),
  country: string(),
  prices: array(object({ value: number(), currency: string() })),
  attendee_pricing: object({
    obj_state: string(),
    tiers: array(object({ min: number(0), max: number(0), value: number() })),
  }),
  parking_info: parkingInfo,
  ...rulesSchema,
})

const details = object({
  booking_id: string(),
  /** The public id under which guests see the event, "pid-" and a code. */
  pid: string(),
  obj_state: string(),
  /** The user's own side. */
  view_as: side,
  cancelled_by: side,
  /** Until when a request or an offer can be answered; the unit is "h" or else minutes. */
  expires_in: object({ value: number(), unit: string(), display_string: string() }),
  is_instant_booking: boolean(),
  schedule: scheduleSchema,
  /** The time zone of the space; the id is an IANA one, such as "Europe/Berlin". */
  timezone: object({ id: string(), name: string() }),
  attendees: number(),
  alcohol_consumed: boolean(),
  tags: object({ activity: string() }),
  metro: string(),
  stream_channel_id: string(),
  stream_enabled: boolean(),
  listing,
  space: object({
    space_id: string(),
    address: string(),
    latitude: number(),
    longitude: number(),
    getting_there: string(),
    wifi_instructions: string(),
  }),
  // Only the other party is sent.
  host: participantSchema,
  guest: participantSchema,
  /** The duration is in hours. */
  list_price: object({ total: number(), duration: number() }),
  calculations: object({
    guest: object({ payment: number() }),
    host: object({ payout: number() }),
  }),
  payout: object({ total: number(), currency: string() }),
  is_system_managed: boolean(),
  /** The invitation to the event, once the guest has written one; `true` means that a title is saved. */
  public_fields: object({
    guest_title: (value): string | true | undefined =>
      value === true || typeof value === 'string' ? value : undefined,
    guest_notes: string(),
    guest_schedule: scheduleSchema,
  }),
})

/** One booking as the server sends it. Any field may be absent. */
const bookingBundle = object({
  details,
  contracts: array(bookingContract),
  /** The contracts of a request, change or offer that waits for the other side. */
  pending_contracts: array(bookingContract),
  thread: object({
    thread_id: string(),
    stream_channel_id: string(),
    /** Newest first. */
    msgs: array(object({ body: string(), subject: string() })),
  }),
  dts_start: string(),
  dts_end: string(),
  dts_last_msg: string(),
  is_read: boolean(),
  can_guest_update: boolean(),
  can_host_update: boolean(),
  /** The place in the list of bookings, set by the app. */
  order: number(),
})

export type BookingBundle = Infer<typeof bookingBundle>

/** Returns undefined for a booking without an id: no screen could open it. */
export function parseBooking(value: unknown) {
  const booking = bookingBundle(value)
  return booking?.details?.booking_id ? booking : undefined
}

/** The booking's channel of the live chat; without one its messages are on the server. */
export const getBookingChannelId = ({ details, thread }: BookingBundle = {}) =>
  details?.stream_channel_id || thread?.stream_channel_id || null
